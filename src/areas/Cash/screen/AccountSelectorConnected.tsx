import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { setCurrentAccount } from '../../../core/accounts/current';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { AccountSelector } from '../../../design/widgets/account-selector/AccountSelector';
import { handleAccountSelection } from '../../Funding/shared/placeholderAccounts';

/** Existing accounts and account types to open. Choosing an account type starts its opening. */
export const useAccountChoices = (onChoose?: (accountId: string) => void) => {
  const dispatch = useDispatch();
  const options = useSelector(admin.selectOpenAccountOptions);
  const accounts = useSelector(admin.accountsSelector);
  return options.map((option) => {
    const { accountId } = option;
    // Several accounts can be of the same type.
    const title = accounts.find((account) => account.accountId === accountId)?.accountLabel || option.title;
    const choose: StoreAction = () => {
      onChoose?.(accountId);
      return dispatch(setCurrentAccount(accountId));
    };
    return { ...option, title, onPress: () => dispatch(handleAccountSelection(accountId, choose)) };
  });
};

type AccountSelectorConnectedProps = Omit<ComponentProps<typeof AccountSelector>, 'options'> & {
  onChoose: (accountId: string) => void;
};

export const AccountSelectorConnected = ({ onChoose, ...selector }: AccountSelectorConnectedProps) => (
  <View style={styles.selector}>
    <AccountSelector {...selector} options={useAccountChoices(onChoose)} />
  </View>
);

// Limits long names, so that the page title has room.
const styles = StyleSheet.create({ selector: { maxWidth: '50%' } });
