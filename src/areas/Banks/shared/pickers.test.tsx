import { screen, userEvent } from '@testing-library/react-native';

import { render } from '../../../design/testing/render';
import { QuestionPage } from '../../../design/widgets/simple-page/QuestionPage';
import { BankPicker } from './BankPicker';

jest.mock('../../Strategy/shared/cashName', () => ({ useCashStrategyName: () => 'Cash Reserve' }));

const bank = { id: 'b1', label: 'Everyday Checking', subtitle: 'Ending in 4821' };

test('the sources of money are the banks, cash with its balance, and a new bank', async () => {
  const onSelect = jest.fn();
  const picker = await render(
    <BankPicker bankAccounts={[bank]} showCash cash={1234.5} type="deposit" onSelect={onSelect} />,
  );
  for (const title of ['Everyday Checking', 'Velor Cash Reserve ($1,234.50 available)', 'Add Bank Account']) {
    await userEvent.press(screen.getByText(title));
  }
  expect(onSelect.mock.calls).toEqual([[bank], ['cash'], ['new']]);

  const short = { status: 'disabled', message: 'Insufficient Cash' };
  await picker.rerender(<BankPicker showCash showAdd={false} cashItem={short} type="deposit" onSelect={onSelect} />);
  await userEvent.press(screen.getByText('Velor Cash Reserve'));
  expect(screen.getByText('Insufficient Cash')).toBeOnTheScreen();
  expect(onSelect).toHaveBeenCalledTimes(3);
});

test('a question keeps only one group of answers open', async () => {
  const onAnswered = jest.fn();
  const group = (name: string) => ({
    value: name,
    props: { title: name },
    variant: 'subchoices' as const,
    choices: [{ title: `${name} choice`, value: `${name}-1` }],
  });
  await render(
    <QuestionPage
      AppBar={null}
      question="Where from?"
      answers={[{ value: 'none', props: { title: 'None' } }, group('One'), group('Two')]}
      onAnswered={onAnswered}
    />,
  );
  await userEvent.press(screen.getByText('None'));
  await userEvent.press(screen.getByText('One'));
  await userEvent.press(screen.getByText('Two'));
  expect(screen.queryByText('One choice')).toBeNull();
  await userEvent.press(screen.getByText('Two choice'));
  expect(onAnswered.mock.calls).toEqual([['none'], ['Two-1']]);
});
