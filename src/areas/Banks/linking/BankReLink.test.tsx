import { screen } from '@testing-library/react-native';

import { answer } from '../../../core/testing';
import { renderPage } from '../../../sdui/testing/renderPage';
import { reducer as levelfills } from '../levelfills/levelfillsState';
import { BankReLink } from './BankReLink';
import { reducer as plaidLink } from '../shared/plaidLinkState';

jest.mock('../../../platform/bankLink');

test('a page that opens before the banks are known asks for them, and names the broken one', async () => {
  answer({
    'GET /user/v2/banks': {
      success: true,
      banks: [
        { sourceId: 'b1', accountId: 'A1', title: 'Old Bank', linkStatus: 'linked' },
        { sourceId: 'b2', accountId: 'A1', title: 'Lakeside', linkStatus: 'authInvalid' },
      ],
    },
  });
  await renderPage(BankReLink, { signedInAs: 'ada@example.com', reducers: { levelfills, plaidLink } });
  expect(await screen.findByText(/lost connection with your Lakeside account/)).toBeOnTheScreen();
});
