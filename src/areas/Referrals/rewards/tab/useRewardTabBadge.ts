import { useEffect } from 'react';

import { usePersistentStorage } from '../../../../core/storage/usePersistentStorage';
import { logFailure } from '../../../../core/store/logFailure';
import { useBadges } from '../../../../design/widgets/badges/badgeContext';
import { useNavigationFocus } from '../../../../navigation/hooks';

const BADGE = 'new-rewards';

/** Shows a badge on the tab until the user has opened it once. */
export const useRewardTabBadge = () => {
  const { value: wasSeen, setValue: setSeen, didLoad } = usePersistentStorage<boolean>('did-see-reward-tab-badge');
  const { ensureActive, ensureInactive } = useBadges();
  const isFocused = useNavigationFocus();
  const isNew = didLoad && !wasSeen && !isFocused;
  useEffect(() => {
    if (isNew) ensureActive(BADGE);
  }, [isNew, ensureActive]);
  useEffect(() => {
    if (!isFocused) return;
    ensureInactive(BADGE);
    void logFailure(setSeen(true));
  }, [isFocused, ensureInactive, setSeen]);
};
