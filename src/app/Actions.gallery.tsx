import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { Provider, useStore } from 'react-redux';

import { continueOnboarding, startAccountOpeningForOnboarding } from '../core/ports';
import { VelorText } from '../design/foundations/text/Text';
import { CustomUiActionId } from '../graphql/generated/schema';
import { allRouteNames, getRouteNames } from '../navigation/routeNames';
import { createRootNavigator } from '../navigation/tree';
import { SduiSurroundings } from '../sdui/testing/SduiSurroundings';
import type { UiAction } from '../sdui/uiAction/types';
import { useHandleUiAction } from '../sdui/uiAction/uiAction';
import { areas } from './areas';
import { fillUiActions } from './ports';

const params = {
  accountId: 'A1',
  strategyKey: 'growth',
  contentId: 'c1',
  acatsControlNumber: '7',
  rolloverAccountInfo: {},
};

const actions: UiAction[] = [
  { __typename: 'NavigateToScreenUiAction', destination: { screenId: 'Fees' } },
  { __typename: 'NavigateToExternalLinkUiAction', uri: 'https://example.com' },
  { __typename: 'NavigateToSectionGroupStrategyScreenUiAction' },
  { __typename: 'StartFundingFlowUiAction', fundingFlow: 'default-funding-flow' },
  { __typename: 'OpenDrawerUiAction', drawer: { drawerId: 'cancel_drawer' } },
  { __typename: 'OpenRichTextDrawerUiAction' },
  { __typename: 'PlayVideoUiAction', videoUrl: '/film.mp4' },
  { __typename: 'OpenGlobalModalUiAction', modalType: 'PromoNudge' },
  { __typename: 'DoNothingUiAction' },
  ...Object.values(CustomUiActionId).map(
    (customActionId) => ({ __typename: 'CustomUiAction', customActionId, params }) as const,
  ),
];

const nav = { key: 'root', index: 0, routes: [{ key: 'Home', routeName: 'Home' }] };

/** Records the last dispatched action instead of running it. */
const createRecorder = () => {
  const names = allRouteNames(createRootNavigator(areas), areas);
  getRouteNames.fill(() => names);
  fillUiActions();
  for (const area of areas) area.fillPorts?.();
  continueOnboarding.fill(() => (dispatch) => dispatch({ type: 'continue onboarding' }));
  startAccountOpeningForOnboarding.fill(() => (dispatch) => dispatch({ type: 'open an account' }));
  return configureStore({
    reducer: (state: { nav: typeof nav; last?: UnknownAction } = { nav }, last) => ({ ...state, last }),
  });
};

const nothing = { type: 'nothing' };

const Buttons = () => {
  const handle = useHandleUiAction();
  const store = useStore<{ last: UnknownAction }>();
  const [result, setResult] = useState('Press one to see what it does');
  const run = (action: UiAction) => {
    store.dispatch(nothing);
    handle(action);
    const { last } = store.getState();
    setResult(last === nothing ? 'A drawer, nothing, or a report in the console' : JSON.stringify(last));
  };
  return (
    <View style={{ gap: 12 }}>
      <VelorText.BodyTwo>{result}</VelorText.BodyTwo>
      {actions.map((action) => {
        const name = action.__typename === 'CustomUiAction' ? action.customActionId : action.__typename;
        return (
          <VelorText.Button key={name} onPress={() => run(action)}>
            {name}
          </VelorText.Button>
        );
      })}
    </View>
  );
};

const Actions = () => {
  const [store] = useState(createRecorder);
  return (
    <Provider store={store}>
      <SduiSurroundings>
        <Buttons />
      </SduiSurroundings>
    </Provider>
  );
};

export const examples = { Actions };
