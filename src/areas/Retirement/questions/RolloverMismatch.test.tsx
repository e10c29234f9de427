import { screen } from '@testing-library/react-native';

import { renderInFlow } from '../../Funding/shared/testing';
import { RolloverMismatch } from './RolloverMismatch';

test.each([
  ['ira_traditional', 'Switch to Traditional IRA', /please switch to your Velor Traditional IRA/],
  ['ira_roth', 'Open a Roth IRA', /please open a Velor IRA of the same type/],
] as const)(
  'who funds an inherited IRA, has a Traditional one and brings money for a %s reads "%s"',
  async (...row) => {
    const [rolloverType, way, text] = row;
    const ira = { fundingType: 'rollover', retirementType: 'ira', rolloverType } as const;
    await renderInFlow(<RolloverMismatch />, { accountId: 'R3', ira }, { signedInAs: 'ruth@example.com' });
    expect(screen.getByText(way)).toBeOnTheScreen();
    expect(screen.getByText(text)).toBeOnTheScreen();
  },
);
