import type { ComponentType, PropsWithChildren } from 'react';

import { VelorBackground, type VelorBackgroundProps } from '../backgrounds/VelorBackground';
import { VelorAvoiding } from './VelorAvoiding';

export type TemplateProps = PropsWithChildren<{
  Background?: ComponentType<Pick<VelorBackgroundProps, 'useSafeAreaView' | 'children'>>;
  enableSafeAreaView?: boolean;
  enableVelorAvoidingKeyboard?: boolean;
}>;

/** Page template with background, safe area and keyboard handling, for a header, a body and a footer. */
export const BasicTemplate = ({
  Background = VelorBackground,
  enableSafeAreaView = true,
  enableVelorAvoidingKeyboard = true,
  children,
}: TemplateProps) => (
  <Background useSafeAreaView={enableSafeAreaView}>
    {enableVelorAvoidingKeyboard ? <VelorAvoiding.Keyboard>{children}</VelorAvoiding.Keyboard> : children}
  </Background>
);
