import { createContext, useContext } from 'react';

import type { Properties } from '../../../core/analytics/AnalyticsClient';
import { analyticsLogger } from '../../../core/reporting/loggers';

/** Tells of a tap on a part of the content that is open. What the caller adds wins over what the content tells. */
export type TrackComponentTap = (componentId: string, properties?: Properties) => void;

const tellNothing: TrackComponentTap = () =>
  analyticsLogger.warn(
    'Using mock context track event. Are you sure you are rendered below ContentInteractionTrackingContext?',
  );

export const ContentInteractionTrackingContext = createContext<TrackComponentTap>(tellNothing);

export const useContentInteractionContextTrackTap = () => useContext(ContentInteractionTrackingContext);
