import { useDispatch, useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { getDisplayAcountValue } from '../../../design/widgets/account-selector/displayValue';
import { NoOpenAccount } from '../../../design/widgets/account-selector/NoOpenAccount';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { SelectableOptionList } from '../../../design/widgets/select/SelectableOptionList';
import { useAccountsQuery } from '../../../graphql/generated/operations';
import { closeAccount } from './closeAccount';
import { useStep } from './useStep';
import { useTrackWhenShown } from './useTrackWhenShown';

const SHOWN_EVENT = 'Accountclosure/Accountselect';

export const CloseAccountPicker = () => {
  useStep('close/account');
  useTrackWhenShown(SHOWN_EVENT, { current_screen: SHOWN_EVENT });
  const dispatch = useDispatch();
  const accounts = useSelector((state) => closeAccount.getAccountOptions(state));
  const { data } = useAccountsQuery();
  const options = accounts.map((account) => ({
    title: account.title ?? '',
    subtitle: getDisplayAcountValue(data?.user?.accounts, account),
    value: account.accountId,
    isSelected: false,
  }));
  return (
    <PageContainer name="CloseAccountPicker">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Close which account?" />
        <TemplateElements.Body>
          <Spacer.V spacing={4} />
          {options.length ? (
            <SelectableOptionList
              opensNextPage
              options={options}
              onSelectionChanged={(accountId) => dispatch(closeAccount.selectAccountId(accountId))}
            />
          ) : (
            <NoOpenAccount />
          )}
        </TemplateElements.Body>
      </Templates.Basic>
    </PageContainer>
  );
};
