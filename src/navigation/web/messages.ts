import { webViewConfig } from '../../core/config/config';
import { isWebClientUrl } from '../../core/inAppPages';
import { back, goto, gotoByName, resetToHomeAction } from '../../core/navigation/commands';
import { gotoRolloverEntry } from '../../core/navigation/places';
import type { Params } from '../../core/navigation/types';
import type { StoreAction } from '../../core/store/types';
import type { WebMessage } from '../../platform/WebPage.types';
import { ownValue } from '../../utils/json';
import { goToWithdraw, startFundingFlow } from '../ports';
import { gotoWebPage } from './gotoWebPage';

const actions: Record<string, (message: Params) => StoreAction> = {
  go_back: () => back(),
  go_home: resetToHomeAction,
  // Web pages can stack.
  go_to_webview: ({ url }) => gotoWebPage(String(url), {}, { push: true }),
  go_to_invest: () =>
    goto(
      'WebViewScreen',
      { url: `${webViewConfig.host}/_webview/funding/default`, appBar: { title: 'Invest' } },
      { push: true },
    ),
  go_to_deposit: () =>
    startFundingFlow('single-strategy-flow', { destinations: [{ amount: 0, destination: 'cash', percent: 1 }] }),
  go_to_withdraw: goToWithdraw,
  go_to_rollover: gotoRolloverEntry,
  show_transfer: ({ accountId, movementId }) =>
    // Sets every parameter: a receipt that is already open would keep its old value for a missing one.
    gotoByName('Transaction/DetailV2', {
      accountId,
      movementId,
      systemIntentId: undefined,
      showBackButton: undefined,
      showFooter: undefined,
      exitVariant: 'home',
    }),
};

/** Action for a message from a web page. */
export const actionFor = ({ data, url }: WebMessage): StoreAction | undefined => {
  if (!isWebClientUrl(url)) return undefined;
  const message: Params = JSON.parse(data);
  const type = String(message.type);
  const action = ownValue(actions, type);
  if (!action) throw new Error(`Got unsupported webview message type: ${type}`);
  return action(message);
};
