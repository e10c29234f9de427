/*
 * Shows four offerings as cards in two rows; a press reports the tap and then dispatches the
 * card's action. Two cards open an offering page, which receives the menu data and a callback that
 * starts the funding flow for its offering. The other two lead to a promo and to a strategy page.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { gotoYieldboxPromo } from '../../../core/accounts/current';
import { trackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import type { StoreAction, Thunk } from '../../../core/store/types';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { useAccountsQuery } from '../../../graphql/generated/operations';
import { type FragmentType, getFragmentData } from '../../../graphql/generated/typed';
import { VelorMenuFundingFlow_QueryFragment } from '../../Offerings/shared/offeringsMenu';
import { Badge } from './Badge';
import { openFundingFlow } from './startFundingFlow';
import { useGoToStrategyScreen } from './useGoToStrategyScreen';

type MenuCardProps = { label: string; isNew?: boolean; onPress: () => void };

/**
 * The label brings its own line breaks, and the badge is positioned in the corner, so it takes no
 * room from the label.
 */
const MenuCard = ({ label, isNew = false, onPress }: MenuCardProps) => (
  <PressableOpacityV2 onPress={onPress} style={[styles.card, { borderColor: useColor('surface.divider') }]}>
    <VelorText.BodyOne>{label}</VelorText.BodyOne>
    {isNew && (
      <View style={styles.new}>
        <Badge text="NEW" />
      </View>
    )}
  </PressableOpacityV2>
);

const MenuRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * Being a thunk, it does nothing until it is dispatched. The event isn't awaited, so reporting
 * doesn't hold up the flow, whose result is returned.
 */
const startOffering =
  (velorOfferingKey: string): Thunk<unknown> =>
  (dispatch) => {
    void dispatch(trackEvent('invest--tap', { component_id: `${velorOfferingKey}-screen` }));
    return dispatch(openFundingFlow('default-funding-flow', { velorOfferingKey }));
  };

type MenuProps = { velorMenuFundingFlowFragment: FragmentType<typeof VelorMenuFundingFlow_QueryFragment> };

/** Popular offerings of the Velor menu. */
export const FundingFlowVelorMenu = ({ velorMenuFundingFlowFragment }: MenuProps) => {
  const dispatch = useDispatch();
  // The promo opens for the first account in the list; the other cards don't use this id.
  const accountId = useAccountsQuery().data?.user?.accounts?.[0]?.accountId ?? '';
  const velorMenuFundingFlowData = getFragmentData(VelorMenuFundingFlow_QueryFragment, velorMenuFundingFlowFragment);
  const { goToStrategyScreen } = useGoToStrategyScreen();

  // Returns the press handler, so nothing is dispatched during render. The name becomes part of
  // the event: 'ark' reports 'transfer-funds-ark-option--tap', so changing it changes what
  // analytics receives.
  const open = (name: string, action: StoreAction) => () => {
    void dispatch(trackEvent(`transfer-funds-${name}-option--tap`));
    dispatch(action);
  };
  const offering = (velorOfferingKey: string) =>
    goto('VelorOfferingScreen', {
      velorOfferingKey,
      velorMenuFundingFlowData,
      // Runs later, from the offering page, with the key of the card that was pressed.
      onSelect: () => void dispatch(startOffering(velorOfferingKey)),
    });

  // The ARK card passes a function where the others pass the result of a call. The store runs it
  // as a thunk, so goToStrategyScreen is called on a press and not while rendering.
  return (
    <View style={styles.menu}>
      <MenuRow>
        <MenuCard label={'Yield\nbox'} isNew onPress={open('yieldbox', gotoYieldboxPromo(accountId))} />
        <MenuCard label={'Index\nInvesting'} onPress={open('index-investing', offering('index-investing'))} />
      </MenuRow>
      <MenuRow>
        <MenuCard label={'Managed\nStocks'} onPress={open('managed-stocks', offering('managed-stocks'))} />
        <MenuCard
          label={'ARK\nVenture'}
          onPress={open('ark', () => goToStrategyScreen({ strategyKey: 'ark-ventures', previewOnly: false }))}
        />
      </MenuRow>
    </View>
  );
};

const styles = StyleSheet.create({
  menu: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  card: { flex: 1, borderWidth: 1, borderRadius: 4, padding: 16 },
  new: { position: 'absolute', top: 16, right: 16 },
});
