import { FlatList } from 'react-native';

/** A long list inside another scrolling list: only renders rows near the screen. */
export const NestedList = FlatList;
