import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';

import { VelorProgress } from '../../../../design/widgets/loading/VelorProgress';
import { useStream } from '../../shared/streams/useStream';

const SPINNER_DELAY = 1000;

type SyncedProgressBarProps = { percentWatched$: Observable<number>; indeterminate: boolean };

/** Progress of a video. Shows that it is loading only after a while. */
export const SyncedProgressBar = ({ percentWatched$, indeterminate }: SyncedProgressBarProps) => {
  const percent = useStream(percentWatched$, 0, 'progress');
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!indeterminate) return undefined;
    const timer = setTimeout(() => setIsLong(true), SPINNER_DELAY);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [indeterminate]);
  return (
    <VelorProgress.Bar
      percent={percent}
      indeterminate={indeterminate && isLong}
      progressColorSetting="MagicMoment.scene.videoProgress.active"
      unfilledColorSetting="MagicMoment.scene.videoProgress.inactive"
    />
  );
};
