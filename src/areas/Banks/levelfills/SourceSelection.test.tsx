import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { admin } from '../../../core/accounts/admin';
import { renderPage } from '../../../sdui/testing/renderPage';
import { reducer as plaidLink } from '../shared/plaidLinkState';
import { levelfills } from './levelfills';
import { type LevelfillFlow, reducer } from './levelfillsState';
import { SourceSelection } from './SourceSelection';

test('who verifies the bank does not come back to a page that still asks for it', async () => {
  const { store, opened } = await renderPage(<SourceSelection />, { reducers: { levelfills: reducer, plaidLink } });
  const primaryCta = { text: 'Verify Bank', action: { destination: { params: { sourceId: 'b1' } } } };
  const flow = { screenCopy: [{ screenName: 'sourceSelection', primaryCta }] } as unknown as LevelfillFlow;
  await act(async () => {
    store.dispatch(levelfills.setState('levelfillsFlow', flow));
    store.dispatch(admin.setState('banks', [{ id: 'b1', accountId: 'A1', needsVerification: true }]));
  });
  await userEvent.press(screen.getByText('Verify Bank'));
  await waitFor(() => expect(opened).toEqual(['AccountTransfer', 'Admin/Bank']));
});
