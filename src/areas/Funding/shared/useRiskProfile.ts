import { useEffect, useState } from 'react';

import { admin } from '../../../core/accounts/admin';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { riskProfile } from '../../Onboarding/shared/riskProfile';
import { toRiskProfileInput } from '../../Settings/shared/financialProfile/toRiskProfileInput';

/** The financial profile of an account, and a way to change it. */
export const useRiskProfile = (accountId?: string) => {
  if (!accountId) throw new Error(`Missing required data: accountId -> ${accountId}`);
  const dispatch = useDispatch();
  const profile = useSelector((state) => admin.getFinancialProfileByAccount(state, accountId));
  const isMissing = !profile;
  const [loading, setLoading] = useState(isMissing);
  const [updating, setUpdating] = useState(false);
  const [tries, setTries] = useState(0);

  useEffect(() => {
    if (!isMissing) return undefined;
    let isMounted = true;
    const load = async () => {
      await logFailure(dispatch(admin.fetchProfiles()), 'The profiles could not be fetched');
      if (isMounted) setLoading(false);
    };
    void load();
    return () => {
      isMounted = false;
    };
  }, [dispatch, isMissing, tries]);

  const retry = () => {
    setLoading(true);
    setTries(tries + 1);
  };

  const updateProfile = async (changes: Record<string, unknown>) => {
    if (!profile) throw new Error(`Missing required data: risk profile for account -> ${accountId}`);
    setUpdating(true);
    await dispatch(riskProfile.updateRiskRrofileV2(toRiskProfileInput(profile, changes), accountId));
    setUpdating(false);
  };

  return { profile, loading: loading && isMissing, retry, updating, updateProfile };
};
