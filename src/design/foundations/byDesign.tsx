import { type ComponentType, memo } from 'react';

import { useFendoEnabled } from './theme/colors';

/** One component in the look of the design system that is on. */
export const byDesign = <Props extends object>(OlderLook: ComponentType<Props>, FendoLook: ComponentType<Props>) =>
  memo((props: Props) => {
    const Look = useFendoEnabled() ? FendoLook : OlderLook;
    return <Look {...props} />;
  });
