/*
 * Shows a rich text in a drawer with a close button, or an error message if there is no document.
 * The drawer's content is measured, and its width goes to the renderer as the limit for images.
 */
import { View } from 'react-native';

import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorText } from '../../design/foundations/text/Text';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import type { DrawerControls } from '../globalDrawer/registry';
import { ContentfulRichTextRender } from './ContentfulRichTextRender';
import type { RichText } from './types';

/**
 * `richText` may be null or lack `json`; both lead to the error message, and the close button
 * stays.
 */
type RichTextDrawerProps = DrawerControls & { richText?: RichText | null };

export const RichTextDrawer = ({ show, onDismiss, richText }: RichTextDrawerProps) => {
  // While this width is 0, `ContentfulRichTextRender` falls back to the width it measures itself.
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  return (
    <Drawer show={show} onDismiss={onDismiss} label="More information">
      <View onLayout={onLayout}>
        {richText?.json ? (
          <ContentfulRichTextRender richText={richText} layoutWidth={width} />
        ) : (
          <VelorText.BodyOne color="text.secondary">Error fetching content.</VelorText.BodyOne>
        )}
        <Spacer.V spacing={8} />
        <VDLButton variant="primary" text="Close" onPress={onDismiss} />
      </View>
    </Drawer>
  );
};
