/*
 * Shows an information icon that opens a drawer with a rich text. Pressing the icon sends the
 * event and flips the toggle state; dismissing the drawer or pressing its button flips it back.
 * The drawer's content is measured so that images in the text can be limited to its width.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { useTrackEvent } from '../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../core/hooks/useOnLayoutMeasurements';
import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { Button } from '../../design/widgets/buttons/Button';
import { LazyDrawer } from '../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../design/widgets/drawer/useToggle';
import { RichTextRenderer } from './RichTextRenderer';

interface RichTextInfoProps {
  /**
   * Taken from the renderer's props, so the fragment type is stated in one place. With null or
   * undefined the drawer still opens, but without a text.
   */
  richText?: ComponentProps<typeof RichTextRenderer>['richText'] | null;
  /** Accessible name: what the text is about. */
  label: string;
  /** Event sent on opening. */
  eventName: string;
  /** Size of the icon. */
  size: number;
  hitSlop: number;
}

/** An "i" icon that opens a rich text from the service. */
export const RichTextInfo = ({ richText, label, eventName, size, hitSlop }: RichTextInfoProps) => {
  const track = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const [{ width }, onLayout] = useOnLayoutMeasurements({ onlyFirst: true });
  // Separate from `toggle`, which also closes the drawer, so that closing sends no event. The
  // drawer doesn't wait for the tracking call.
  const open = () => {
    void track(eventName);
    toggle();
  };
  return (
    <>
      <VelorIcon.InformationCircle
        width={size}
        height={size}
        hitSlop={hitSlop}
        onPress={open}
        accessibilityLabel={label}
      />
      <LazyDrawer show={isOpen} onDismiss={toggle} label={label}>
        <View onLayout={onLayout}>
          {richText && <RichTextRenderer richText={richText} layoutWidth={width} />}
          <Spacer.V spacing={8} />
          <Button variant="secondary" onPress={toggle}>
            Close
          </Button>
          <Spacer.V spacing={4} />
        </View>
      </LazyDrawer>
    </>
  );
};
