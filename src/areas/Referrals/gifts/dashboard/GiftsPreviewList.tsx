import { StyleSheet, View } from 'react-native';

import { List } from '../../../../design/widgets/list/List';
import type { GiftRecord } from '../../shared/giftsState';
import { useRenderGiftItem } from './GiftItem';
import { GiftSection } from './GiftSection';

export const GiftsPreviewList = ({ gifts, title }: { gifts: readonly GiftRecord[]; title: string }) => (
  <GiftSection title={title} count={gifts.length}>
    <View style={styles.rows}>
      <List useLastItemDivider={false}>{gifts.map(useRenderGiftItem())}</List>
    </View>
  </GiftSection>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: 20, paddingBottom: 20 } });
