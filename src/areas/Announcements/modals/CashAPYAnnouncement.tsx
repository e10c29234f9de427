import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { gotoHomeTab } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { showError } from '../../../core/store/showError';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { useHeadingFocus } from '../../../design/widgets/basics/FocusableHeading';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { BasicModal } from '../../../design/widgets/modals/BasicModal';
import { VelorScroll } from '../../../design/widgets/simple-page/VelorScroll';
import { useCashApyConfigQuery, useCashApyOptInStatusForUserQuery } from '../../../graphql/generated/operations';
import { useSending } from '../../../navigation/useSending';
import { switchInterestOn } from '../../Cash/shared/switchInterestOn';
import { useAddFunds } from '../../Funding/shared/useAddFunds';
import { isCashApyModalAnnouncement } from '../shared/featureAnnouncement';
import { FullScreenLoadingModal } from '../shared/FullScreenLoadingModal';
import { Agreements, Breakdown, Enabled, Intro, StepFooter } from './cashApySteps';
import { useAnnouncementExit } from './useAnnouncementExit';

type Step = 'intro' | 'breakdown' | 'optedIn';

type ExitProps = { onExit: () => void };

/** Current step of the modal. `goTo` opens a step scrolled to its top. */
const useSteps = () => {
  const [step, setStep] = useState<Step>('intro');
  const scroll = useRef<ScrollViewInstance>(null);
  const goTo = useCallback((next: Step) => {
    setStep(next);
    scroll.current?.scrollTo({ y: 0, animated: false });
  }, []);
  return { step, setStep, goTo, scroll };
};

export const CashAPYAnnouncementModalBase = ({ onExit }: ExitProps) => {
  const dispatch = useDispatch();
  const { step, setStep, goTo, scroll } = useSteps();
  const { isSending, send } = useSending();
  // No step is visible while sending.
  const heading = useHeadingFocus(isSending ? undefined : step);
  const config = useCashApyConfigQuery();
  const status = useCashApyOptInStatusForUserQuery();
  const { onCTAPress: addFunds } = useAddFunds('cash');

  const apy = config.data?.cashApyConfig;
  const optInStatus = status.data?.cashApyOptInStatusForUser;
  const isUnavailable = (!apy && !config.loading) || (!optInStatus && !status.loading);
  useEffect(() => {
    if (isUnavailable) onExit();
  }, [isUnavailable, onExit]);

  if (!apy || !optInStatus || isSending) return <FullScreenLoadingModal handleExit={onExit} />;

  const track = (...event: Parameters<typeof trackEvent>) => void dispatch(trackEvent(...event));
  const exitFrom = (pageName: string) => () => {
    track('exited-CashAPY-modal', { pageName });
    onExit();
  };
  const enable = () =>
    send(async () => {
      await switchInterestOn();
      goTo('optedIn');
    }, showError);
  const deposit = () => {
    track('clicked-deposit-from-CashAPY-modal');
    onExit();
    dispatch(gotoHomeTab());
    addFunds();
  };
  const exitIntro = exitFrom('Cash APY Modal Intro Video');
  const isOptedIn = optInStatus.isOptedIn === true;
  const steps = {
    intro: {
      content: <Intro headingRef={heading} maxApyOffered={apy.maxApyOffered} onExit={exitIntro} />,
      footer: (
        <StepFooter
          text="Continue"
          onPress={() => {
            track('continued-past-cash-apy-intro', { pageName: 'Cash APY Intro' });
            goTo('breakdown');
          }}
          otherText="Close"
          onOther={exitIntro}
        />
      ),
    },
    breakdown: {
      // `setStep` on purpose: the way back to the intro keeps the scroll position.
      content: <Breakdown {...apy} headingRef={heading} isOptedIn={isOptedIn} onBack={() => setStep('intro')} />,
      footer: (
        <>
          <StepFooter
            text={isOptedIn ? 'Deposit Funds' : 'Enable Velor Cash'}
            onPress={() => {
              if (isOptedIn) return deposit();
              track('clicked-enable-cash-apy-from-modal');
              return void enable();
            }}
            otherText="Not now"
            onOther={exitFrom('How Velor Cash Works Screen')}
          />
          <Agreements isOptedIn={isOptedIn} />
        </>
      ),
    },
    optedIn: {
      content: <Enabled headingRef={heading} onBack={() => goTo('breakdown')} />,
      footer: (
        <StepFooter text="Deposit Funds" onPress={deposit} otherText="Done" onOther={exitFrom('Deposit Cash Screen')} />
      ),
    },
  };
  const { content, footer } = steps[step];
  return (
    <BasicModal
      ViewBody={
        <VelorBackground>
          <VelorScroll ref={scroll}>
            <VelorPadded horizontalOnly>{content}</VelorPadded>
          </VelorScroll>
          <VelorPadded horizontalOnly useFlex={false}>
            {footer}
          </VelorPadded>
        </VelorBackground>
      }
    />
  );
};

/** Announces interest on idle cash, which the user can turn on here. */
export const CashAPYAnnouncementModal = ({ onExit }: ExitProps) => (
  <CashAPYAnnouncementModalBase onExit={useAnnouncementExit(isCashApyModalAnnouncement, { onExit })} />
);
