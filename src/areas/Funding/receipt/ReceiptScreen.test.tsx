import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { selectAccountRecord } from '../../../core/accounts/currentState';
import type { CurrentAccountRecord } from '../../../core/accounts/records';
import { featureFlagsCache } from '../../../core/flags/cache';
import { ENABLE_PROMO_NUDGE_DRAWER } from '../../../core/flags/keys';
import { answer } from '../../../core/testing';
import { requestInAppReview } from '../../Referrals/shared/requestInAppReview';
import { renderInFlow } from '../shared/testing';
import { ReceiptScreen } from './ReceiptScreen';

jest.mock('../../Referrals/shared/requestInAppReview', () => ({ requestInAppReview: jest.fn(async () => true) }));

const claim = { promoCode: 'FIRST50' };

test.each([
  ['a first deposit with a promotion', { firstTimeFunded: true, claim, deposits: 1 }, ['GlobalModal'], 1],
  ['a first deposit without one', { firstTimeFunded: true, claim: null, deposits: 1 }, [], 1],
  ['a later deposit', { firstTimeFunded: false, claim, deposits: 2 }, [], 0],
  ['a later recurring deposit', { firstTimeFunded: false, claim, deposits: 2, isRecurring: true }, [], 1],
])(
  'after %s the promotion and the request for a review are shown if they are due',
  async (_, { claim: promoClaim, deposits, ...flow }, modals, reviews) => {
    jest.mocked(requestInAppReview).mockClear();
    featureFlagsCache.flags = new Map([[ENABLE_PROMO_NUDGE_DRAWER, { value: true }]]);
    const calls = answer({ 'GET /promo-codes/': { success: true, claim: promoClaim } });
    const { opened, store } = await renderInFlow(<ReceiptScreen />, {
      ...flow,
      accountId: 'A1',
      movementId: 'A1-pending',
    });
    store.dispatch(selectAccountRecord({ deposits: Array(deposits).fill({}) } as unknown as CurrentAccountRecord));
    await waitFor(() => expect(calls.map(({ call }) => call)).toContain('GET /promo-codes/'));
    await userEvent.press(await screen.findByText('Explore Velor'));
    expect(opened).toEqual(modals);
    expect(requestInAppReview).toHaveBeenCalledTimes(reviews);
  },
);
