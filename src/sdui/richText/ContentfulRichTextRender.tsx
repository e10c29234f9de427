import { View } from 'react-native';

import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { contentfulToViews, type RichTextOverrides } from './contentfulToViews';
import { drawNode } from './drawDocument';
import type { RichText } from './types';

export type RichTextProps = {
  richText: RichText;
  /** How wide pictures may be, where the caller knows it before this is laid out. */
  layoutWidth?: number;
  overrides?: RichTextOverrides;
};

/** Draws a text of the content service in the app's own text styles. */
export const ContentfulRichTextRender = ({ richText, layoutWidth, overrides }: RichTextProps) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  const rules = contentfulToViews(richText.links, layoutWidth || width, overrides);
  return <View onLayout={onLayout}>{drawNode(richText.json, rules)}</View>;
};
