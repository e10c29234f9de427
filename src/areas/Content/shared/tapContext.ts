/*
 * Hands the tap tracker of the surrounding content down through context, so that components inside
 * it can report a tap with no more than their own id. Without a provider above, the default
 * function logs a warning and tracks nothing.
 */
import { createContext, useContext } from 'react';

import type { Properties } from '../../../core/analytics/AnalyticsClient';
import { analyticsLogger } from '../../../core/reporting/loggers';

/** Tracks a tap inside the open content. `properties` override those of the content. */
export type TrackComponentTap = (componentId: string, properties?: Properties) => void;

const warnMissingProvider: TrackComponentTap = () =>
  analyticsLogger.warn(
    'Using mock context track event. Are you sure you are rendered below ContentInteractionTrackingContext?',
  );

export const ContentInteractionTrackingContext = createContext<TrackComponentTap>(warnMissingProvider);

export const useContentInteractionContextTrackTap = () => useContext(ContentInteractionTrackingContext);
