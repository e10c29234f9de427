import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Padding below the last element of a page or sheet, including the safe area. iPhones leave enough space around their
 * home indicator, while Android's buttons fill theirs.
 */
export const useBottomSpace = (space: number) => {
  const { bottom } = useSafeAreaInsets();
  return Platform.OS === 'android' ? bottom + space : Math.max(bottom, space);
};
