import * as core from '../core/ports';
import * as design from '../design/ports';
import { gather } from '../navigation/gather';
import { getGlobalModals } from '../navigation/globalModal';
import { useActiveNavigationRoutes, useCanGoBack, useNavigation, useNavigationFocus } from '../navigation/hooks';
import { branchSubscribe, checkReferrals, getReferralCode } from '../navigation/links/referralLinks';
import { getAction, getLinkMatchers, matchersInOrder } from '../navigation/links/router';
import { openLink } from '../navigation/openLink';
import { GlobalDrawerProvider as GlobalDrawerSlot, MFAModal } from '../navigation/slots';
import { badgesOf, getTabBadges } from '../navigation/tabs/useTabBadges';
import { laterFrom, untilLoaded } from '../platform/laterCode';
import { lazyPart } from '../platform/lazyPart';
import { referralLinks } from '../platform/referralLinks';
import { reloadApp } from '../platform/updates';
import { GlobalDrawerProvider } from '../sdui/globalDrawer/GlobalDrawerProvider';
import { getGlobalDrawers } from '../sdui/globalDrawer/registry';
import { openGlobalDrawer } from '../sdui/globalDrawer/useGlobalDrawer';
import type { CustomActions } from '../sdui/uiAction/kinds';
import { getCustomActions } from '../sdui/uiAction/ports';
import { areas } from './areas';

/** Registers custom actions, drawers and modals that the service can open. */
export const fillUiActions = () => {
  const actions = gather('action of the service', areas, ({ customActions }) => customActions) as CustomActions;
  getCustomActions.fill(() => actions);
  const drawers = gather('global drawer', areas, (area) => area.drawers);
  getGlobalDrawers.fill(() => drawers);
  const modals = gather('global modal', areas, (area) => area.modals);
  getGlobalModals.fill(() => modals);
  GlobalDrawerSlot.fill(GlobalDrawerProvider);
  core.openGlobalDrawer.fill(openGlobalDrawer);
};

/** Implements the ports of the lower layers. */
export const fillPorts = () => {
  const matchers = matchersInOrder(areas);
  getLinkMatchers.fill(() => matchers);

  getTabBadges.fill((tab) => badgesOf(areas, tab));

  core.getDeepLinkAction.fill(getAction);
  core.branchSubscribe.fill(branchSubscribe);
  core.restartApp.fill(reloadApp);
  core.checkReferrals.fill(checkReferrals);
  core.getReferralCode.fill(getReferralCode);
  core.getInstallParams.fill(referralLinks.getFirstReferringParams);
  core.useScreenFocus.fill(useNavigation);

  design.openLink.fill(openLink);
  design.useNavigation.fill(useNavigation);
  design.useIsFocused.fill(useNavigationFocus);
  design.useActiveNavigationRoutes.fill(useActiveNavigationRoutes);
  design.useCanGoBack.fill(useCanGoBack);
  design.BackgroundVideo.fill(
    lazyPart(
      untilLoaded(() => import('../platform/LoopingVideo')),
      'LoopingVideo',
    ),
  );
  MFAModal.fill(lazyPart(untilLoaded(laterFrom(() => import('./later'))('MFAModal')), 'MFAModal'));

  fillUiActions();
  for (const area of areas) area.fillPorts?.();
};
