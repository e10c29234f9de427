import { goToPortfolioRecommendation, gotoSignedIn } from '../../core/navigation/places';
import { getCurrentRouteName } from '../../core/navigation/queries';
import * as corePorts from '../../core/ports';
import type { StoreState, Thunk } from '../../core/store/types';
import { lazyScreen, lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import * as navigation from '../../navigation/ports';
import * as uiAction from '../../sdui/uiAction/ports';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { customActions } from './customActions';
import { fundingV3Screens, isFundingRoute } from './engine/routes.data';
import { type FundingDestination, fundingV3Reducer, getFundingState } from './shared/fundingState';
import { openFundingFlow } from './shared/startFundingFlow';
import { startSduiFundingFlow } from './shared/startSduiFundingFlow';

const later = lazyFrom(() => import('./later'));

const startDefaultFlow = () => openFundingFlow('default-funding-flow');

const startInvesting: Thunk<unknown> = (dispatch) => {
  dispatch(gotoSignedIn());
  return dispatch(startDefaultFlow());
};

const tryDiversify: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'diversify' && page === 'info' ? goToPortfolioRecommendation() : null;
};

const tryInvest: LinkMatcher = ({ route }) => (segments(route)[0] === 'invest' ? startInvesting : null);

const tryTargetPortfolio: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'target-portfolio' ? startDefaultFlow() : null;

/** Events of a flow's pages carry the type of the flow. */
const getFlowTypeForAnalytics = (state: StoreState) =>
  isFundingRoute(getCurrentRouteName(state.nav)) ? getFundingState(state).flowType : undefined;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof fundingV3Screens> {
    'FundingV3/FeeExplainer/FeesInInvestment': {
      accountId?: string;
      destinations?: FundingDestination[];
      isRecurringTargetPortfolioDeposit?: boolean;
    };
    'FundingV3/FeeExplainer/PlatformFeesSummary': {
      accountId: string;
      destinations: { strategyKey: string; amount: number }[];
    };
    'FundingV3/IRA/RolloverExpressAccountSelector': { externalRetirementAccountType?: string };
    'PortfolioRecommendation/Intro': { previousScreen: string };
  }
}

export const funding: Area = {
  name: 'Funding',
  slices: { fundingV3: fundingV3Reducer },
  routes: {
    tabs: { Add: lazyScreen(later('TransferFundsTab'), 'TransferFundsTab') },
    signedIn: {
      'PortfolioRecommendation/Intro': lazyScreen(later('PortfolioRecFlowIntro'), 'PortfolioRecFlowIntro'),
      ...lazyScreens(later('pages'), fundingV3Screens),
    },
  },
  links: { 7: tryDiversify, 22: tryInvest, 31: tryTargetPortfolio },
  customActions,
  drawers: {
    'strategy/suitabilityWarning': later('SuitabilityDrawer'),
  },
  fillPorts: () => {
    corePorts.getFlowTypeForAnalytics.fill(getFlowTypeForAnalytics);
    navigation.startFundingFlow.fill(openFundingFlow);
    uiAction.startSduiFundingFlow.fill(startSduiFundingFlow);
  },
};
