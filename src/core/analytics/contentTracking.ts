/*
 * Turns what a component knows about its content into interaction events and decides how often
 * each is sent. The hooks map their props to the names used in analytics, then dispatch an event
 * built by `interaction`. Impressions and views go through `useSendOnce`, so a mounted component
 * sends at most one of each per hook; taps skip it. Impressions also wait for focus, while views
 * need it at the moment their effect runs.
 */
import { useCallback, useEffect, useRef } from 'react';

import { useScreenFocus } from '../ports';
import { analyticsLogger } from '../reporting/loggers';
import { useDispatch } from '../store/hooks';
import type { Thunk } from '../store/types';
import type { Properties } from './AnalyticsClient';
import { trackInteractionEvent } from './facade';

/** Analytics properties of an interaction with content. */
export interface ContentInteraction extends Properties {
  componentId?: string;
  /** Where the user came from. */
  entryPoint?: string;
  contentId?: string;
  strategyKey?: string;
  /** Position in a list. */
  index?: number;
  velorOrganization?: string;
}

/**
 * Type and action come after the caller's properties and therefore win over equally named ones.
 * The facade joins them into the event name, so the first one below is sent as
 * `preview--impression`.
 */
const interaction = (componentType: string, actionType: string) => (properties: ContentInteraction) =>
  trackInteractionEvent({ ...properties, componentType, actionType });

export const trackContentImpression = interaction('preview', 'impression');
export const trackContentView = interaction('view_content', 'view');
export const trackContentScreenView = interaction('view_screen', 'view');
export const trackContentTap = interaction('tap_component', 'tap');
export const trackContentShare = interaction('share_content', 'share');

/**
 * Content as components name it; `describe` renames `universalContentId` to `contentId` and
 * `strategy` to `strategyKey`.
 */
interface Content {
  universalContentId?: string;
  entryPoint?: string;
  strategy?: string;
  componentId?: string;
  velorOrganization?: string;
}

/**
 * Missing ids become empty strings and a missing organization becomes "unknown", whereas
 * `componentId` and `entryPoint` may stay undefined.
 */
const describe = ({ universalContentId = '', entryPoint, strategy = '', componentId, velorOrganization }: Content) => ({
  componentId,
  entryPoint,
  contentId: universalContentId,
  strategyKey: strategy,
  velorOrganization: velorOrganization ?? 'unknown',
});

/** Returns a function that sends an event on its first call only. */
const useSendOnce = () => {
  const dispatch = useDispatch();
  // Belongs to the mounted component, not to the content: if the component is later given other
  // content, nothing more is sent.
  const wasSent = useRef(false);
  return useCallback(
    (text: string, event: Thunk<Promise<void>>) => {
      if (wasSent.current) return;
      // Set before the dispatch, so a second call during the same pass already finds it.
      wasSent.current = true;
      analyticsLogger.log(text);
      void dispatch(event);
    },
    [dispatch],
  );
};

/** Sends one impression of content in a list, when its screen gets focus. */
export const useTrackImpression = ({
  universalContentId,
  entryPoint,
  strategy,
  componentId,
  index,
  velorOrganization,
}: Content & { index?: number }) => {
  const focus = useScreenFocus();
  const sendOnce = useSendOnce();
  useEffect(() => {
    const content = { universalContentId, entryPoint, strategy, componentId, velorOrganization };
    const send = () =>
      sendOnce(
        `Sending trackContentImpression data to Segment for universalContentId: ${universalContentId}`,
        trackContentImpression({ ...describe(content), index }),
      );
    // A screen that already has focus may not report it again, so the impression is sent right
    // away. The listener stays, but its later calls end in `sendOnce`.
    if (focus.isFocused()) send();
    // The returned function removes the listener when the component unmounts or a dependency
    // changes; without it, old listeners would pile up.
    return focus.addListener('focus', send);
  }, [focus, sendOnce, universalContentId, entryPoint, strategy, componentId, index, velorOrganization]);
};

/** Sends one event that content was opened. */
export const useTrackView = ({ universalContentId, entryPoint, strategy, componentId, velorOrganization }: Content) => {
  const focus = useScreenFocus();
  const sendOnce = useSendOnce();
  useEffect(() => {
    // Nothing waits for focus here. A component that mounts on a hidden screen sends its view only
    // if the effect runs again while the screen has focus.
    if (!focus.isFocused()) return;
    sendOnce(
      `Sending trackContentView data to Segment for universalContentId: ${universalContentId}`,
      trackContentView(describe({ universalContentId, entryPoint, strategy, componentId, velorOrganization })),
    );
  }, [focus, sendOnce, universalContentId, entryPoint, strategy, componentId, velorOrganization]);
};

/** Sends one event that a content screen was opened. */
export const useTrackScreenView = ({ entryPoint, componentId }: Pick<Content, 'entryPoint' | 'componentId'>) => {
  const focus = useScreenFocus();
  const sendOnce = useSendOnce();
  useEffect(() => {
    if (!focus.isFocused()) return;
    // The fallback uses `||`, so an empty `componentId` is also sent as "unknown_component_id",
    // unlike in `useTrackTap`.
    sendOnce(
      `Sending trackContentView data to Segment for screen: ${componentId}`,
      trackContentScreenView({ componentId: componentId || 'unknown_component_id', entryPoint }),
    );
  }, [focus, sendOnce, entryPoint, componentId]);
};

/** Returns a function that sends a tap event. */
export const useTrackTap = ({
  entryPoint,
  componentId = 'unknown_component_id',
  velorOrganization = 'Velor',
  strategy = '',
  universalContentId = '',
}: Content) => {
  // Dispatches directly, without `useSendOnce`, because repeated taps are separate events. The
  // callback keeps its identity until one of the values changes.
  const dispatch = useDispatch();
  return useCallback(
    () =>
      void dispatch(
        trackContentTap({
          componentId,
          entryPoint,
          contentId: universalContentId,
          strategyKey: strategy,
          velorOrganization,
        }),
      ),
    [dispatch, entryPoint, componentId, velorOrganization, strategy, universalContentId],
  );
};
