import { type ReactNode, useEffect } from 'react';

import { goto } from '../../../core/navigation/commands';
import { giftsLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { useNavigationFocus } from '../../../navigation/hooks';
import type { GiftRecord } from '../shared/giftsState';
import { GiftPage } from './GiftPage';
import { useGiftById } from './gifts';
import { GiftScreenHeader } from './GiftScreenHeader';
import { useFreshGifts } from './useFreshGifts';

type WithGiftProps = {
  giftId: string | undefined;
  /** Log message for a missing gift, such as one from an old link. */
  missing: string;
  children: (gift: GiftRecord) => ReactNode;
};

/** Page for one gift. Loads it if needed, and redirects to the dashboard if it doesn't exist. */
export const WithGift = ({ giftId = '', missing, children }: WithGiftProps) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const gift = useGiftById(giftId);
  const { hasAnswered, problem } = useFreshGifts({ isNeeded: !gift });
  const isMissing = isFocused && !gift && hasAnswered && !problem;
  useEffect(() => {
    if (!isMissing) return;
    giftsLogger.info(missing);
    dispatch(goto('Gifts/Dashboard', {}, { replace: true }));
  }, [isMissing, missing, dispatch]);
  if (gift) return children(gift);
  return (
    <GiftPage>
      <GiftScreenHeader />
      {problem ? (
        <VelorPadded>
          <VelorText.BodyOne color="text.secondary">{problem}</VelorText.BodyOne>
        </VelorPadded>
      ) : (
        <Spinner flex={1} />
      )}
    </GiftPage>
  );
};
