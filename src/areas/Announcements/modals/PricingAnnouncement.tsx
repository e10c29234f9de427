import { useEffect } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import { PricingAnnouncementScreen } from '../../Fees/shared/PricingAnnouncementScreen';
import { isPricingModalAnnouncement } from '../shared/featureAnnouncement';
import { useAnnouncementExit } from './useAnnouncementExit';

/** Announces a change of fees. */
export const PricingAnnouncementModal = ({ onExit }: { onExit: () => void }) => {
  const dispatch = useDispatch();
  useEffect(() => {
    void dispatch(trackEvent('pricing-update-modal-shown'));
  }, [dispatch]);
  const exit = useAnnouncementExit(isPricingModalAnnouncement, { onExit });
  return <BasicModal ViewBody={<PricingAnnouncementScreen onExit={exit} />} />;
};
