import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { StrategyIcon } from '../../Offerings/shared/StrategyIcon';
import type { StrategyAmount } from '../aLaCarte/strategyAmounts';
import { AssetBreakdownBar, useAssetBarAssets } from './AssetBreakdownBar';
import {
  type AllocatedGroup,
  type AllocatedStrategy,
  type BreakdownInput,
  useAssetListPreviewAssets,
  useStrategyGroupingListPreviewGroupings,
} from './breakdown';

const shareText = (amount: number, total: number) => {
  const share = total ? amount / total : 0;
  return share < 0.01 ? '<1%' : numberFormat.formatAsPercent(share, 0, false);
};

type StrategyLineProps = { strategy: AllocatedStrategy; caption: string; total: number };

const StrategyLine = ({ strategy, caption, total }: StrategyLineProps) => (
  <Row style={styles.strategy}>
    <View style={styles.icon}>
      <StrategyIcon strategy={strategy} />
    </View>
    <View style={styles.texts}>
      <View style={styles.line}>
        <VelorText.SubtitleTwo style={styles.text}>{strategy.name}</VelorText.SubtitleTwo>
        <VelorText.SubtitleTwo style={styles.figure}>
          {numberFormat.formatAsDollars(strategy.amount)}
        </VelorText.SubtitleTwo>
      </View>
      <View style={styles.line}>
        <VelorText.Caption color="text.secondary" style={styles.text}>
          {caption}
        </VelorText.Caption>
        <VelorText.Caption color="text.secondary" style={styles.figure}>
          {shareText(strategy.amount, total)}
        </VelorText.Caption>
      </View>
    </View>
  </Row>
);

type GroupsProps = {
  groups: AllocatedGroup[];
  amounts: StrategyAmount[];
  captionOf: (strategy: AllocatedStrategy) => string;
};

const Groups = ({ groups, amounts, captionOf }: GroupsProps) => {
  const total = amounts.reduce((sum, { amount }) => sum + amount, 0);
  return groups.map(({ key, name, strategies }) => (
    <View key={key} style={styles.group}>
      <VelorText.Heading3>{name}</VelorText.Heading3>
      <Spacer.V spacing={3} />
      <BorderedBox style={styles.box}>
        {strategies.map((strategy, index) => (
          <Fragment key={strategy.strategyKey}>
            {index > 0 && <Divider />}
            <StrategyLine strategy={strategy} caption={captionOf(strategy)} total={total} />
          </Fragment>
        ))}
      </BorderedBox>
    </View>
  ));
};

const subtitleOf = ({ subtitle }: AllocatedStrategy) => subtitle;

const balanceOrSubtitleOf = ({ currentBalance, subtitle }: AllocatedStrategy) =>
  currentBalance ? `Balance ${numberFormat.formatAsDollars(currentBalance)}` : subtitle;

/** Amount of each strategy, by the groups of the menu. */
export const StrategyGroupingListPreview = ({ onChoose, ...input }: BreakdownInput & { onChoose: () => void }) => (
  <>
    <Groups groups={useStrategyGroupingListPreviewGroupings(input)} amounts={input.amounts} captionOf={subtitleOf} />
    <VelorText.Caption centered>{'Looking to customize your allocation even further? '}</VelorText.Caption>
    <VelorText.Caption centered>
      {'You can '}
      <VelorUnderline onPress={onChoose}>choose your own investments.</VelorUnderline>
    </VelorText.Caption>
  </>
);

/** Amount of each strategy, by asset type. */
export const AssetListPreview = (input: BreakdownInput) => (
  <>
    <AssetBreakdownBar assets={useAssetBarAssets(input.amounts)} />
    <Spacer.V spacing={7} />
    <Groups groups={useAssetListPreviewAssets(input)} amounts={input.amounts} captionOf={balanceOrSubtitleOf} />
  </>
);

const styles = StyleSheet.create({
  group: { marginBottom: 28 },
  box: { paddingHorizontal: 16 },
  strategy: { paddingVertical: 16 },
  icon: { height: 40 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1 },
  figure: { fontVariant: ['tabular-nums'] },
});
