/*
 * Heads the list of strategy cards with a section title, an optional disclaimer and an optional
 * subtitle.
 */
import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { type SectionDisclaimer, SectionHeader } from './SectionHeader';

type HeaderProps = { title: string | null; subtitle: string | null; disclaimer: SectionDisclaimer | null };

/**
 * The spacer sits inside the subtitle's condition, so a null or empty subtitle leaves no gap under
 * the title.
 */
export const StrategyExpensesHeader = ({ title, subtitle, disclaimer }: HeaderProps) => (
  <View style={{ paddingHorizontal: 20 }}>
    <SectionHeader title={title} disclaimer={disclaimer} />
    {Boolean(subtitle) && (
      <>
        <Spacer.V spacing={1} />
        <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
      </>
    )}
  </View>
);
