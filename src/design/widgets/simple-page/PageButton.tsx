import type { ComponentProps } from 'react';

import { showAlert } from '../../../platform/alert';
import { Buttons } from '../buttons/older/Buttons';

type PageButtonStatus = 'active' | 'pressed' | 'disabled';

/** Description of a page's button, which the page renders. */
export type PageButtonSpec = Omit<ComponentProps<typeof Buttons.Primary>, 'onPress'> & {
  type?: 'Primary' | 'Alternate' | 'Text';
  onPress?: () => unknown;
  /** Asks for confirmation first. */
  confirm?: { title: string; message: string; yes: string; no: string };
  status?: PageButtonStatus;
};

export const getButtonStatus = (pressed: boolean, active: boolean): PageButtonStatus =>
  pressed ? 'pressed' : active ? 'active' : 'disabled';

export const PageButton = ({ type, confirm, onPress, status, ...button }: PageButtonSpec) => {
  const press = confirm
    ? () =>
        showAlert(confirm.title, confirm.message, [
          { text: confirm.yes, onPress: () => void onPress?.() },
          { text: confirm.no },
        ])
    : onPress;
  if (type === 'Text') return <Buttons.Text {...button} textColor="text.primary" onPress={press} />;
  if (type === 'Alternate') return <Buttons.Alternate {...button} onPress={press} />;
  if (type === 'Primary') return <Buttons.Primary {...button} onPress={press} />;
  return status && <Buttons.Async_DEPRECATED {...button} status={status} onPress={press} />;
};
