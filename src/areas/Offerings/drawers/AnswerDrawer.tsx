/*
 * Shows a title and a text in an explaining drawer. The second drawer is the first one plus an
 * analytics event, which it takes out of the props before passing the rest on.
 */
import { useEffect } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { ExplainingDrawer } from './ExplainingDrawer';

type AnswerDrawerProps = DrawerControls & { title?: string | null; content?: string | null };

/** Answer to a question about an asset class. */
export const FAQDrawer = ({ title, content, show, onDismiss }: AnswerDrawerProps) => (
  <ExplainingDrawer title={title} show={show} onDismiss={onDismiss} spacing={10}>
    <VelorText.BodyTwo color="text.secondary">{content}</VelorText.BodyTwo>
  </ExplainingDrawer>
);

/** Explains why an offer is not available to the investor. */
export const ArkNotSuitableDrawer = ({
  analyticsEvent,
  ...answer
}: AnswerDrawerProps & { analyticsEvent?: string | null }) => {
  const dispatch = useDispatch();
  // Tracks from an effect rather than during render, so re-renders don't repeat the event. It is
  // sent on mount and again if its name changes; a null or empty name sends nothing.
  useEffect(() => {
    if (analyticsEvent) void dispatch(trackEvent(analyticsEvent));
  }, [dispatch, analyticsEvent]);
  return <FAQDrawer {...answer} />;
};
