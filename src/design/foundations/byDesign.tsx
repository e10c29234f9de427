import { type ComponentType, memo } from 'react';

import { useFendoEnabled } from './theme/colors';

/** Renders the variant for the active design system. */
export const byDesign = <Props extends object>(OlderLook: ComponentType<Props>, FendoLook: ComponentType<Props>) =>
  memo((props: Props) => {
    const Look = useFendoEnabled() ? FendoLook : OlderLook;
    return <Look {...props} />;
  });
