import { type ComponentType, type PropsWithChildren, useEffect } from 'react';

import { betaFeedbackForm, env } from '../../../core/config/config';
import { useFeatureFlag } from '../../../core/flags/reads';
import { onShake } from '../../../platform/shake';
import { retryUntilLoaded } from '../../../utils/lazyCode';
import { lazyComponent } from '../../../utils/lazyComponent';
import { useStandaloneModal } from '../modals/useStandaloneModal';

const GlobalBetaFeedbackModal = lazyComponent(
  retryUntilLoaded(() => import('./GlobalBetaFeedbackModal')),
  'GlobalBetaFeedbackModal',
);

/** Opens the feedback form when the phone is shaken, if the feature flag is on. */
export const BetaFeedback = ({ Background }: { Background: ComponentType<PropsWithChildren> }) => {
  // Signed-out screens also read this, before any flags are loaded.
  const isWanted = useFeatureFlag('enable-shake-detection', false, { allowUninitialized: true });
  const isOn = isWanted && env !== 'dev' && betaFeedbackForm !== '';
  const { open, render } = useStandaloneModal(GlobalBetaFeedbackModal);
  useEffect(() => (isOn ? onShake(() => open({ Background })) : undefined), [isOn, open, Background]);
  return render();
};
