/*
 * Lets the investor pick an account from a drawer that opens from a button. The selector holds
 * only whether the drawer is open. The list inside it queries the account values, and a press on a
 * row runs that option's own action and then closes the drawer. The choice itself is kept by the
 * caller, who passes it back as `selectedAccountId`.
 */
import { useState } from 'react';

import type { AccountOption } from '../../../core/accounts/records';
import { useAccountsQuery } from '../../../graphql/generated/operations';
import { VelorHighlight, VelorText } from '../../foundations/text/Text';
import { Buttons } from '../buttons/older/Buttons';
import { Drawer } from '../drawer/Drawer';
import { List } from '../list/List';
import { ListItem } from '../list/ListItem';
import { getDisplayAcountValue } from './displayValue';

type AccountListProps = { options: readonly AccountOption[]; onSelect?: () => void };

/**
 * Rows appear at once from `options`. Until the query answers, or if it fails, `data` is undefined
 * and the values show as a placeholder.
 */
export const AccountList = ({ options, onSelect }: AccountListProps) => {
  const { data } = useAccountsQuery();
  return (
    <List>
      {options.map((option) => {
        const { accountId, title, disabled, isClosed, accountNotOpenedSubtitle, onPress } = option;
        // Comes before everything else, so a disabled row gets no `onPress` and shows neither a
        // value nor a subtitle.
        if (disabled)
          return (
            <ListItem.Basic
              key={accountId}
              left={<VelorText.BodyTwo color="text.secondary">{title}</VelorText.BodyTwo>}
              right={<VelorText.BodyTwo color="text.secondary">Crypto not supported</VelorText.BodyTwo>}
            />
          );
        // False for a closed account, which React renders as nothing. The subtitle can still take
        // its place.
        const value = !isClosed && (
          <VelorHighlight>{getDisplayAcountValue(data?.user?.accounts, option)}</VelorHighlight>
        );
        // The option's action runs before `onSelect`, which closes the drawer when the list is
        // shown in one.
        const select = () => {
          onPress?.();
          onSelect?.();
        };
        // The subtitle is chosen with `||`, so an empty one gives way to the value.
        return (
          <ListItem.Basic
            key={accountId}
            onPress={select}
            left={title}
            right={<VelorText.BodyTwo color="text.secondary">{accountNotOpenedSubtitle || value}</VelorText.BodyTwo>}
          />
        );
      })}
    </List>
  );
};

type AccountSelectorDrawerProps = Pick<AccountListProps, 'options'> & { show: boolean; onDismiss: () => void };

/**
 * `onDismiss` serves both ways out, dismissing the drawer and choosing an option, so the caller
 * needs just one handler to hide it.
 */
export const AccountSelectorDrawer = ({ options, show, onDismiss }: AccountSelectorDrawerProps) => (
  <Drawer show={show} onDismiss={onDismiss}>
    <Drawer.Header title="Select which account to view" />
    <AccountList options={options} onSelect={onDismiss} />
  </Drawer>
);

type AccountSelectorProps = Pick<AccountListProps, 'options'> & {
  selectedAccountId?: string;
  variant?: string;
  /** Has no effect. */
  showSummaryLink?: boolean;
};

/** Shows the selected account in an app bar and lets the investor change it. */
export const AccountSelector = ({ selectedAccountId, options, variant = 'default' }: AccountSelectorProps) => {
  const [isOpen, setIsOpen] = useState(false);
  // An empty id is treated as no selection, even if an option such as the total has that id. An id
  // that isn't among the options gives undefined too, and the button then says "Accounts".
  const selected = selectedAccountId ? options.find(({ accountId }) => accountId === selectedAccountId) : undefined;
  return (
    <>
      <Buttons.BorderedWithIcon
        text={selected?.title ?? 'Accounts'}
        icon={isOpen ? 'ChevronDown' : 'ChevronUp'}
        variant={variant}
        onPress={() => setIsOpen(true)}
      />
      <AccountSelectorDrawer options={options} show={isOpen} onDismiss={() => setIsOpen(false)} />
    </>
  );
};
