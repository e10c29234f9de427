/*
 * Tracks the view of a piece of content and gives the components inside it a function for tracking
 * taps. Both draw on the same props but fill gaps differently: without an organization, the view
 * gets undefined and a tap 'Unknown org'.
 */
import { type PropsWithChildren, useCallback } from 'react';

import { trackContentTap, useTrackView } from '../../../core/analytics/contentTracking';
import { analyticsLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { ContentInteractionTrackingContext, type TrackComponentTap } from '../shared/tapContext';

type ContentInteractionProps = PropsWithChildren<{
  entryPoint: string;
  contentId: string;
  velorOrganization?: string | null;
  strategyKey?: string | null;
}>;

/** Tracks that the content was opened, and adds its properties to the taps inside it. */
export const ContentInteractionTrackingProvider = ({
  entryPoint,
  contentId,
  velorOrganization,
  strategyKey,
  children,
}: ContentInteractionProps) => {
  const dispatch = useDispatch();
  useTrackView({
    universalContentId: contentId,
    entryPoint: entryPoint || 'unknown_entry_point',
    strategy: strategyKey ?? '',
    componentId: 'content_viewer',
    velorOrganization: velorOrganization ?? undefined,
  });
  // The function changes only with the listed values, so a render of the provider alone does not
  // update the consumers of the context.
  const trackComponentTap = useCallback<TrackComponentTap>(
    (componentId, extras = {}) => {
      // The extras are spread last and win over any field above: a tap with { contentId: 'b' } is
      // tracked for b, whatever content is open.
      const properties = {
        entryPoint,
        componentId,
        velorOrganization: velorOrganization || 'Unknown org',
        strategyKey: strategyKey || '',
        contentId,
        buttonLabel: extras.buttonLabel,
        ...extras,
      };
      analyticsLogger.debug('firing onTrackTap from ContentInteraction with values', properties);
      void dispatch(trackContentTap(properties));
    },
    [dispatch, entryPoint, contentId, velorOrganization, strategyKey],
  );
  return <ContentInteractionTrackingContext value={trackComponentTap}>{children}</ContentInteractionTrackingContext>;
};
