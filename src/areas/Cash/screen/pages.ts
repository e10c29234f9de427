/*
 * Both route names open the same Cash screen.
 */
import { Cash } from './Cash';

export const pages = { 'Strategy/CashV2': Cash, 'Strategy/Cash': Cash };
