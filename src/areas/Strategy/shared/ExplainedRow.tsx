/*
 * Wraps its children in a pressable row and keeps the open state of the drawer that explains them.
 * A press is tracked first, then either runs the caller's onPress or toggles the drawer.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import type { UiStrategySectionDetailMoreInfoFieldsFragment } from '../../../graphql/generated/operations';
import { DetailDrawer } from './DetailDrawer';

type ExplainedRowProps = PropsWithChildren<{
  /** Name of the key fact. */
  name?: string | null;
  moreInfo?: UiStrategySectionDetailMoreInfoFieldsFragment | null;
  /** Runs on press instead of opening the explanation. */
  onPress?: () => void;
  /**
   * Names of the analytics events for a press on the row and on the disclosure link.
   */
  events: { pressed: string; disclosed: string };
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** Row with a key fact. A press opens its explanation, if it has one. */
export const ExplainedRow = ({ name, moreInfo, onPress, events, children, ...row }: ExplainedRowProps) => {
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const press = () => {
    void trackEvent(events.pressed, { detailName: name });
    // With both onPress and moreInfo given, onPress wins and the drawer stays closed. The same
    // toggle serves as onDismiss, so it also closes the drawer.
    (onPress ?? toggle)();
  };
  // Either one is enough; with neither, the row is inactive and gets no press handler.
  const opens = Boolean(moreInfo ?? onPress);
  return (
    <>
      <PressableOpacityV2 {...row} active={opens} onPress={opens ? press : undefined}>
        {children}
      </PressableOpacityV2>
      {moreInfo && (
        <DetailDrawer
          show={isOpen}
          onDismiss={toggle}
          name={name}
          moreInfo={moreInfo}
          onDisclose={() => void trackEvent(events.disclosed)}
        />
      )}
    </>
  );
};
