import { StyleSheet, View } from 'react-native';

import { ENABLE_YIELDBOX } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { StackedStrategyIcons } from '../../../design/server/StackedStrategyIcons';
import { Divider } from '../../../design/widgets/basics/Divider';
import { useYieldboxItemQuery } from '../../../graphql/generated/operations';
import { StrategyIcon } from '../../Offerings/shared/StrategyIcon';
import { Badge } from '../shared/Badge';
import { strategyPickerStyles } from '../shared/strategyPicker';
import type { StrategyRow } from './groupings';

/** Offers Yieldbox, with its higher rate for cash, to investors who don't use it yet. */
export const YieldboxItem = ({ strategies }: { strategies: StrategyRow[] }) => {
  const dispatch = useDispatch();
  const isOffered = useFeatureFlag(ENABLE_YIELDBOX, false);
  const { data } = useYieldboxItemQuery();
  if (!data || !isOffered || data.user?.settings?.yieldboxEnabled) return null;
  const icons = strategies.flatMap(({ icon }) => (icon as object | null) ?? []);
  return (
    <>
      <Divider verticalSpacing={3} />
      <PressableOpacityV2 onPress={() => dispatch(goto('YieldboxPromo'))} style={strategyPickerStyles.strategyRow}>
        {strategies[0] && icons.length < 2 ? (
          <StrategyIcon strategy={strategies[0]} />
        ) : (
          <View style={strategyPickerStyles.strategyIconsContainer}>
            <StackedStrategyIcons icons={icons} variant="small" iconBackgroundColor={strategies[0]?.color} />
          </View>
        )}
        <View style={[strategyPickerStyles.strategyTitleSubtitle, styles.texts]}>
          <Row>
            <VelorText.SubtitleTwo>Yieldbox</VelorText.SubtitleTwo>
            <View style={styles.badge}>
              <Badge text="NEW" />
            </View>
          </Row>
          <VelorText.Caption numberOfLines={1} color="text.tertiary">
            Treasury and Cash Reserve
          </VelorText.Caption>
        </View>
      </PressableOpacityV2>
    </>
  );
};

const styles = StyleSheet.create({ texts: { justifyContent: 'center' }, badge: { marginLeft: 8 } });
