import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VELOR_MENU } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useDispatch } from '../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { LoadingPart } from '../../../design/widgets/loading/LoadingPart';
import { useALaCarteUiQuery, useGetVelorOfferingInfosQuery } from '../../../graphql/generated/operations';
import { AllocationPieChart } from '../../Offerings/shared/AllocationPieChart';
import { StrategyIcon } from '../../Offerings/shared/StrategyIcon';
import { type StrategyRow, useALaCarteAssets } from '../aLaCarte/groupings';
import { gotoOwnChoice } from '../engine/moves';
import { toStrategyAmounts } from '../shared/readState';
import { strategyPickerStyles } from '../shared/strategyPicker';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { type AssetShare, useAssetBarAssets } from './AssetBreakdownBar';
import type { BreakdownInput } from './breakdown';
import { AssetListPreview, StrategyGroupingListPreview } from './ListPreviews';

const SingleStrategy = ({ strategy }: { strategy: StrategyRow }) => (
  <View style={strategyPickerStyles.strategyRow}>
    <StrategyIcon strategy={strategy} />
    <VelorText.BodyOne numberOfLines={2} style={styles.name}>
      {strategy.name}
    </VelorText.BodyOne>
    <VelorText.BodyOne>100%</VelorText.BodyOne>
  </View>
);

/** As high as the strategy's row. */
const SingleStrategyLoader = () => (
  <LoadingPart>
    <View style={strategyPickerStyles.strategyRow}>
      <LoaderBox style={strategyPickerStyles.strategyIconContainer} />
      <LoaderBox style={styles.nameLoader} />
    </View>
  </LoadingPart>
);

const Donut = ({ assets }: { assets: AssetShare[] }) => {
  const unknown = useColor('states.placeholder');
  return (
    <View style={styles.donut}>
      <AllocationPieChart
        radius={16}
        innerRadius={12}
        padAngle={6}
        showBorder={false}
        data={assets.map(({ assetTypeKey = '', percent, color }, x) => ({
          x,
          y: percent,
          label: assetTypeKey,
          fill: color || unknown,
        }))}
      />
    </View>
  );
};

const pluralize = (count: number, one: string, many = `${one}s`) => `${count} ${count === 1 ? one : many}`;

/** Leaves out the number of asset types until it is known. */
const Counts = ({ assets, strategies }: { assets: number; strategies: number }) => (
  <VelorText.Caption color="text.secondary">
    {assets > 0 && (
      <>
        {`${pluralize(assets, 'Asset')} `}
        <VelorText.Caption color="states.placeholder">•</VelorText.Caption>{' '}
      </>
    )}
    {pluralize(strategies, 'Strategy', 'Strategies')}
  </VelorText.Caption>
);

const useOfferingName = (accountId: string, velorOfferingKey?: string) => {
  const { data } = useGetVelorOfferingInfosQuery({ variables: { accountId }, skip: !velorOfferingKey });
  const infos = data?.getVelorOfferingInfos?.infos;
  return infos?.find((info) => info.velorOfferingKey === velorOfferingKey)?.displayName ?? '';
};

type BreakdownSheetProps = BreakdownInput & { show: boolean; onDismiss: () => void };

const BreakdownSheet = ({ show, onDismiss, ...input }: BreakdownSheetProps) => {
  const dispatch = useDispatch();
  const hasMenu = useFeatureFlag(VELOR_MENU, false);
  const { bottom } = useSafeAreaInsets();
  const choose = () => {
    dispatch(gotoOwnChoice());
    onDismiss();
  };
  return (
    <Drawer.Native show={show} onDismiss={onDismiss} title="Allocation Breakdown" headerVariant="close">
      <ScrollView contentContainerStyle={[styles.sheet, { paddingBottom: bottom + 40 }]}>
        {hasMenu ? <StrategyGroupingListPreview {...input} onChoose={choose} /> : <AssetListPreview {...input} />}
      </ScrollView>
    </Drawer.Native>
  );
};

/** The flow's allocation in one line. A press opens the details. */
export const AllocationPreviewItem = () => {
  const { destinations, accountId = '', velorOfferingKey } = useFundingFlowContext().state;
  const { isOpen, toggle } = useToggle();
  // A recommendation leaves rows of 0 for the strategies outside it.
  const amounts = useMemo(() => toStrategyAmounts(destinations), [destinations]);
  const assets = useAssetBarAssets(amounts);
  const { loading: isLoading } = useALaCarteUiQuery({ variables: { accountId } });
  const strategies = useALaCarteAssets(accountId).flatMap((group) => group.strategies);
  const offeringName = useOfferingName(accountId, velorOfferingKey);

  const isSingle = amounts.length === 1;
  const single = isSingle && strategies.find(({ strategyKey }) => strategyKey === amounts[0]?.strategyKey);
  if (single) return <SingleStrategy strategy={single} />;
  if (isSingle && isLoading) return <SingleStrategyLoader />;
  return (
    <>
      <PressableOpacityV2 onPress={toggle} style={styles.row}>
        {!velorOfferingKey && <Donut assets={assets} />}
        <View style={styles.texts}>
          <VelorText.BodyOne>{velorOfferingKey ? offeringName : 'Allocation'}</VelorText.BodyOne>
          {velorOfferingKey ? (
            <VelorText.Caption color="text.secondary">
              {pluralize(amounts.length, 'Strategy', 'Strategies')}
            </VelorText.Caption>
          ) : (
            <Counts assets={assets.length} strategies={amounts.length} />
          )}
        </View>
        <VelorText.BodyOne color="text.hyperlink">View</VelorText.BodyOne>
      </PressableOpacityV2>
      <BreakdownSheet show={isOpen} onDismiss={toggle} amounts={amounts} accountId={accountId} />
    </>
  );
};

const styles = StyleSheet.create({
  name: { flex: 1, marginRight: 12 },
  nameLoader: { width: 120, height: 16 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  donut: { width: 32, height: 32, marginRight: 12 },
  texts: { flex: 1, marginRight: 12 },
  sheet: { paddingHorizontal: 20, paddingTop: 12 },
});
