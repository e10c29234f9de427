import { createContext, type PropsWithChildren, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFocusBehindOverlay } from '../../../platform/focusBehindOverlay';
import { useInert } from '../../../platform/inert';
import { OpensAutomatically, useEnterSheets } from './presentSheets';
import { useTopLayer } from './TopLayer';

/** Current cover over the whole app. Modals appear above the app, so each renders the cover itself. */
export const AppCover = createContext<ReactNode>(null);

type ModalContentProps = PropsWithChildren<{ isLeaving?: boolean; onAccessibilityEscape?: () => void }>;

/** Fills a modal. */
export const ModalContent = ({ isLeaving = false, onAccessibilityEscape, children }: ModalContentProps) => {
  const cover = useContext(AppCover);
  const topLayer = useTopLayer();
  const takesFocus = useContext(OpensAutomatically);
  useEnterSheets();
  useFocusBehindOverlay(isLeaving);
  return (
    <>
      <View
        {...useInert(isLeaving || Boolean(cover) || Boolean(topLayer))}
        tabIndex={takesFocus ? -1 : undefined}
        style={[styles.fill, takesFocus && styles.unmarked]}
        onAccessibilityEscape={onAccessibilityEscape}
      >
        {children}
      </View>
      {topLayer}
      {cover}
    </>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, unmarked: { outlineWidth: 0 } });
