import { useEffect, useState } from 'react';

import { GET, type Reply } from '../../../core/rest/client';
import { inSession } from '../../../core/session';

/** Promotion that the user has joined by linking its code. */
export type PromoClaim = {
  promoCode: string;
  /** Step that is missing for the reward. */
  pendingAction: 'pending-account-creation' | 'pending-account-funding' | 'none';
  copy: { header: string; pageText: string; statusLabel: string; formattedAmount: string };
  promoNudgeCopy: { title: string; subtitle: string };
  fundingCongratsCopy: { header: string; title: string; subtitle: string };
  fundingConfirmationCopy: { subtitle: string };
};

export const requestPromoClaimForUser = async () => {
  const { success, claim, errorMsg } = await inSession(GET<Reply & { claim?: PromoClaim | null }>('/promo-codes/'));
  if (!success) throw new Error(errorMsg);
  return claim ?? null;
};

/** The user's promotion, requested once. A failure counts as no promotion. */
export const usePromoClaimForUser = () => {
  const [state, setState] = useState<{ isLoading: boolean; promoClaim: PromoClaim | null }>({
    isLoading: true,
    promoClaim: null,
  });
  useEffect(() => {
    const finish = (promoClaim: PromoClaim | null) => setState({ isLoading: false, promoClaim });
    requestPromoClaimForUser().then(finish, () => finish(null));
  }, []);
  return state;
};
