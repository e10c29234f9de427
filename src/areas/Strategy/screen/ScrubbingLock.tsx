import { type PropsWithChildren, useState } from 'react';
import { ScrollView } from 'react-native';

import { ChartScrubbingContext } from '../../Performance/shared/performance/ChartScrubbingContext';

/** Scrolls what it holds, but stands still while a finger follows a chart in it. */
export const ScrubbingLock = ({ children }: PropsWithChildren) => {
  const [isScrubbing, setScrubbing] = useState(false);
  return (
    <ChartScrubbingContext value={setScrubbing}>
      <ScrollView scrollEnabled={!isScrubbing}>{children}</ScrollView>
    </ChartScrubbingContext>
  );
};
