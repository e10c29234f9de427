import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { render } from '../../testing/render';
import { AccordionV2 } from './AccordionV2';

test('an accordion shows its body while it is expanded', async () => {
  const onExpanded = jest.fn();
  const Header = () => <Text>Fees</Text>;
  await render(
    <AccordionV2 Header={Header} onExpanded={onExpanded}>
      <Text>Three dollars</Text>
    </AccordionV2>,
  );
  expect(screen.queryByText('Three dollars')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Fees', expanded: false }));
  await waitFor(() => expect(screen.getByText('Three dollars')).toBeOnTheScreen());
  expect(screen.getByRole('button', { name: 'Fees', expanded: true })).toBeOnTheScreen();
  expect(onExpanded.mock.calls).toEqual([[true]]);
});
