import { useState } from 'react';
import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { StackedStrategyIcons } from '../../../design/server/StackedStrategyIcons';
import { StrategyIcon } from '../../../design/server/StrategyIcon';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useAccountQuery, useAssetTypesQuery } from '../../../graphql/generated/operations';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { showAlert } from '../../../platform/alert';
import { getWithdrawable } from '../../Funding/shared/amount/withdrawable';
import { pendingText } from '../shared/pendingText';
import { ChoicePage, findFailure } from './ChoicePage';
import { getStrategiesByLiquidity, type HeldStrategy, HIGH, LOW, sortByAssetThenValue } from './liquidity';
import { LiquidityDrawer, LiquiditySectionHeader } from './LiquidityDrawer';
import { useWithdrawalContext } from './WithdrawContextProvider';

const StrategyLiquidity = graphql(`
  query StrategyLiquidity {
    strategyInfos {
      id
      strategyKey
      characteristics {
        liquidity
      }
    }
  }
`);

const Icons = ({ icon, icons, iconBackgroundColor }: HeldStrategy) => {
  if (!iconBackgroundColor) return null;
  if (icons) return <StackedStrategyIcons icons={icons} variant="small" iconBackgroundColor={iconBackgroundColor} />;
  return icon && <StrategyIcon icon={icon} iconBackgroundColor={iconBackgroundColor} />;
};

export const WithdrawalStrategyItem = ({ onPress, ...strategy }: HeldStrategy & { onPress: () => void }) => (
  <ListItem.Text
    minHeight={68}
    left={<Icons {...strategy} />}
    title={strategy.displayName}
    subtitle={strategy.subtitle}
    onPress={onPress}
  />
);

export const WithdrawalChooseStrategy = () => {
  const { payload, canGoNext, updatePayload, navigateToNextScreen } = useWithdrawalContext();
  const { accountId = '' } = payload;
  const account = useAccountQuery({ variables: { accountId }, fetchPolicy: 'cache-and-network' });
  const assetTypes = useAssetTypesQuery({ variables: { accountId } });
  const liquidity = useQuery(StrategyLiquidity);
  const [explained, setExplained] = useState<{ liquidity: number; show: boolean }>({ liquidity: HIGH, show: false });

  const requests = [account, assetTypes, liquidity];
  const groups = getStrategiesByLiquidity(account.data, assetTypes.data, liquidity.data);
  const choose = ({ strategyKey, displayName }: HeldStrategy) => {
    const { withdrawable, pending } = getWithdrawable(account.data?.account, strategyKey);
    if (pending && !withdrawable) {
      showAlert('Withdrawal error', pendingText(displayName, pending));
      return;
    }
    updatePayload({ strategyKey, amount: undefined, destination: undefined, isFullLiquidation: false });
    navigateToNextScreen();
  };
  return (
    <ChoicePage
      name="Withdrawals/ChooseStrategy"
      title="Where would you like to withdraw funds from?"
      subtitle="You can withdraw from one strategy at a time."
      failure={findFailure(requests)}
      isLoading={requests.some(({ data }) => !data) || !canGoNext}
    >
      {[HIGH, LOW].map((group) => {
        const strategies = groups.get(group);
        if (!strategies) return null;
        return (
          <View key={group}>
            <LiquiditySectionHeader
              show={groups.has(LOW)}
              liquidity={group}
              onInfoIconPress={() => setExplained({ liquidity: group, show: true })}
            />
            <List useDivider={-1}>
              {[...strategies].sort(sortByAssetThenValue).map((strategy) => (
                <WithdrawalStrategyItem key={strategy.strategyKey} {...strategy} onPress={() => choose(strategy)} />
              ))}
            </List>
            <Spacer.V spacing={8} />
          </View>
        );
      })}
      <LiquidityDrawer {...explained} onDismiss={() => setExplained((open) => ({ ...open, show: false }))} />
    </ChoicePage>
  );
};
