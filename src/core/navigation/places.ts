import { ifRolloverPermitted } from '../accounts/permittedStarts';
import { trackEvent } from '../analytics/facade';
import { fetchWelcomeContent } from '../signIn/welcomeContent';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';
import { back, goto, gotoTab } from './commands';
import { getPageKey } from './queries';
import type { Params } from './types';

type UniversalContent = { universalContentId: string | number; entryPoint?: string };

/** Goes back from a page that is done, unless another page is in front by now. */
export const leavePage =
  (pageKey: string): Thunk =>
  (dispatch, getState) => {
    if (getPageKey(getState().nav) === pageKey) dispatch(back({ key: pageKey }));
  };

export const gotoHomeTab = () => gotoTab('Home');
export const gotoAccountTab = () => gotoTab('Account');
export const gotoInboxTab = () => gotoTab('Inbox');
export const gotoReferrals = () => goto('Rewards');
export const gotoSignedIn = () => goto('__SignedIn');
export const goToAskVelorAnythingFeed = () => goto('Content/MivoFeed');
export const goToBlendedHomeAccountView = ({ accountId }: { accountId: string }) =>
  goto('BlendedHomeAccountView', { accountId });
export const goToNews = ({ entryPoint, selectedFranchise }: { entryPoint?: string; selectedFranchise?: string }) =>
  goto('Content/News', { entryPoint, selectedFranchise });
export const goToPortfolioRecommendation = () =>
  goto('PortfolioRecommendation/Intro', { previousScreen: 'HomeScreen' });
export const goToPortfolioUpdates = ({ entryPoint }: { entryPoint?: string }) =>
  goto('Content/PortfolioUpdates', { entryPoint });
/** First step of a rollover from an external retirement account. */
export const gotoRolloverEntry = (): Thunk => (dispatch) => {
  const start = ifRolloverPermitted(goto('FundingV3/IRA/RolloverExternalAccountSelector'));
  void logFailure(dispatch(start), 'A rollover could not start');
};
export const goToPromoCode = (promoCode?: string) => goto('PromoCodes/Validate', { promoCode });
export const goToRestrictedView = () => goto('RestrictedUser');
export const goToTargetPortfolio = (params?: Params) => goto('TargetPortfolio/Main', params);
export const gotoDocumentsUpload = () => goto('Upload/RequiredList');
export const gotoMagicMomentChapterViewer = () => goto('MagicMoment/ChapterViewer');
export const gotoWealthVisualizer = (params?: Params) => goto('WealthVisualizer', params);

/** The key gives each piece of content one screen. */
export const goToUniversalContent = ({ universalContentId, entryPoint }: UniversalContent) =>
  goto(
    'Content/UniversalContent',
    { universalContentId, entryPoint },
    { key: `universal-content-${universalContentId}` },
  );

export const gotoUplands = (): Thunk => (dispatch) => {
  void dispatch(trackEvent('home-uplands-press'));
  dispatch(goto('Uplands'));
};

/** Opens the welcome page after its content is loaded. */
export const gotoSignedOut = (): Thunk<Promise<void>> => async (dispatch) => {
  const { introVideo, logo } = await fetchWelcomeContent();
  dispatch(goto('Welcome', { introVideoUri: introVideo, logo }));
};

export const gotoMagicMomentIntroTour = () => goto('Login/IntroTour');
