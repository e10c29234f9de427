import type { PropsWithChildren } from 'react';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { TitleWithEyebrow } from '../../../design/widgets/drawer/TitleWithEyebrow';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';

/** Optional texts from the service. */
export type Explained = { title?: string | null; eyebrow?: string | null; ctaLabel?: string | null };

type ExplainingDrawerProps = PropsWithChildren<
  DrawerControls &
    Explained & {
      /** Space above the button, in grid units. */
      spacing?: number;
      hasButton?: boolean;
    }
>;

/** Drawer with an explanation and a close button. The eyebrow is shown only with a title. */
export const ExplainingDrawer = ({
  title,
  eyebrow,
  ctaLabel,
  spacing = 8,
  hasButton = true,
  children,
  ...drawer
}: ExplainingDrawerProps) => (
  <Drawer
    {...drawer}
    title={eyebrow ? title && <TitleWithEyebrow eyebrow={eyebrow} title={title} spacing={2} /> : (title ?? '')}
    label={title || eyebrow || 'Details'}
  >
    {children}
    {hasButton && (
      <>
        <Spacer.V spacing={spacing} />
        <Buttons.Primary active text={ctaLabel || 'Got It'} onPress={drawer.onDismiss} />
      </>
    )}
  </Drawer>
);
