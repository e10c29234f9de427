import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { pressBack } from '../../../navigation/backPress';
import type { FundingV3State } from '../shared/fundingState';
import { renderInFlow } from '../shared/testing';
import { CustomizeAllocationModal } from './CustomizeAllocationModal';

beforeEach(() => jest.spyOn(Image, 'getSize').mockImplementation(() => Promise.resolve({ width: 1, height: 1 })));
afterEach(() => jest.restoreAllMocks());

const half = (destination: string, amount: number) => ({ destination, amount, percent: 0.5 });

const open = async (state: FundingV3State, params = {}) => {
  const onExit = jest.fn();
  const rendered = await renderInFlow(<CustomizeAllocationModal onExit={onExit} params={params} />, state);
  await screen.findByText('Corestone');
  return {
    ...rendered,
    onExit,
    amounts: () =>
      Object.fromEntries(rendered.funding().destinations?.map((row) => [row.destination, row.amount]) ?? []),
  };
};

const shown = (label: string) => screen.getByLabelText(label).props.value as string;
const press = (name: string) => userEvent.press(screen.getByText(name));

test('strategies can be added and removed and the total edited, and the saved amounts add up', async () => {
  const { amounts, funding, onExit } = await open({
    velorOfferingKey: 'managed-stocks',
    amount: 1000,
    destinations: [half('corestone', 500), half('uplands', 500)],
  });
  await userEvent.press(screen.getByLabelText('Remove Uplands'));
  await waitFor(() => expect(shown('Total')).toBe('$500.00'));
  // The first "Add" belongs to the strategy just removed, the second to one without a row.
  await userEvent.press(screen.getAllByText('Add')[1]!);
  await waitFor(() => expect(shown('Index Portfolio')).toBe('$100.00'));

  const total = screen.getByLabelText('Total');
  await fireEvent(total, 'focus');
  for (const typed of ['$600.001', '$10', '$100', '$1000', '$1,0001']) await fireEvent.changeText(total, typed);
  await fireEvent(total, 'blur');
  expect([shown('Corestone'), shown('Index Portfolio'), shown('Total')]).toEqual([
    '$8,334.17',
    '$1,666.83',
    '$10,001.00',
  ]);
  expect(amounts()).toEqual({ corestone: 500, uplands: 500 });

  await press('Continue');
  await waitFor(() => expect(onExit).toHaveBeenCalled());
  expect(funding()).toMatchObject({ amount: 10_001, velorOfferingKey: undefined });
  expect(amounts()).toEqual({ corestone: 8334.17, uplands: 0, 'velor-passive': 1666.83 });
});

test('closing with changed amounts asks first, even if the total is the same', async () => {
  const { onExit, amounts, store } = await open({
    amount: 1000,
    destinations: [half('corestone', 500), half('uplands', 500)],
  });
  await userEvent.press(screen.getByLabelText('More Corestone'));
  await userEvent.press(screen.getByLabelText('Less Uplands'));
  await userEvent.press(screen.getByLabelText('Less Uplands'));
  await waitFor(() => expect(shown('Total')).toBe('$950.00'));
  await userEvent.press(screen.getByLabelText('More Uplands'));
  await userEvent.press(screen.getByLabelText('Close'));
  expect(onExit).not.toHaveBeenCalled();
  await press('No, Continue Adjusting');
  await act(async () => store.dispatch(pressBack()));
  expect(onExit).not.toHaveBeenCalled();
  await press('Yes, Discard Changes');
  await waitFor(() => expect(onExit).toHaveBeenCalled());
  expect(amounts()).toEqual({ corestone: 500, uplands: 500 });
});

test('unsaved amounts survive the lock, and are deleted when the changes are discarded', async () => {
  const { amounts, lock, onExit } = await open({
    amount: 1000,
    destinations: [half('corestone', 500), half('uplands', 500)],
  });
  const relock = async () => {
    await lock(true);
    await lock(false);
    await screen.findByText('Corestone');
  };
  await userEvent.press(screen.getByLabelText('Remove Uplands'));
  await relock();
  expect(shown('Total')).toBe('$500.00');
  expect(amounts()).toEqual({ corestone: 500, uplands: 500 });
  await userEvent.press(screen.getByLabelText('Close'));
  await press('Yes, Discard Changes');
  await waitFor(() => expect(onExit).toHaveBeenCalled());
  await relock();
  expect(shown('Total')).toBe('$1,000.00');
});

test('a split that breaks a rule is not saved, and says why', async () => {
  const { onExit } = await open({ amount: 0, destinations: [], investingPreference: 'diy_preference' });
  await press('Continue');
  expect(await screen.findByText('Deposit must be at least $100')).toBeOnTheScreen();
  expect(onExit).not.toHaveBeenCalled();
});
