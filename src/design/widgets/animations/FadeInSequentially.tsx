import { Children, type ReactNode } from 'react';

import { FadingContainer } from './FadingContainer';
import { TranslatingContainer } from './TranslatingContainer';

type FadeInSequentiallyProps = {
  animate?: boolean;
  /** Total duration for all children. */
  duration?: number;
  delay?: number;
  reverse?: boolean;
  children?: ReactNode;
};

export const FadeInSequentially = ({
  animate,
  duration = 500,
  delay = 0,
  reverse = false,
  children,
}: FadeInSequentiallyProps) => {
  const count = Children.count(children);
  const share = duration / count;
  return Children.map(children, (child, place) => {
    const start = delay + (reverse ? count - 1 - place : place) * share;
    return (
      <TranslatingContainer
        animate={animate}
        fromValue={reverse ? 2 : -2}
        toValue={0}
        duration={share}
        delay={start}
        instant={false}
      >
        <FadingContainer animate={animate} delay={start} instant={false}>
          {child}
        </FadingContainer>
      </TranslatingContainer>
    );
  });
};
