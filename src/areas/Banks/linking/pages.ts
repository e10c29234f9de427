import { Bank } from './Bank';
import { Banks } from './Banks';
import { PlaidStart } from './PlaidStart';

/** They lead to each other, and are loaded together. */
export const pages = { Bank, Banks, BankingPlaidStart: PlaidStart, 'Admin/Bank': Bank, 'Admin/Banks': Banks };
