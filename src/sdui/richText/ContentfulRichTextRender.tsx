import { View } from 'react-native';

import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { contentfulToViews, type RichTextOverrides } from './contentfulToViews';
import { drawNode } from './drawDocument';
import type { RichText } from './types';

export type RichTextProps = {
  richText: RichText;
  /** Maximum width of images, if the caller knows it before layout. */
  layoutWidth?: number;
  overrides?: RichTextOverrides;
};

/** Rich text from the CMS in the app's text styles. */
export const ContentfulRichTextRender = ({ richText, layoutWidth, overrides }: RichTextProps) => {
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  const rules = contentfulToViews(richText.links, layoutWidth || width, overrides);
  return <View onLayout={onLayout}>{drawNode(richText.json, rules)}</View>;
};
