import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackView } from '../../../core/analytics/contentTracking';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import type { SectionOf } from '../pages/page';
import { CalloutItems } from '../shared/CalloutItems';

const Titled = ({ title, children }: { title: string | null; children: ReactNode }) => (
  <View>
    {title ? (
      <>
        <VelorText.SubtitleTwo role="heading">{title}</VelorText.SubtitleTwo>
        <Spacer.V spacing={3} />
      </>
    ) : null}
    {children}
  </View>
);

/** Benefits of a step. */
export const CalloutsGridSection = ({ section: { title, body } }: { section: SectionOf<'CalloutsGrid'> }) =>
  body?.length ? (
    <Titled title={title}>
      <BorderedBox style={styles.callouts}>
        <CalloutItems items={body} />
      </BorderedBox>
    </Titled>
  ) : null;

type DescriptionRow = NonNullable<SectionOf<'DescriptionsGrid'>['body']>[number];

const Description = ({ row }: { row: DescriptionRow }) => (
  <>
    <View style={styles.description}>
      <VelorText.BodyTwo color="text.secondary">{row.key}</VelorText.BodyTwo>
      <View style={styles.value}>
        {row.strikethroughText ? (
          <VelorText.BodyTwo color="text.secondary" style={styles.struck}>
            {row.strikethroughText}
          </VelorText.BodyTwo>
        ) : null}
        <VelorText.BodyTwo style={styles.end}>{row.value}</VelorText.BodyTwo>
      </View>
    </View>
    {row.hasBreaklineAfter && <Divider />}
  </>
);

const Descriptions = ({ title, body }: { title: string | null; body: DescriptionRow[] }) => {
  useTrackView({
    componentId: 'description_grid_section',
    entryPoint: 'funding_flow',
    universalContentId: title ?? 'unknown',
    strategy: 'n/a',
    velorOrganization: 'Velor',
  });
  return (
    <Titled title={title}>
      {/* The values may include the number and the owner's name of the external account. */}
      <FullStoryView exclude>
        <BorderedBox style={styles.descriptions}>
          {body.map((row, index) => (
            <Description key={`${index} ${row.key}`} row={row} />
          ))}
        </BorderedBox>
      </FullStoryView>
    </Titled>
  );
};

/** Labels with their values. */
export const DescriptionGridSection = ({ section: { title, body } }: { section: SectionOf<'DescriptionsGrid'> }) =>
  body?.length ? <Descriptions title={title} body={body} /> : null;

const styles = StyleSheet.create({
  callouts: { padding: 16, gap: 20 },
  descriptions: { borderRadius: 7, padding: 16, gap: 16 },
  description: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
  end: { textAlign: 'right' },
});
