/*
 * Renders the IRA funding type screen inside a flow and checks what a tap writes to the funding
 * state or which drawer it opens. The drawer registry is filled with a stub that records the
 * drawer's id and props.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { getThisYear } from '../../../core/format/newYorkDay';
import { getGlobalDrawers } from '../../../sdui/globalDrawer/registry';
import type { FundingV3State } from '../shared/fundingState';
import { renderInFlow } from '../shared/testing';
import { FundingTypeV2 } from './FundingTypeV2';

const mockSelect = jest.fn();
/**
 * The outer async function stands in for the lazy load and the inner one for the loaded component,
 * which records its props on render and draws nothing.
 */
const note = (drawerId: string) => async () => (props: object) => {
  mockSelect(drawerId, props);
  return null;
};
getGlobalDrawers.fill(() => ({ account_type_drawer: note('account_type_drawer') }));

const renderScreen = (state: FundingV3State) =>
  renderInFlow(<FundingTypeV2 />, { flowType: 'default-funding-flow', ...state }, { signedInAs: 'ivy@example.com' });

test('a contribution is never paid from the IRA’s own cash', async () => {
  // Starting from 'cash' makes the first tap prove that the source is replaced by the bank. The
  // second tap then has to clear the sourceId that the first one set.
  const { funding } = await renderScreen({ accountId: 'I2', sourceType: 'cash' });
  await userEvent.press(await screen.findByText('Regular Contribution'));
  expect(funding()).toMatchObject({
    sourceType: 'external',
    sourceId: 'bank-I2',
    ira: { fundingType: 'new', contributionYear: getThisYear() },
  });
  await userEvent.press(screen.getByText('Invest From Velor Cash'));
  expect(funding()).toMatchObject({ sourceType: 'cash', sourceId: undefined, ira: { fundingType: 'cash' } });
});

test('an IRA without cash offers no cash to invest', async () => {
  await renderScreen({ accountId: 'I3' });
  await userEvent.press(await screen.findByText('Rollover Contribution'));
  await waitFor(() =>
    expect(mockSelect).toHaveBeenCalledWith('account_type_drawer', expect.objectContaining({ accountId: 'I3' })),
  );
  // Checked after the options have appeared, because the query would also find nothing while the
  // spinner is showing.
  expect(screen.queryByText('Invest From Velor Cash')).toBeNull();
});
