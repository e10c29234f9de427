import { useEffect, useState } from 'react';

import { VelorProgress } from '../../../../design/widgets/loading/VelorProgress';

const BUSY_AFTER = 1000;

/** How much of a video has been seen. A short wait does not show. */
export const SyncedProgressBar = ({ percent, indeterminate }: { percent: number; indeterminate: boolean }) => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!indeterminate) return undefined;
    const timer = setTimeout(() => setIsLong(true), BUSY_AFTER);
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
