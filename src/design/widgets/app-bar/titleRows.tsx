/*
 * App bars with a title, most of them built as a column of two rows: navigation on top, the title
 * below. `TitleRow` draws the lower one and adapts its spacing to whether a CTA or a subtitle is
 * present. The top row is a connected back row, a close row or an empty row that only keeps the
 * space. Props are split on the way down, so a background colour reaches the top row only.
 */
import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { VelorLogo } from '../../foundations/icons/VelorLogo';
import { Column, Flex } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import type { ColorToken } from '../../foundations/theme/palettes';
import { CloseButton } from './appBarButtons';
import { AppBarRow } from './AppBarRow';
import { ConnectedBackRow } from './backRows';

type TitleRowProps = { title?: ReactNode; subtitle?: ReactNode; CTA?: ReactNode; color?: ColorToken };

/**
 * With a CTA the title block keeps 12 away from it and is centred like the rest of the row.
 * Without one it moves to the top, and gets bottom padding if there is no subtitle either. A
 * subtitle string is wrapped in a text style, while an element is rendered as it is. An empty
 * string becomes null, because React Native doesn't accept raw text directly inside a view.
 */
export const TitleRow = ({ title, subtitle = '', CTA, color }: TitleRowProps) => (
  <AppBarRow>
    <Flex style={CTA ? styles.besideCTA : [styles.alone, !subtitle && styles.last]}>
      <VelorText.Heading2 color={color}>{title}</VelorText.Heading2>
      {Boolean(subtitle) && <Spacer.V spacing={1} />}
      {typeof subtitle === 'string' && subtitle ? (
        <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
      ) : (
        subtitle || null
      )}
    </Flex>
    {CTA}
  </AppBarRow>
);

/** Renders the title row only if it has content. */
export const MultiRowContainer = ({ topRow, ...titleRow }: TitleRowProps & { topRow?: ReactNode }) => (
  <Column>
    {topRow}
    {Boolean(titleRow.title || titleRow.CTA) && <TitleRow {...titleRow} />}
  </Column>
);

type MultiRowProps = Omit<TitleRowProps, 'color'> & { BackRowCTA?: ReactNode; backgroundColor?: string };

/**
 * `BackRowCTA` sits beside the back button and `CTA` beside the title. With neither a title nor a
 * `CTA`, just the back row remains.
 */
export const MultiRow = ({ BackRowCTA, backgroundColor, ...titleRow }: MultiRowProps) => (
  <MultiRowContainer {...titleRow} topRow={<ConnectedBackRow CTA={BackRowCTA} backgroundColor={backgroundColor} />} />
);

/** Same height as a page with a back button. */
export const BlankMultiRow = ({ title, subtitle, CTA }: Omit<TitleRowProps, 'color'>) => (
  <Column>
    <AppBarRow />
    <TitleRow title={title} subtitle={subtitle} CTA={CTA} />
  </Column>
);

type CloseRowProps = { onClosePress?: () => void; CTA?: ReactNode; backgroundColor?: string };

export const CloseRow = ({ onClosePress, CTA, backgroundColor }: CloseRowProps) => (
  <AppBarRow backgroundColor={backgroundColor}>
    <CloseButton onPress={onClosePress} />
    {CTA}
  </AppBarRow>
);

/**
 * The rest props hold the close handler and the background colour, both for the upper row. Unlike
 * in `MultiRowContainer`, the title row is rendered even without a title and keeps its height.
 */
export const CloseMultiRow = ({ title, ...closeRow }: Omit<CloseRowProps, 'CTA'> & { title?: ReactNode }) => (
  <Column>
    <CloseRow {...closeRow} />
    <TitleRow title={title} />
  </Column>
);

type LogoRowProps = { Button?: ReactNode; logoProps?: ComponentProps<typeof VelorLogo> };

/**
 * `logoProps` come last, so they can replace the default size of 50 by 16.
 */
export const LogoRow = ({ Button, logoProps }: LogoRowProps) => (
  <AppBarRow>
    <VelorLogo width={50} height={16} {...logoProps} />
    {Button}
  </AppBarRow>
);

const styles = StyleSheet.create({
  besideCTA: { marginRight: 12 },
  // Aligned with the first line of a title with several lines.
  alone: { alignSelf: 'flex-start' },
  // A single line gets the same height as the row beside it.
  last: { paddingBottom: 10 },
});
