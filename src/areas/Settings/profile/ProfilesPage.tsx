import type { ReactNode } from 'react';

import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { AccountFilter } from '../AccountFilter';
import { AsyncPage } from '../shared/AsyncPage';
import { useRetry } from '../shared/useRetry';

const settled = { inFlight: false, errorMsg: '' };

/** A page about the investor's profiles, of one account or of all. Those that are known stay while they are loaded anew. */
export const ProfilesPage = ({ title, Body }: { title: string; Body: ReactNode }) => {
  const request = useSelector((state) => admin.profilesRequest(state));
  const areKnown = useSelector((state) => admin.getProfiles(state).length > 0);
  useRetry(request, () => admin.fetchProfiles());
  return <AsyncPage title={title} request={areKnown ? settled : request} Body={Body} BackRowCTA={<AccountFilter />} />;
};
