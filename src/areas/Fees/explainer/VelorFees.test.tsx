/*
 * Tests the fee pages inside a funding flow against a simulated backend. Each test renders through
 * renderForIra, which puts account F2 in the flow, and then looks at the screen, the recorded
 * requests or the investor's seen list. Together they pin down which account each page is about:
 * VelorFees follows the flow, FeesFaq the switcher.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { setGeneralAccountId } from '../../../core/accounts/currentState';
import { getCustomActions } from '../../../sdui/uiAction/ports';
import { renderInFlow } from '../../Funding/shared/testing';
import { FeesFaq } from './FeesFaq';
import { VelorFees } from './VelorFees';

// Fills the port with an empty set of custom actions, as none is run here; the cast gets the empty
// object past the type.
getCustomActions.fill(() => ({}) as never);

/**
 * The second destination has no money on purpose: the first test expects it to be missing from the
 * request.
 */
const destinations = [
  { destination: 'corestone', amount: 4000, percent: 1 },
  { destination: 'uplands', amount: 0, percent: 0 },
];

/** Renders the page for a deposit into the IRA, while the account switcher shows another account. */
const renderForIra = async (Page: typeof VelorFees, backend = createBackend()) => {
  const rendered = await renderInFlow(
    <Page />,
    { accountId: 'F2', flowType: 'default-funding-flow', amount: 4000, destinations },
    { backend, signedInAs: 'faye@example.com' },
  );
  return { ...rendered, backend };
};

test('the page shows the fees of the funded account, and marks only these as seen', async () => {
  const { backend } = await renderForIra(VelorFees);
  expect(await screen.findByText('Your Roth IRA’s yearly fee')).toBeOnTheScreen();
  expect(screen.getByText('$24.00 a year')).toBeOnTheScreen();
  // Reading the page must not count as seen yet. Only the press on Continue may add the entry, and
  // only for F2.
  expect(backend.findInvestor('faye@example.com')!.seen).toEqual([]);
  await userEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(backend.findInvestor('faye@example.com')!.seen).toEqual(['fees:F2']));
  const requests = backend.controls.callsOf('FeeExplainerContent').map(({ input }) => input);
  // Other requests may have been made as well, so this looks for one that matches exactly instead
  // of checking the last.
  expect(requests).toContainEqual({
    accountId: 'F2',
    singleStrategyKey: null,
    destinations: [{ amount: 4000, strategyKey: 'corestone' }],
  });
});

test.each([
  ['fees', VelorFees],
  ['questions', FeesFaq],
])('the page of %s has a back button while it loads and after a failure', async (_, Page) => {
  const backend = createBackend();
  // A held request never answers, which keeps the page in its loading state for the check.
  backend.controls.setFault('FeeExplainerContent', { hold: true });
  await renderForIra(Page, backend);
  expect(await screen.findByRole('button', { name: 'Back' })).toBeOnTheScreen();

  // Needs a backend of its own, because the first one still holds its request.
  const failing = createBackend();
  failing.controls.setFault('FeeExplainerContent', { errors: [{ message: 'away' }] });
  await renderForIra(Page, failing);
  expect(await screen.findByText('Looks like something went wrong.')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: 'Back' })).not.toHaveLength(0);
});

test('the questions are about the account in the switcher', async () => {
  const { backend, store } = await renderForIra(FeesFaq);
  await screen.findByText('Questions about fees');
  // The flow stays on F2 while the switcher moves to F1, so a newest request for F1 proves that
  // the flow's account is not used.
  await act(async () => void store.dispatch(setGeneralAccountId('F1')));
  await waitFor(() =>
    expect(backend.controls.callsOf('FeeExplainerContent').at(-1)!.input).toMatchObject({ accountId: 'F1' }),
  );
});
