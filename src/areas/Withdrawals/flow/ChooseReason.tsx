import { useUser } from '../../../core/user/selectors';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useAccountQuery } from '../../../graphql/generated/operations';
import { ChoicePage, findFailure } from './ChoicePage';
import { getWithdrawalReasons } from './reasons';
import { useWithdrawalContext } from './WithdrawContextProvider';

export const WithdrawalChooseReason = () => {
  const { payload, canGoNext, updatePayload, navigateToNextScreen } = useWithdrawalContext();
  const account = useAccountQuery({
    variables: { accountId: payload.accountId ?? '' },
    fetchPolicy: 'cache-and-network',
  });
  const birthday = useUser()?.onboardingInfo?.birthday;
  const { title, subtitle, list = [] } = getWithdrawalReasons(account.data?.account, birthday) ?? {};
  return (
    <ChoicePage
      name="Withdrawals/ChooseReason"
      title={title}
      subtitle={subtitle}
      failure={findFailure([account])}
      isLoading={!account.data || !canGoNext}
    >
      <List useDivider={-1}>
        {list.map((reason) => (
          <ListItem.Text
            key={reason.id}
            minHeight={68}
            title={reason.title}
            subtitle={reason.subtitle}
            onPress={() => {
              updatePayload({ reason });
              navigateToNextScreen();
            }}
          />
        ))}
      </List>
    </ChoicePage>
  );
};
