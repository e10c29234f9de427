/*
 * Loads the home notifications and shows those that have a matching card, followed by an optional
 * primary button. A takeover hides everything. Without data there is a spinner while loading and
 * nothing after a failure, which is logged. Data that is already there stays visible during a
 * refetch.
 */
import { useEffect } from 'react';

import { trackContentTap } from '../../../core/analytics/contentTracking';
import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { ownValue } from '../../../utils/json';
import { useContentOnHome, useIsShowingTakeover } from '../../Announcements/shared/contentOnHome';
import { cardOfPayload } from './cards/cardOfPayload';
import type { Notification } from './cards/types';
import { ContentOnHomeSwiper } from './ContentOnHomeSwiper';

type LabeledAction = { label: string | null; action: Parameters<ReturnType<typeof useHandleUiAction>>[0] };

const PrimaryAction = ({ label, action }: LabeledAction) => {
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  // Neither the tracking nor the action is awaited, so a slow tracking call does not delay the
  // action.
  const press = () => {
    void dispatch(
      trackContentTap({
        entryPoint: 'content_on_home_v2',
        componentId: 'view_portfolio_recommendations',
        velorOrganization: 'Velor',
        contentId: '',
        strategyKey: '',
      }),
    );
    void handleUiAction(action);
  };
  return (
    <VelorPadded useFlex={false}>
      <Buttons.Primary active text={label ?? ''} onPress={press} />
    </VelorPadded>
  );
};

/**
 * Drops notifications without a payload or with a type that has no entry in cardOfPayload, so a
 * new kind from the server leaves no gap in the strip.
 */
const hasCard = ({ payload }: Notification) => Boolean(payload && ownValue(cardOfPayload, payload.__typename));

/** The investor's notifications as a strip of cards. */
export const ContentCarousel = () => {
  const isCovered = useIsShowingTakeover();
  const { data, loading, error } = useContentOnHome();
  const home = data?.homeNotifications;
  const hasFailed = !loading && !home;
  // Logging in an effect keyed on the failure reports it once rather than on each render. It sits
  // above the early returns because hooks must run in the same order every time, so a failure
  // during a takeover is logged too.
  useEffect(() => {
    if (hasFailed) generalLogger.error('ContentOnHomeSwiper unable to fetch content', error);
  }, [hasFailed, error]);

  if (isCovered) return null;
  if (!home) return loading ? <Spinner height={216} /> : null;
  const { primaryAction } = home.meta ?? {};
  return (
    <>
      <Spacer.V spacing={4} />
      <ContentOnHomeSwiper notifications={(home.notifications ?? []).filter(hasCard)} />
      {primaryAction && <PrimaryAction label={primaryAction.label} action={primaryAction.action} />}
    </>
  );
};
