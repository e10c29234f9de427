import { MAIL_TO_ROLLOVER_EMAIL, MAIL_TO_SUPPORT_EMAIL, ROLLOVER_EMAIL, SUPPORT_EMAIL } from '../../../core/links';
import { useDispatch } from '../../../core/store/hooks';
import { VelorLink } from '../../../design/widgets/basics/VelorLink';
import { closeAccount } from './closeAccount';
import { TextPage } from './TextPage';
import { useStep } from './useStep';

// Pages outside the steps of the flow: the service opens them by name.

export const CloseConcierge = () => {
  useStep('close/concierge');
  const dispatch = useDispatch();
  return (
    <TextPage
      title="Other IRA withdrawal"
      button={{ text: 'Done', onPress: () => dispatch(closeAccount.nextFrom('close/concierge')) }}
    >
      <>
        If you are unsure of what IRA withdrawal reason to select, or if your reason is not listed, please reach out to
        our Rollover Concierge at <VelorLink title={ROLLOVER_EMAIL} href={MAIL_TO_ROLLOVER_EMAIL} />.
      </>
    </TextPage>
  );
};

export const CloseError = () => {
  useStep('close/error');
  return (
    <TextPage title="Please contact support">
      <>
        There was an issue closing your account. Please contact support at{' '}
        <VelorLink title={SUPPORT_EMAIL} href={MAIL_TO_SUPPORT_EMAIL} /> and we&apos;ll be happy to assist.
      </>
    </TextPage>
  );
};
