import { useCallback, useState } from 'react';
import { type DimensionValue, View } from 'react-native';
import { SvgUri, type UriProps } from 'react-native-svg';

import { generalLogger } from '../../core/reporting/loggers';

const leaveNote = (error: Error) => generalLogger.warn('A drawing could not be loaded', error);

/** A vector drawing from the web. Its place is kept until it comes, and stays empty if it can't be loaded. */
export const RemoteSvg = (props: UriProps) => {
  const [isThere, setIsThere] = useState(false);
  const { width = 24, height = 24 } = props;
  const arrive = useCallback(() => setIsThere(true), []);
  return (
    <>
      {!isThere && <View style={{ width: width as DimensionValue, height: height as DimensionValue }} />}
      <SvgUri onError={leaveNote} onLoad={arrive} {...props} />
    </>
  );
};
