/*
 * Lays out a titled disclosure in a drawer, with a slot for extra content and a close button.
 */
import type { PropsWithChildren } from 'react';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';

/**
 * The parent owns the open state: a drawer can't close itself and calls onDismiss to ask for it.
 */
export type OwnDrawerProps = { isDrawerOpen: boolean; onDismiss: () => void };

/**
 * A missing or empty title makes the drawer's label "Disclosure", but the visible heading gets no
 * such substitute.
 */
type DisclosureProps = OwnDrawerProps & { title?: string | null; body?: string | null };

/** Drawer with a disclosure. The children come before its text. */
export const BasicDisclosureDrawer = ({
  title,
  body,
  isDrawerOpen,
  onDismiss,
  children,
}: PropsWithChildren<DisclosureProps>) => (
  <Drawer show={isDrawerOpen} onDismiss={onDismiss} label={title || 'Disclosure'}>
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={4} />
    {children}
    <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>
    <Spacer.V spacing={9} />
    <VDLButton variant="primary" text="Close" onPress={onDismiss} />
  </Drawer>
);
