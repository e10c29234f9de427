/*
 * Describes an investor with a single account, bank and deposit, as plain data without a begin
 * step. Several variants start from it, so a change here reaches those that don't replace the same
 * field.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

/**
 * Variants that add a flag spread the flags of this person, so the object must stay, even if it
 * were empty.
 */
export const investor: DemoInvestor = {
  purpose: 'one account',
  person: {
    userId: 'ben',
    email: 'ben@example.com',
    firstName: 'Benjamin',
    lastName: 'Banks',
    preferredName: 'Ben',
    phone: '5559876543',
    birthday: '07/04/1974',
    ssnLast4: '4321',
    unsuitable: ['coinvault'],
    flags: {
      'pricing-changes-evergreen': false,
      'money-movements-withdrawals': false,
      'charting-ux-expandable-chart': false,
      'enable-native-buy-sell-footer-strategy-screen': false,
      'mivo-faqs-on-strategy-screen': false,
    },
    address: { line1: '8 Harbor Street', line2: '', city: 'Portland', state: 'OR', zipCode: '97205' },
  },
  accounts: [{ accountId: 'B1', type: 'individual', label: 'Individual', opened: '2025-05-29' }],
  banks: [{ id: 'bank-B1', accountId: 'B1', label: 'Main Street Checking', lastDigits: '6610' }],
  deposits: [['B1', '2025-06-02', { corestone: 2500, steadyline: 2000, cash: 500 }]],
};
