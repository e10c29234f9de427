/*
 * Wraps the fees view in a standalone modal, where the view's own back button and the system's
 * back press both end in `onExit`.
 */
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import { type PanelProps, useStandaloneModal } from '../../../design/widgets/modals/useStandaloneModal';
import { useBackPressOnMount, useNoSwipeBack } from '../../../navigation/hooks';
import FeesInInvestment from '../schedule/FeesInInvestment';

/** The fees of the account, over an announcement. */
const FeeSummaryModal = ({ onExit }: PanelProps<undefined>) => {
  // By React Native's convention, true marks the back press as handled, so nothing beneath the
  // modal reacts to it too.
  useBackPressOnMount(() => {
    onExit();
    return true;
  });
  useNoSwipeBack(true);
  return <BasicModal ViewBody={<FeesInInvestment onBack={onExit} />} />;
};

export default FeeSummaryModal;

export const useFeeSummaryModal = () => useStandaloneModal(FeeSummaryModal);
