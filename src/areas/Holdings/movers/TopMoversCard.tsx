/*
 * Draws one card of the carousel: a title line and a row per holding, or a spinner until its data
 * arrives. The card itself reads just the ids, as keys, and hands each holding on to the row,
 * which reads the remaining fields through its own fragment.
 */
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { TopMoversHoldingRow } from './TopMoversHoldingRow';

export const TopMoversCard_MoversFragment = graphql(`
  fragment TopMoversCard_MoversFragment on HoldingsPrototypeResponse {
    userHoldings {
      id
      ...TopMoversHoldingRow_HoldingDataFragment
    }
    allHoldings {
      id
      ...TopMoversHoldingRow_HoldingDataFragment
    }
  }
`);

export type Movers = FragmentType<typeof TopMoversCard_MoversFragment>;

/** Holdings with the largest gains, or losses, in the service's order. */
export const TopMoversCard = memo(({ movers, title }: { movers?: Movers | null; title: string }) => {
  // The color hooks run before the early return below, so that their number is the same with and
  // without data.
  const colors = { backgroundColor: useColor('surface.background'), borderColor: useColor('surface.divider') };
  const data = getFragmentData(TopMoversCard_MoversFragment, movers);
  if (!data) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  // Later styles win: a card without holdings gets 16 of bottom padding in place of the 0 from
  // moversBox. A null list counts as empty here.
  return (
    <View style={[moversBox, !data.userHoldings?.length && styles.empty, colors]}>
      <Row.SpaceBetween>
        <VelorText.Caption color="text.secondary">{title}</VelorText.Caption>
        <VelorText.Caption color="text.secondary">1 Day Change</VelorText.Caption>
      </Row.SpaceBetween>
      {data.userHoldings?.map((holding, index) => (
        <Fragment key={holding.id}>
          {index > 0 && <Divider />}
          <TopMoversHoldingRow holding={holding} />
        </Fragment>
      ))}
    </View>
  );
});

/**
 * Shared with the placeholder, so that both have the same frame. The bottom padding is 0 because
 * the last row's fixed height already leaves room below its content.
 */
export const moversBox = { borderRadius: 8, borderWidth: 1, padding: 16, paddingBottom: 0 } as const;

const styles = StyleSheet.create({ waiting: { margin: 20 }, empty: { paddingBottom: 16 } });
