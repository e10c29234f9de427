import { FlatList } from 'react-native';

/** A long list inside another one, which scrolls it: only the rows near the screen are drawn. */
export const NestedList = FlatList;
