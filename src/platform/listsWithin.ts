import type { FlatListInstance } from 'react-native';

/** For a list that holds further ones: tells them rightly where they lie in it. Phones do. */
export const placeListsWithin: (list: FlatListInstance | null) => void = () => {};
