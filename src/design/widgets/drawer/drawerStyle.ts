import { StyleSheet } from 'react-native';

import { useBottomSpace } from '../../foundations/layout/useBottomSpace';

/** For the sheet and for content that touches its upper edge. */
export const sheetCorners = { borderTopLeftRadius: 16, borderTopRightRadius: 16 };

const styles = StyleSheet.create({
  sheet: { width: '100%', ...sheetCorners },
  pinned: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});

export const baseDrawerStyle = StyleSheet.flatten([styles.sheet, { display: 'flex' as const }]);

/** Padding of a sheet's content. */
export const useDrawerInsets = () => ({ paddingTop: 32, paddingBottom: useBottomSpace(16) });

/** Style of a sheet at the bottom edge, with its padding. */
export const useVelorDrawerStyle = () => ({ ...pinnedDrawerStyle, ...useDrawerInsets() });

export const pinnedDrawerStyle = StyleSheet.flatten([styles.sheet, styles.pinned]);
