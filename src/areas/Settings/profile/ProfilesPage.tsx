import type { ReactNode } from 'react';

import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { AccountFilter } from '../AccountFilter';
import { AsyncPage } from '../shared/AsyncPage';
import { useRetry } from '../shared/useRetry';

/** Page with the profiles of one account or all. */
export const ProfilesPage = ({ title, Body }: { title: string; Body: ReactNode }) => {
  const request = useSelector((state) => admin.profilesRequest(state));
  const areKnown = useSelector((state) => admin.areProfilesKnown(state));
  useRetry(request, () => admin.fetchProfiles());
  return <AsyncPage title={title} request={request} isKnown={areKnown} Body={Body} BackRowCTA={<AccountFilter />} />;
};
