import { type DimensionValue, View } from 'react-native';
import { SvgXml, type UriProps } from 'react-native-svg';

import { noteBadDrawing, useDrawing } from './useDrawing';

/** An SVG from the web. Keeps its space while loading and after a failure. */
export const RemoteSvg = ({ uri, ...props }: UriProps) => {
  const xml = useDrawing(uri);
  const { width = 24, height = 24 } = props;
  if (!xml) return <View style={{ width: width as DimensionValue, height: height as DimensionValue }} />;
  return <SvgXml onError={noteBadDrawing} {...props} xml={xml} />;
};
