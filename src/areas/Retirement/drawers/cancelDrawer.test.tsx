import { screen, userEvent } from '@testing-library/react-native';

import { getRouteNames } from '../../../navigation/routeNames';
import { renderPage } from '../../../sdui/testing/renderPage';
import { getCustomActions } from '../../../sdui/uiAction/ports';
import type { UiAction } from '../../../sdui/uiAction/types';
import { CancelDrawer } from './CancelDrawer';

const run = jest.fn();

beforeEach(() => {
  run.mockClear();
  getRouteNames.fill(() => new Set(['Fees']));
  getCustomActions.fill(() => ({ CANCEL_ACATS_TRANSFER: { run }, OPEN_CRM_CHAT: { run } }) as never);
});

const custom = (customActionId: string): UiAction => ({ __typename: 'CustomUiAction', customActionId, params: {} });

test.each([
  ['a canceled transfer closes the drawer', custom('CANCEL_ACATS_TRANSFER'), 1, [], 1],
  ['the chat opens above the drawer', custom('OPEN_CRM_CHAT'), 1, [], 0],
  [
    'a page opens above the drawer',
    { __typename: 'NavigateToScreenUiAction', destination: { screenId: 'Fees' } },
    0,
    ['Fees'],
    0,
  ],
] as const)('"Yes" runs the action: %s', async (_, drawerAction, runs, pages, dismissals) => {
  const onDismiss = jest.fn();
  const drawerData = {
    drawerHeader: 'Cancel Transfer?',
    drawerConfirmText: 'Yes',
    drawerRejectText: 'No',
    drawerAction,
  };
  const { opened } = await renderPage(<CancelDrawer show onDismiss={onDismiss} drawerData={drawerData} />);
  await userEvent.press(screen.getByText('Yes'));
  expect(run).toHaveBeenCalledTimes(runs);
  expect(opened).toEqual(pages);
  expect(onDismiss).toHaveBeenCalledTimes(dismissals);
  await userEvent.press(screen.getByText('No'));
  expect(onDismiss).toHaveBeenCalledTimes(dismissals + 1);
  expect(run).toHaveBeenCalledTimes(runs);
});
