import { accountHooks } from '../../core/accounts/hooks';
import { FullStoryView } from '../../core/analytics/FullStoryView';
import { checkSession, currentSession } from '../../core/session';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { MISSING_DATA_PROCESSING_ERROR_MSG } from '../../core/store/messageToShow';
import { showFailure } from '../../core/store/showError';
import type { Thunk } from '../../core/store/types';
import { change } from '../../core/submission/change';
import { accepted } from '../../core/submission/judge';
import { checkBeforeRetryText } from '../../core/submission/lostAnswer';
import { getDefaultAccount } from '../../core/user/selectors';
import { user } from '../../core/user/user';
import type { DefaultAccount } from '../../core/user/userState';
import { type Answer, VelorQuestion } from '../../design/widgets/simple-page/QuestionPage';
import { createTaskQueue } from '../../utils/taskQueue';
import { fetchFreshUser } from './shared/fetchSaved';

const isSame = (one: DefaultAccount, other: DefaultAccount) =>
  one.strategy === 'last' ? other.strategy === 'last' : one.accountId === other.accountId;

/** Sends one choice after another, so that the service keeps the last one. */
const afterEarlierChoices = createTaskQueue();

/** The choice is marked as selected once the service has saved it. */
const setDefaultAccount =
  (choice: DefaultAccount): Thunk<Promise<unknown>> =>
  (dispatch) => {
    const session = currentSession();
    const save = () =>
      change<unknown>({
        send: async () => {
          checkSession(session);
          return accepted(await dispatch(user.setDefaultAccount(choice)), MISSING_DATA_PROCESSING_ERROR_MSG);
        },
        lookUp: async () => isSame((await dispatch(fetchFreshUser())).settings.defaultAccount, choice),
        unknown: checkBeforeRetryText('your default account may be changed already'),
      });
    return afterEarlierChoices(save).catch((error) => showFailure(error, 'Error', MISSING_DATA_PROCESSING_ERROR_MSG));
  };

/** Setting for the account that the app opens with. */
export const Default = () => {
  const dispatch = useDispatch();
  const chosen = useSelector(getDefaultAccount);
  const answer = (title: string, subtitle: string, value: DefaultAccount): Answer<DefaultAccount> => ({
    value,
    props: { title, subtitle, overline: isSame(chosen, value) ? 'Selected' : undefined },
  });
  return (
    <FullStoryView exclude fillParent>
      <VelorQuestion.Text
        question="Default Account"
        description="Select the default account that is loaded when starting up Velor."
        answers={[
          answer('Last Viewed', 'Default to the last account viewed.', { accountId: '', strategy: 'last' }),
          ...accountHooks.useAllAccounts().map(({ accountId, accountLabel, accountNumber, flags }) =>
            answer(flags.isClosed ? `${accountLabel} (closed)` : accountLabel, `Account ${accountNumber}`, {
              accountId,
              strategy: 'choice',
            }),
          ),
        ]}
        onAnswered={(value) => void dispatch(setDefaultAccount(value))}
      />
    </FullStoryView>
  );
};
