import { type ComponentType, type PropsWithChildren, useCallback } from 'react';

import { CustomUiActionId } from '../../graphql/generated/schema';
import { withErrorBoundary } from '../../navigation/boundaries/ErrorBoundary';
import type { ScreenProps } from '../../navigation/router/navigator';
import type { HandleUiAction } from '../../sdui/uiAction/types';
import { SduiUiActionProvider, useHandleUiAction } from '../../sdui/uiAction/uiAction';
import { isCustomUiAction } from '../../sdui/uiAction/validators';
import type { FundingRoute } from './engine/routes.data';
import { ErrorBoundaryFallback } from './shared/ErrorBoundaryFallback';
import { NavigationProgress } from './shared/NavigationProgress';
import { useFundingFlowContext } from './shared/useFundingFlowContext';

/** Lets server-driven content on a flow's page open the next page. */
export const FundingUiActionProvider = ({ children }: PropsWithChildren) => {
  const handleOutside = useHandleUiAction();
  const { openNextScreen } = useFundingFlowContext();
  const handle: HandleUiAction = useCallback(
    (action, properties, parameters) =>
      isCustomUiAction(action) && action.customActionId === CustomUiActionId.CONTINUE_FLOW
        ? openNextScreen()
        : handleOutside(action, properties, parameters),
    [handleOutside, openNextScreen],
  );
  return <SduiUiActionProvider handleUiAction={handle}>{children}</SduiUiActionProvider>;
};

/** Wraps a page of a funding flow in the providers that it needs. */
export const asFundingPage = (route: FundingRoute, Page: ComponentType<ScreenProps>) => {
  const WithUiActions = (props: ScreenProps) => (
    <NavigationProgress>
      <FundingUiActionProvider>
        <Page {...props} />
      </FundingUiActionProvider>
    </NavigationProgress>
  );
  return withErrorBoundary(WithUiActions, {
    fallback: <ErrorBoundaryFallback />,
    tags: { service: 'Investing', feature: 'FundingV3' },
    context: { app: { screen: route } },
  });
};
