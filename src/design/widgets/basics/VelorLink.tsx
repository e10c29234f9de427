import type { ReactNode } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { InlineText, VelorUnderline } from '../../foundations/text/Text';
import { openLink } from '../../ports';

type VelorLinkProps = {
  title?: string;
  /** Web page or e-mail address. Takes precedence over `onPress`. */
  href?: string;
  onPress?: () => void;
  /** Renders the children as text. */
  renderText?: boolean;
  color?: string;
  children?: ReactNode;
};

export const VelorLink = ({ title, href, onPress, renderText = false, color, children }: VelorLinkProps) => {
  const dispatch = useDispatch();
  const press = () => {
    if (href) dispatch(openLink(href));
    else onPress?.();
  };
  if (title)
    return (
      <InlineText onPress={press} style={{ color }}>
        <VelorUnderline>{title}</VelorUnderline>
      </InlineText>
    );
  if (renderText) return <InlineText onPress={press}>{children}</InlineText>;
  return (
    <PressableOpacityV2 role="link" pressedOpacity={0.2} onPress={press}>
      {children}
    </PressableOpacityV2>
  );
};
