import type { ComponentType } from 'react';

import { useDispatch } from '../store/hooks';
import { back } from './commands';

type BackProps = { onBack: () => void; onBackPress: () => void };

/** Adds `onBack` and `onBackPress` props, which leave the current screen. */
export const connectBack = <Props extends BackProps>(Component: ComponentType<Props>) => {
  const Connected = (props: Omit<Props, keyof BackProps>) => {
    const dispatch = useDispatch();
    const goBack = () => dispatch(back());
    return <Component {...(props as Props)} onBack={goBack} onBackPress={goBack} />;
  };
  return Connected;
};
