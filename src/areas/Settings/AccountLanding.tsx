import { View } from 'react-native';

import { accountAdmin } from '../../core/accounts/accountAdmin';
import { admin } from '../../core/accounts/admin';
import { FullStoryView } from '../../core/analytics/FullStoryView';
import { goto } from '../../core/navigation/commands';
import { Logout } from '../../core/signIn/logout';
import { useDispatch } from '../../core/store/hooks';
import type { StoreAction } from '../../core/store/types';
import { useUser } from '../../core/user/selectors';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { Line } from '../../design/widgets/basics/Line';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { List } from '../../design/widgets/list/List';
import { ListItem } from '../../design/widgets/list/ListItem';
import { PageContainer } from '../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import { ContactUsTiles } from './ContactUsTiles';
import { ReferralCTA } from './ReferralCTA';
import { help } from './slices';
import { WebViewSandbox } from './WebViewSandbox';

type MenuRow = { title: string; subtitle: string; open: () => StoreAction; badge?: string };

const menu: MenuRow[] = [
  {
    title: 'Profile',
    subtitle: 'Account Details, Open/Close Account, App Preferences',
    open: () => accountAdmin.gotoAdmin(),
  },
  {
    title: 'Transfers',
    subtitle: 'Investment, Withdrawals, Linked Accounts',
    open: () => accountAdmin.gotoTransfers(),
  },
  {
    title: 'Documents',
    subtitle: 'Account, Tax, Trade Confirmations',
    open: () => admin.gotoDocuments(),
    badge: 'docs-required',
  },
  { title: 'Fee Summary', subtitle: 'Your Velor Advisory Fee', open: () => goto('Fees') },
  { title: 'Security', subtitle: 'Login Preferences, Two-step Verification', open: () => accountAdmin.gotoSecurity() },
  { title: 'Rewards', subtitle: 'Refer, Gift Cards, Promo Code', open: () => accountAdmin.gotoRewards() },
  { title: 'Support', subtitle: 'Help, FAQ', open: () => help.gotoHelp() },
];

/** Menu of the Account tab. Needs no data except the user, so that everybody can log out. */
export const AccountLanding = () => {
  const dispatch = useDispatch();
  const user = useUser();
  return (
    <PageContainer name="Account">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <Spacer.V spacing={3.5} />
          <VelorText.Heading2>Account</VelorText.Heading2>
          <FullStoryView exclude>
            <VelorText.Caption>{user?.email ?? ''}</VelorText.Caption>
          </FullStoryView>
          <Spacer.V spacing={4} />
          <Line color="divider" />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <Spacer.V spacing={4} />
          <ReferralCTA />
          <ContactUsTiles />
          <Spacer.V spacing={4} />
          <List>
            {menu.map(({ open, ...row }) => (
              <ListItem.Text key={row.title} {...row} onPress={() => dispatch(open())} />
            ))}
          </List>
          <WebViewSandbox />
          <View style={{ flex: 1 }} />
          <Spacer.V spacing={5} />
          <VDLButton variant="secondary" text="Log Out" onPress={() => dispatch(Logout())} />
          <Spacer.V spacing={5} />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};
