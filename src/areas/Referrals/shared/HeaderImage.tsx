import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SduiImage, type ServerImage, useSduiImageAssetUri } from '../../../design/server/SduiImage';
import { useNavigationFocus } from '../../../navigation/hooks';
import { Film } from '../../../platform/Film';
import type { FilmPlayer, FilmStatus } from '../../../platform/Film.types';
import { useReducedMotion } from '../../../platform/reducedMotion';

type HeaderImageProps = { icon?: ServerImage | null; video?: ServerImage | null };

const ignore = () => {};

/** Short video that plays once while its page is in front. Shows an image if the video is missing or fails. */
export const HeaderImage = ({ icon, video }: HeaderImageProps) => {
  const url = useSduiImageAssetUri(video);
  const isFocused = useNavigationFocus();
  const isStill = useReducedMotion();
  const [isPlayable, setIsPlayable] = useState(Boolean(url));
  const [hasEnded, setHasEnded] = useState(false);
  const film = useRef<FilmPlayer>(null);
  const isRunning = isFocused && !hasEnded;
  useEffect(() => {
    (isRunning ? film.current?.play() : film.current?.pause())?.catch(ignore);
  }, [isRunning]);
  const handleStatus = (status: FilmStatus) => {
    if (!status.isLoaded) setIsPlayable((was) => was && !status.error);
    else if (status.didJustFinish) setHasEnded(true);
  };
  if (!url || !isPlayable || isStill) {
    return <SduiImage imageAsset={icon} width={150} height={117.5} resizeMode="contain" style={styles.icon} />;
  }
  return (
    <View style={styles.film}>
      <Film ref={film} url={url} isMuted onStatus={handleStatus} />
    </View>
  );
};

const styles = StyleSheet.create({
  icon: { width: 150, height: 117.5 },
  film: { width: 177, height: 140, overflow: 'hidden' },
});
