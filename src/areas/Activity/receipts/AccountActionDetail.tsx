import { useTrackEvent } from '../../../core/analytics/facade';
import { newYorkDay } from '../../../core/format/newYorkDay';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { openChat } from '../../../design/ports';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { AccountActionType } from '../../../graphql/generated/schema';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { OrderDetails } from '../shared/timeline/OrderDetails';

const NeedHelp = () => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const askForHelp = () => {
    void trackEvent('tapped-need-help', { Current_screen: 'ActivityCenter/AccountActionDetail' });
    void logFailure(dispatch(openChat()));
  };
  return <AppBar.NeedHelpElement onPress={askForHelp} />;
};

const getHeading = (isOpened: boolean, name: string | undefined) => {
  if (!isOpened) return ['You closed your', name, 'account.'];
  return [name && name !== 'Individual' ? 'You opened a' : 'You opened an', name, 'account.'];
};

/** "January 5, 2024"; undefined for an invalid date. */
const fullDate = (text = '') => {
  const date = newYorkDay(text);
  if (Number.isNaN(date.getTime())) return undefined;
  return date.toLocaleDateString('en-US', { year: 'numeric', month: 'long', day: 'numeric' });
};

/** Details of the opening or closing of an account. */
export const AccountActionDetailScreen = ({ navigation }: ScreenProps<'ActivityCenter/AccountActionDetail'>) => {
  const name = navigation.getParam('accountTypeName');
  const isOpened = navigation.getParam('accountActionType') === AccountActionType.ACCOUNT_OPENED;
  const details = [
    { label: 'Account Type', value: name },
    {
      label: isOpened ? 'Account Opened' : 'Account Closed',
      value: fullDate(navigation.getParam('accountActionDateString')),
    },
  ];
  return (
    <PageContainer name="AccountActionDetail">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.ConnectedBackRow CTA={<NeedHelp />} />
        </TemplateElements.Header>
        <TemplateElements.Body>
          <Spacer.V spacing={2} />
          <VelorText.Heading2>{getHeading(isOpened, name).filter(Boolean).join(' ')}</VelorText.Heading2>
          <Spacer.V spacing={6} />
          <OrderDetails
            title="Account Details"
            details={details.flatMap(({ label, value }) => (value ? { label, value } : []))}
          />
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};
