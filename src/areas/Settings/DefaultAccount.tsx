import { accountHooks } from '../../core/accounts/hooks';
import { FullStoryView } from '../../core/analytics/FullStoryView';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { logFailure } from '../../core/store/logFailure';
import { getDefaultAccount } from '../../core/user/selectors';
import { user } from '../../core/user/user';
import type { DefaultAccount } from '../../core/user/userState';
import { type Answer, VelorQuestion } from '../Onboarding/shared/QuestionPage';

/** Which account the app opens on. */
export const Default = () => {
  const dispatch = useDispatch();
  const chosen = useSelector(getDefaultAccount);
  const isChosen = ({ accountId, strategy }: DefaultAccount) =>
    chosen.strategy === 'last' ? strategy === 'last' : accountId === chosen.accountId;
  const answer = (title: string, subtitle: string, value: DefaultAccount): Answer<DefaultAccount> => ({
    value,
    props: { title, subtitle, overline: isChosen(value) ? 'Selected' : undefined },
  });
  return (
    <FullStoryView exclude fillParent>
      <VelorQuestion.Text
        question="Default Account"
        description="Select the default account that is loaded when starting up Velor."
        answers={[
          answer('Last Viewed', 'Default to the last account viewed.', { accountId: '', strategy: 'last' }),
          ...accountHooks
            .useAllAccounts()
            .map(({ accountId, accountLabel, accountNumber }) =>
              answer(accountLabel, `Account ${accountNumber}`, { accountId, strategy: 'choice' }),
            ),
        ]}
        onAnswered={(value) => void logFailure(dispatch(user.setDefaultAccount(value)))}
      />
    </FullStoryView>
  );
};
