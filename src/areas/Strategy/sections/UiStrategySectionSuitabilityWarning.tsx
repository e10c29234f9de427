/*
 * Shows a bordered warning that a strategy doesn't suit the investor, with a drawer that explains
 * more. A press in the banner mounts the drawer and opens it through useProfileReview. That hook
 * also receives a callback that takes the investor to the financial profile of the account.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type { UiStrategySectionSuitabilityWarningFieldsFragment } from '../../../graphql/generated/operations';
import { useStrategyScreenContext } from '../shared/StrategyScreenContext';
import { DisabledAssetTypeBannerBody } from '../shared/unsuitable/DisabledAssetTypeBannerBody';
import { DisabledAssetTypeEditProfileDrawer } from '../shared/unsuitable/DisabledAssetTypeEditProfileDrawer';
import { useProfileReview } from '../shared/unsuitable/useProfileReview';

/**
 * Looking up or opening the profile can throw. The catch then leads to the account screen instead,
 * so that the press still takes the investor somewhere.
 */
const openFinancialProfile =
  (accountId: string): Thunk =>
  (dispatch, getState) => {
    try {
      dispatch(admin.setCurrentProfile(admin.getFinancialProfile(getState(), accountId), true));
    } catch {
      dispatch(goto('AccountAdmin'));
    }
  };

type SuitabilityWarningProps = { section: UiStrategySectionSuitabilityWarningFieldsFragment };

export const UiStrategySectionSuitabilityWarning = ({ section: { icon, explainer } }: SuitabilityWarningProps) => {
  const dispatch = useDispatch();
  const { accountId } = useStrategyScreenContext();
  const borderColor = useColorSetting_DEPRECATED('navBar.line');
  // Keeps the drawer unmounted until it is first asked for. It never goes back to false, so the
  // drawer remains mounted after it is closed.
  const [wasOpened, setOpened] = useState(false);
  const { showDrawer, drawer } = useProfileReview(() => dispatch(openFinancialProfile(accountId)));
  // Without an explainer there is nothing to show. The check comes after the hooks, which must run
  // on each render.
  if (!explainer) return null;
  const explain = () => {
    setOpened(true);
    showDrawer();
  };
  // The icon of the explainer takes precedence over that of the section. The drawer also needs
  // moreInfo and isn't rendered without it.
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <BorderedBox style={[styles.box, { borderColor }]}>
        <DisabledAssetTypeBannerBody
          explainer={explainer}
          icon={explainer.icon?.icon ?? icon}
          iconVdlColor={explainer.icon?.iconVdlColor}
          showDrawer={explain}
        />
      </BorderedBox>
      <Spacer.V spacing={4} />
      {wasOpened && explainer.moreInfo && (
        <DisabledAssetTypeEditProfileDrawer {...drawer} explainerMoreInfo={explainer.moreInfo} />
      )}
    </VelorPadded>
  );
};

const styles = StyleSheet.create({ box: { padding: 16 } });
