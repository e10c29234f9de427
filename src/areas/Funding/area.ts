import { goToPortfolioRecommendation, gotoSignedIn } from '../../core/navigation/places';
import { getCurrentRouteName } from '../../core/navigation/queries';
import * as core from '../../core/ports';
import type { StoreState, Thunk } from '../../core/store/types';
import { lazyScreen } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import * as navigation from '../../navigation/ports';
import * as uiAction from '../../sdui/uiAction/ports';
import { customActions } from './customActions';
import { fundingV3Screens } from './engine/routes.data';
import { fundingV3Reducer, getFundingState } from './shared/fundingState';
import { openFundingFlow } from './shared/startFundingFlow';
import { startSduiFundingFlow } from './shared/startSduiFundingFlow';
import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';

const recommendationScreens = ['PortfolioRecommendation/Intro'] as const;

const startDefaultFlow = () => openFundingFlow('default-funding-flow');

const isFundingRoute = new Set<string>(fundingV3Screens);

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

/** Each page of a flow is reported with the kind of the flow. */
const getFlowTypeForAnalytics = (state: StoreState) =>
  isFundingRoute.has(getCurrentRouteName(state.nav) ?? '') ? getFundingState(state).flowType : undefined;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof fundingV3Screens> {
    'FundingV3/IRA/RolloverExpressAccountSelector': { externalRetirementAccountType?: string };
    'PortfolioRecommendation/Intro': { previousScreen: string };
  }
}

export const funding: Area = {
  name: 'Funding',
  slices: { fundingV3: { at: 37, reducer: fundingV3Reducer } },
  routes: {
    tabs: { Add: lazyScreen(() => import('./addTab/TransferFundsTab'), 'TransferFundsTab') },
    signedIn: {
      ...notBuiltPages(recommendationScreens),
      ...notBuiltPages(fundingV3Screens),
      'FundingV3/FrequencyPicker': lazyScreen(
        () => import('./frequency/ChooseFrequencyScreen'),
        'ChooseFrequencyScreen',
      ),
      'FundingV3/AccountPicker': lazyScreen(() => import('./accountPicker/AccountPickerScreen'), 'AccountPickerScreen'),
      'MoneyMovements/ALaCarte': lazyScreen(() => import('./aLaCarte/ALaCarteScreen'), 'ALaCarteScreen'),
      'MoneyMovements/RecommendedForMe': lazyScreen(() => import('./recommended/RecommendedForMe'), 'RecommendedForMe'),
      'FundingV3/SourcePicker': lazyScreen(() => import('./sourcePicker/SourcePickerScreen'), 'SourcePickerScreen'),
      'FundingV3/IRA/SourcePicker': lazyScreen(() => import('./sourcePicker/SourcePickerScreen'), 'SourcePickerScreen'),
      'FundingV3/QuickSourceSwitcher': lazyScreen(
        () => import('./sourcePicker/SourcePickerScreen'),
        'QuickSourceSwitcherScreen',
      ),
      'FundingV3/IRA/FundingType': lazyScreen(() => import('./iraFundingType/FundingTypeScreen'), 'FundingTypeScreen'),
      'MoneyMovements/LinkBank': lazyScreen(() => import('./linkBank/LinkBankScreen'), 'LinkBankScreen'),
      'FundingV3/PreferenceFork': lazyScreen(() => import('./preference/PreferenceForkScreen'), 'PreferenceForkScreen'),
      'MoneyMovements/EnterAmount': lazyScreen(() => import('./enterAmount/EnterAmountScreen'), 'EnterAmountScreen'),
    },
  },
  links: { 7: tryDiversify, 22: tryInvest, 31: tryTargetPortfolio },
  customActions,
  fillPorts: () => {
    core.getFlowTypeForAnalytics.fill(getFlowTypeForAnalytics);
    navigation.startFundingFlow.fill(openFundingFlow);
    uiAction.startSduiFundingFlow.fill(startSduiFundingFlow);
  },
};
