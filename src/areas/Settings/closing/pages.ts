import type { Screen } from '../../../navigation/router/navigator';
import { CloseAccountPicker } from './Account';
import type { CloseAccountScreen } from './closeAccountState';
import { CloseConfirm } from './Confirm';
import { CloseEarly } from './Early';
import { CloseAccount as IRAReason } from './IRAReason';
import { CloseAccount as Reason } from './Reason';
import { CloseSelect } from './Select';
import { CloseConcierge, CloseError } from './standalonePages';
import { CloseStart } from './Start';
import { CloseSuccess } from './Success';

export const pages: Record<CloseAccountScreen, Screen> = {
  'close/account': CloseAccountPicker,
  'close/concierge': CloseConcierge,
  'close/confirm': CloseConfirm,
  'close/early': CloseEarly,
  'close/error': CloseError,
  'close/ira-reason': IRAReason,
  'close/reason': Reason,
  'close/select': CloseSelect,
  'close/start': CloseStart,
  'close/success': CloseSuccess,
};
