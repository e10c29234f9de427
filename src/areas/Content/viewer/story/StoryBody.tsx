/*
 * Shows a story in a web page and rules on each address that the page wants to load. `handleShown`
 * tracks the first and the current page; `mayLoad` hands both to `decideStoryLink` and carries out
 * its decision. Sound is controlled by messages to a script in the page. They are sent again after
 * each load, because the script starts unmuted in a new document.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { throwErrorSafe } from '../../../../core/reporting/errors';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { useOpenLink } from '../../../../navigation/openLink';
import { WebPage } from '../../../../platform/WebPage';
import type { WebPageHandle } from '../../../../platform/WebPage.types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { decideStoryLink } from './storyLinks';

/** Mutes and unmutes all media of a page on messages from the app, including media that starts later. */
const SOUND_SCRIPT = `(() => {
  let isMuted = false;
  const apply = () => document.querySelectorAll('video, audio').forEach((media) => { media.muted = isMuted; });
  const onMessage = ({ data }) => {
    if (data !== 'mute' && data !== 'unmute') return;
    isMuted = data === 'mute';
    apply();
  };
  window.addEventListener('message', onMessage);
  document.addEventListener('message', onMessage);
  document.addEventListener('play', () => { if (isMuted) apply(); }, true);
})(); true;`;

/** Sends the mute state when it changes and after each page load. */
const useWebViewMuteBehavior = (isMuted: boolean, page: { url: string } | undefined) => {
  const ref = useRef<WebPageHandle>(null);
  // Nothing is sent while `page` is undefined. A change during a load isn't lost: the state of
  // that moment goes out when the load ends.
  useEffect(() => {
    if (page) ref.current?.postMessage(isMuted ? 'mute' : 'unmute');
  }, [isMuted, page]);
  return { ref, script: SOUND_SCRIPT };
};

/** Story made of web pages, whose links can run app actions. */
export const StoryBody = ({ storyUrl, muteAudio = false }: { storyUrl: string; muteAudio?: boolean }) => {
  const handleUiAction = useHandleUiAction();
  const openLink = useOpenLink();
  /** New object for each load, even of the same address. */
  const [page, setPage] = useState<{ url: string }>();
  // Refs and not state, so that `mayLoad` reads the latest pages when a link is followed, without
  // being created anew for each load.
  const shown = useRef<string>(undefined);
  const first = useRef<string>(undefined);
  const sound = useWebViewMuteBehavior(muteAudio, page);

  // Undefined means that a load has started. `??=` sets the first page once: after `/one` and
  // `/one/2`, `first` is still `/one` while `shown` is `/one/2`.
  const handleShown = useCallback((url?: string) => {
    shown.current = url;
    first.current ??= url;
    setPage(url === undefined ? undefined : { url });
  }, []);

  // True only for "load"; in the other cases the web page stays where it is. An ignored address
  // has no further effect.
  const mayLoad = useCallback(
    (url: string, { isTopFrame }: { isTopFrame: boolean }) => {
      const source = { requested: storyUrl, first: first.current, shown: shown.current, isTopFrame };
      const decision = decideStoryLink(url, source);
      if (decision.kind === 'run') void handleUiAction(decision.action);
      // The decision goes along because it tells whether the link is foreign.
      if (decision.kind === 'open outside') void openLink(url, decision);
      if (decision.kind === 'refuse') decision.reasons.forEach(throwErrorSafe);
      return decision.kind === 'load';
    },
    [handleUiAction, openLink, storyUrl],
  );
  // Some platforms don't call `mayLoad` for the first page.
  const isPage = decideStoryLink(storyUrl, { requested: storyUrl, isTopFrame: true }).kind === 'load';
  // An address that isn't a page still gets its decision carried out. This happens in an effect,
  // since a render must not open links or report errors.
  useEffect(() => {
    if (!isPage) mayLoad(storyUrl, { isTopFrame: true });
  }, [isPage, storyUrl, mayLoad]);
  if (!isPage) return null;
  return (
    <>
      {!page && (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <Spinner color="white" />
        </View>
      )}
      <WebPage {...sound} isPicture title="Story" uri={storyUrl} mayLoad={mayLoad} onShown={handleShown} />
    </>
  );
};

const styles = StyleSheet.create({ loading: { justifyContent: 'center' } });
