import { refreshUserAndAccount } from '../../core/ports';
import { showAlert } from '../../platform/alert';

/** Titles of the alerts so far. */
export const alerts = () => (showAlert as jest.Mock).mock.calls.map(([title]: unknown[]) => title);

export const refreshAccount = jest.fn(async () => {});

export const mockAccountRefresh = () => refreshUserAndAccount.fill(() => refreshAccount);
