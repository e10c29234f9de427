import * as core from '../core/ports';
import * as design from '../design/ports';
import { useActiveNavigationRoutes, useCanGoBack, useNavigation, useNavigationFocus } from '../navigation/hooks';
import { branchSubscribe, checkReferrals, getReferralCode } from '../navigation/links/referralLinks';
import { getAction, getLinkMatchers, matchersInOrder } from '../navigation/links/router';
import { openLink } from '../navigation/openLink';
import { allRouteNames, getRouteNames } from '../navigation/routeNames';
import { MFAModal } from '../navigation/slots';
import { badgesOf, getTabBadges } from '../navigation/tabs/useTabBadges';
import { untilLoaded } from '../platform/laterCode';
import { lazyPart } from '../platform/lazyPart';
import { referralLinks } from '../platform/referralLinks';
import { AskVelorPill } from '../areas/Content/questions/AskVelorPill';
import * as home from '../areas/Home/ports';
import { ContactUsPill } from '../areas/Support/ContactUsPill';
import { areas } from './areas';
import { fillUiActions } from './uiActions/fill';

/** Fills what the lower layers ask of the higher ones. */
export const fillPorts = () => {
  const routeNames = allRouteNames(areas);
  getRouteNames.fill(() => routeNames);
  const matchers = matchersInOrder(areas);
  getLinkMatchers.fill(() => matchers);

  getTabBadges.fill((tab) => badgesOf(areas, tab));

  core.getDeepLinkAction.fill(getAction);
  core.branchSubscribe.fill(branchSubscribe);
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
  MFAModal.fill(
    lazyPart(
      untilLoaded(() => import('../areas/Login/mfa/MFAModal')),
      'MFAModal',
    ),
  );

  home.AskVelorPill.fill(AskVelorPill);
  home.ContactUsPill.fill(ContactUsPill);

  fillUiActions();
  for (const area of areas) area.fillPorts?.();
};
