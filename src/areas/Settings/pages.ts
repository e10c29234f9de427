import { AccountAdmin } from './AccountAdmin';
import { AccountLanding } from './AccountLanding';
import { AccountSecurity } from './AccountSecurity';
import { AccountTransfers } from './AccountTransfers';
import { ChangePassword } from './ChangePassword';
import { Default } from './DefaultAccount';
import { HelpLanding } from './HelpLanding';
import { ProfileList } from './profile/ProfileList';
import { Rewards } from './Rewards';

/** They share most of their code: they are loaded together. */
export const pages = {
  AccountLanding,
  AccountAdmin,
  AccountDefault: Default,
  AccountRewards: Rewards,
  AccountSecurity,
  AccountChangePassword: ChangePassword,
  AccountTransfer: AccountTransfers,
  Help: HelpLanding,
  ProfileLanding: ProfileList,
  'Admin/Profiles': ProfileList,
};
