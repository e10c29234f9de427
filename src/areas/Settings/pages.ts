import { AccountLanding } from './AccountLanding';
import { AccountSecurity } from './AccountSecurity';
import { AccountTransfers } from './AccountTransfers';
import { ChangePassword } from './ChangePassword';
import { HelpLanding } from './HelpLanding';

/** They share most of their code: they are loaded together. */
export const pages = {
  AccountLanding,
  AccountSecurity,
  AccountChangePassword: ChangePassword,
  AccountTransfer: AccountTransfers,
  Help: HelpLanding,
};
