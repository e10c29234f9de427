import { act, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { type PageOptions, renderPage } from '../../sdui/testing/renderPage';
import { accountBalance } from './older/accountBalance';
import { callToAction } from './older/callToAction';

const reducers = { accountBalance: accountBalance.reducer, cta: callToAction.reducer };

/** Renders a part of the home for an investor of the local service. */
export const renderHome = (element: ReactElement, client?: PageOptions['client'], user?: PageOptions['user']) =>
  renderPage(element, { client, user, reducers });

export const pullDown = async () => {
  const [list] = screen.container.queryAll(({ props }) => Boolean(props.refreshControl));
  await act(async () => list!.props.refreshControl.props.onRefresh());
};
