import { memo, type ReactElement, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { goto } from '../../../../core/navigation/commands';
import { useDispatch } from '../../../../core/store/hooks';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiStrategySectionHoldingsListFieldsFragment } from '../../../../graphql/generated/operations';
import { NestedList } from '../../../../platform/NestedList';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { type Holding, holdingHasData } from '../../../Holdings/shared/holding';
import { HoldingItem } from '../../../Holdings/shared/HoldingItem';
import { SectionLink } from '../SectionLink';
import SectionTitleRow from '../SectionTitleRow';
import { CashReserveForFeesInfoDrawer } from './CashReserveForFeesInfoDrawer';
import { HoldingSortSelector } from './HoldingSortSelector';
import { getUiVariant, type HoldingSortKey, isCash, sortHoldings } from './order';

type SubList = NonNullable<UiStrategySectionHoldingsListFieldsFragment['subList']>;

type HoldingListProps = {
  title?: string | null;
  subtitle?: string | null;
  /** Second list, sorted like the first. */
  subListDetails?: { details: SubList; holdings: readonly Holding[] };
  subheader?: ReactElement;
  description?: string | null;
  holdings?: readonly Holding[] | null;
  sortKeys?: readonly HoldingSortKey[] | null;
  infoDisclaimer?: ReactElement;
  /** Replaces the sort button. */
  cta?: ReactElement | null;
};

/** Fixed row height: the list knows its length before it renders the rows. */
const rowHeight = ({ uiVariant }: HoldingSortKey) => (uiVariant === 'UiHoldingItemOneDayPerformance' ? 80 : 72);

type RowProps = { holding: Holding; sortKey: HoldingSortKey; onPress: (holding: Holding) => void };

const HoldingRow = memo(({ holding, sortKey, onPress }: RowProps) => {
  const isPressable = isCash(holding) || (holdingHasData(holding) && holding.action);
  return (
    <View style={[styles.row, { height: rowHeight(sortKey) }]}>
      <HoldingItem
        holding={holding}
        uiVariant={getUiVariant(holding, sortKey)}
        onPress={isPressable ? () => onPress(holding) : undefined}
      />
    </View>
  );
});

const keyOf = (holding: Holding) =>
  (holdingHasData(holding) ? holding.holdingInfoId : holding.displayDetails?.displayName) ?? '';

const useOrdered = (holdings: readonly Holding[] | null | undefined, sortKey?: HoldingSortKey) =>
  useMemo(
    () => holdings && sortKey && sortHoldings(holdings, sortKey.key ?? '', sortKey.order ?? 'DESC'),
    [holdings, sortKey],
  );

/** Sortable list of a strategy's holdings. */
export const HoldingList = ({
  title,
  subtitle,
  subListDetails,
  subheader,
  description,
  holdings,
  sortKeys,
  infoDisclaimer,
  cta,
}: HoldingListProps) => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  const [chosenKey, setChosenKey] = useState(sortKeys?.[0]);
  const [showsCash, setShowsCash] = useState(false);
  const sortKey = chosenKey ?? sortKeys?.[0];
  const ordered = useOrdered(holdings, sortKey);
  const orderedSubList = useOrdered(subListDetails?.holdings, sortKey);

  const press = useCallback(
    (holding: Holding) => {
      if (isCash(holding)) setShowsCash(true);
      else if (holdingHasData(holding) && holding.action) void handleUiAction(holding.action);
    },
    [handleUiAction],
  );
  const closeCash = () => setShowsCash(false);
  const openFees = () => {
    closeCash();
    dispatch(goto('FundingV3/FeeExplainer/FAQ'));
  };
  if (!sortKey || !ordered) return null;

  const belowTitle = (
    <>
      {description ? (
        <VelorPadded horizontalOnly useFlex={false}>
          <Spacer.V spacing={4} />
          <VelorText.BodyTwo color="text.secondary">{description}</VelorText.BodyTwo>
        </VelorPadded>
      ) : null}
      <Spacer.V spacing={4} />
      {subheader}
    </>
  );
  const rows = (list: Holding[]) => (
    <NestedList
      data={list}
      keyExtractor={keyOf}
      renderItem={({ item }) => <HoldingRow holding={item} sortKey={sortKey} onPress={press} />}
      getItemLayout={(_, index) => ({ index, length: rowHeight(sortKey), offset: index * rowHeight(sortKey) })}
      windowSize={5}
    />
  );
  const { details } = subListDetails ?? {};
  return (
    <>
      <SectionTitleRow
        title={title}
        subtitle={subtitle}
        infoDisclaimer={infoDisclaimer}
        cta={
          cta ??
          (sortKeys && sortKeys.length > 1 ? (
            <HoldingSortSelector holdingsSortKeys={sortKeys} selectedKey={sortKey} onKeySelect={setChosenKey} />
          ) : undefined)
        }
      />
      {belowTitle}
      {rows(ordered)}
      {details && orderedSubList && (
        <>
          <Spacer.V spacing={3} />
          <SectionTitleRow
            title={details.title}
            subtitle={details.subtitle}
            cta={details.cta && <SectionLink {...details.cta} />}
          />
          {belowTitle}
          {rows(orderedSubList)}
        </>
      )}
      <CashReserveForFeesInfoDrawer show={showsCash} onDismiss={closeCash} onClickViewFaq={openFees} />
    </>
  );
};

const styles = StyleSheet.create({ row: { justifyContent: 'center' } });
