import * as corePorts from '../core/ports';
import * as designPorts from '../design/ports';
import { getGlobalModals } from '../navigation/globalModal';
import { useActiveNavigationRoutes, useCanGoBack, useNavigation, useNavigationFocus } from '../navigation/hooks';
import { branchSubscribe, checkReferrals, getReferralCode } from '../navigation/links/referralLinks';
import { getAction, getLinkMatchers, matchersInOrder } from '../navigation/links/router';
import { mergeByName } from '../navigation/mergeByName';
import { openLink } from '../navigation/openLink';
import { GlobalDrawerProvider as GlobalDrawerSlot, MFAModal } from '../navigation/slots';
import { badgesOf, getTabBadges } from '../navigation/tabs/useTabBadges';
import { referralLinks } from '../platform/referralLinks';
import { reloadApp } from '../platform/updates';
import { GlobalDrawerProvider } from '../sdui/globalDrawer/GlobalDrawerProvider';
import { getGlobalDrawers } from '../sdui/globalDrawer/registry';
import { openGlobalDrawer } from '../sdui/globalDrawer/useGlobalDrawer';
import type { CustomActions } from '../sdui/uiAction/kinds';
import { getCustomActions } from '../sdui/uiAction/ports';
import { lazyFrom, retryUntilLoaded } from '../utils/lazyCode';
import { lazyComponent } from '../utils/lazyComponent';
import { areas } from './areas';

/** Registers custom actions, drawers and modals that the service can open. */
export const fillUiActions = () => {
  const actions = mergeByName('action of the service', areas, ({ customActions }) => customActions) as CustomActions;
  getCustomActions.fill(() => actions);
  const drawers = mergeByName('global drawer', areas, (area) => area.drawers);
  getGlobalDrawers.fill(() => drawers);
  const modals = mergeByName('global modal', areas, (area) => area.modals);
  getGlobalModals.fill(() => modals);
  GlobalDrawerSlot.fill(GlobalDrawerProvider);
  corePorts.openGlobalDrawer.fill(openGlobalDrawer);
};

/** Implements the ports of the lower layers. */
export const fillPorts = () => {
  const matchers = matchersInOrder(areas);
  getLinkMatchers.fill(() => matchers);

  getTabBadges.fill((tab) => badgesOf(areas, tab));

  corePorts.getDeepLinkAction.fill(getAction);
  corePorts.branchSubscribe.fill(branchSubscribe);
  corePorts.restartApp.fill(reloadApp);
  corePorts.checkReferrals.fill(checkReferrals);
  corePorts.getReferralCode.fill(getReferralCode);
  corePorts.getInstallParams.fill(referralLinks.getFirstReferringParams);
  corePorts.useScreenFocus.fill(useNavigation);

  designPorts.openLink.fill(openLink);
  designPorts.useNavigation.fill(useNavigation);
  designPorts.useIsFocused.fill(useNavigationFocus);
  designPorts.useActiveNavigationRoutes.fill(useActiveNavigationRoutes);
  designPorts.useCanGoBack.fill(useCanGoBack);
  designPorts.BackgroundVideo.fill(
    lazyComponent(
      retryUntilLoaded(() => import('../platform/LoopingVideo')),
      'LoopingVideo',
    ),
  );
  MFAModal.fill(lazyComponent(retryUntilLoaded(lazyFrom(() => import('./later'))('MFAModal')), 'MFAModal'));

  fillUiActions();
  for (const area of areas) area.fillPorts?.();
};
