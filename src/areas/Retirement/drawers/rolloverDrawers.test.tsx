import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { getGlobalDrawers } from '../../../sdui/globalDrawer/registry';
import { useGlobalDrawer } from '../../../sdui/globalDrawer/useGlobalDrawer';
import { renderPage } from '../../../sdui/testing/renderPage';
import { retirement } from '../area';

getGlobalDrawers.fill(() => retirement.drawers!);

test('the warning about an earlier recommendation still allows another rollover', async () => {
  let drawers!: ReturnType<typeof useGlobalDrawer>;
  const Opener = () => {
    drawers = useGlobalDrawer();
    return null;
  };
  const { opened } = await renderPage(<Opener />);
  const warning = { accountId: 'A2', hasRejected: true };
  await act(async () => drawers.openDrawer('previous_rollover_recommendation_warning_drawer', warning));
  expect(await screen.findByText(/^We’ve previously recommended not to/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Rollover Another Account'));
  await waitFor(() => expect(opened).toEqual(['FundingV3/IRA/RolloverExternalAccountSelector']));
  expect(screen.queryByText('Rollover Another Account')).toBeNull();
});
