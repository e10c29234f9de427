import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Text, type TextInputInstance } from 'react-native';

import { TextInputGroup, useRegisterTextInputToGroup } from './TextInputGroup';

const moves: string[] = [];
beforeEach(() => {
  moves.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const Field = ({ name, value }: { name: string; value?: string }) => {
  const { inputRef, handleReturnKeyPressed } = useRegisterTextInputToGroup(value);
  useImperativeHandle(
    inputRef,
    () =>
      ({
        focus: () => moves.push(`to ${name}`),
        blur: () => moves.push(`leave ${name}`),
      }) as unknown as TextInputInstance,
    [name],
  );
  return <Text onPress={handleReturnKeyPressed}>{name}</Text>;
};

type FormProps = { values: Record<string, string>; autoFocus?: boolean };

const Form = ({ values, autoFocus }: FormProps) => (
  <TextInputGroup autoFocus={autoFocus} onKeyboardSubmit={() => moves.push('submit')}>
    {Object.entries(values).map(([name, value]) => (
      <Field key={name} name={name} value={value} />
    ))}
  </TextInputGroup>
);

const pressReturnIn = (name: string) => fireEvent.press(screen.getByText(name));

test('return moves to the next empty field and submits after the last one', async () => {
  await render(<Form values={{ street: '', city: 'Boston', state: '', zip: '' }} />);
  await pressReturnIn('street');
  await pressReturnIn('state');
  await pressReturnIn('zip');
  expect(moves).toEqual(['to state', 'to zip', 'leave zip', 'submit']);
});

test('return skips a field that has been removed', async () => {
  const { rerender } = await render(<Form values={{ street: '', flat: '', city: '' }} />);
  await rerender(<Form values={{ street: '', city: '' }} />);
  await pressReturnIn('street');
  expect(moves).toEqual(['to city']);
});

test('a new form focuses its first empty field', async () => {
  await render(<Form autoFocus values={{ email: 'ada@example.com', password: '' }} />);
  await act(async () => jest.advanceTimersByTime(0));
  expect(moves).toEqual(['to password']);
});
