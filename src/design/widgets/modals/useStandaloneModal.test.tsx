import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';

import { type PanelProps, useStandaloneModal } from './useStandaloneModal';

const Panel = ({ onExit, params }: PanelProps<{ amount: string }>) => {
  const [note, setNote] = useState('');
  return (
    <View>
      <Text>{params ? `Fee for ${params.amount}` : 'No amount'}</Text>
      <TextInput aria-label="Note" value={note} onChangeText={setNote} />
      <Text onPress={onExit}>Close</Text>
    </View>
  );
};

const Page = () => {
  const panel = useStandaloneModal(Panel);
  return (
    <View>
      <Text onPress={() => panel.open({ amount: '$5' })}>Open</Text>
      <Text onPress={() => panel.open()}>Open empty</Text>
      {panel.render()}
    </View>
  );
};

test('a panel opens with its parameters, closes by itself and starts fresh each time', async () => {
  const user = userEvent.setup();
  await render(<Page />);
  expect(screen.queryByText('Close')).toBeNull();
  await user.press(screen.getByText('Open'));
  expect(screen.getByText('Fee for $5')).toBeOnTheScreen();
  await user.type(screen.getByLabelText('Note'), 'too much');

  await user.press(screen.getByText('Close'));
  expect(screen.queryByText('Fee for $5')).toBeNull();
  await user.press(screen.getByText('Open empty'));
  expect(screen.getByText('No amount')).toBeOnTheScreen();
  expect(screen.getByLabelText('Note')).toHaveDisplayValue('');
});
