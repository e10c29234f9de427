import { Bank } from './Bank';
import { Banks } from './Banks';
import { PlaidStart } from './PlaidStart';

/** Pages that link to each other, in one bundle. */
export const pages = { Bank, Banks, BankingPlaidStart: PlaidStart, 'Admin/Bank': Bank, 'Admin/Banks': Banks };
