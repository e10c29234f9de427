import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SduiImage, type ServerImage, useSduiImageAssetUri } from '../../../design/server/SduiImage';
import { useNavigationFocus } from '../../../navigation/hooks';
import { Film } from '../../../platform/Film';
import type { FilmPlayer, FilmStatus } from '../../../platform/Film.types';
import { useReducedMotion } from '../../../platform/reducedMotion';

type HeaderImageProps = { icon?: ServerImage | null; video?: ServerImage | null };

const ignore = () => {};

/** Short video that plays once while its page is in front. Shows an image until it plays, and if it can’t. */
export const HeaderImage = ({ icon, video }: HeaderImageProps) => {
  const url = useSduiImageAssetUri(video);
  const isFocused = useNavigationFocus();
  const hasReducedMotion = useReducedMotion();
  const [isPlayable, setIsPlayable] = useState(Boolean(url));
  const [hasStarted, setHasStarted] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  const film = useRef<FilmPlayer>(null);
  const isRunning = isFocused && !hasEnded;
  useEffect(() => {
    (isRunning ? film.current?.play() : film.current?.pause())?.catch(ignore);
  }, [isRunning]);
  const handleStatus = (status: FilmStatus) => {
    if (!status.isLoaded) setIsPlayable((was) => was && !status.error);
    else if (status.isPlaying) setHasStarted(true);
    if (status.isLoaded && status.didJustFinish) setHasEnded(true);
  };
  const picture = <SduiImage imageAsset={icon} width={150} height={117.5} resizeMode="contain" style={styles.icon} />;
  if (!url) return picture;
  const hasFilm = isPlayable && !hasReducedMotion;
  return (
    <View style={styles.frame}>
      {!(hasFilm && hasStarted) && picture}
      {hasFilm && (
        <View style={[StyleSheet.absoluteFill, !hasStarted && styles.hidden]}>
          <Film ref={film} url={url} isMuted onStatus={handleStatus} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { width: 177, height: 140, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  icon: { width: 150, height: 117.5 },
  hidden: { opacity: 0 },
});
