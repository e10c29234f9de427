import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiHoldingScreenDetailsFieldsFragment } from '../../../../graphql/generated/operations';

type Section = UiHoldingScreenDetailsFieldsFragment;

const INITIAL_LINES = 10;
const COLLAPSED_LINES = 3;

/** Description of a holding. The first press collapses it, the next one shows all of it. */
export const UiHoldingScreenDetails = ({ section: { title, body, details } }: { section: Section }) => {
  const [lines, setLines] = useState<number | undefined>(INITIAL_LINES);
  const toggle = () => setLines(lines === COLLAPSED_LINES ? undefined : COLLAPSED_LINES);
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
      <Spacer.V spacing={4} />
      <Pressable role="button" aria-expanded={lines !== COLLAPSED_LINES} onPress={toggle}>
        <VelorText.BodyTwo numberOfLines={lines}>{body}</VelorText.BodyTwo>
      </Pressable>
      <Spacer.V spacing={3} />
      {details && (
        <View style={styles.details}>
          {details.map((detail) => (
            <View key={detail.title} style={styles.detail}>
              <VelorText.SubtitleTwo color="text.primary">{detail.title}</VelorText.SubtitleTwo>
              <Spacer.V spacing={2} />
              <VelorText.BodyTwo color="text.secondary">{detail.body}</VelorText.BodyTwo>
            </View>
          ))}
        </View>
      )}
    </VelorPadded>
  );
};

const styles = StyleSheet.create({
  details: { flexDirection: 'row', flexWrap: 'wrap' },
  detail: { width: '50%', paddingVertical: 12, paddingRight: 10 },
});
