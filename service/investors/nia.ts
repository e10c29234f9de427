/*
 * Base record of an investor without accounts, banks or deposits, from which the gift, menu,
 * opened and splash variants are derived.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

export const investor: DemoInvestor = {
  purpose: 'no account yet: the server-driven home',
  person: {
    userId: 'nia',
    email: 'nia@example.com',
    firstName: 'Nia',
    lastName: 'Newton',
    preferredName: '',
    phone: '5552223344',
    birthday: '11/08/1998',
    ssnLast4: '1357',
    flags: { 'pricing-changes-evergreen': false },
  },
};
