import { StyleSheet, View } from 'react-native';

import { List } from '../../../../design/widgets/list/List';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';

/** The height of the row, the diameter of its icon, and width and height of its four texts. */
interface RowShape {
  height: number;
  icon: number;
  texts: [name: [number, number], subtitle: [number, number], value: [number, number], change: [number, number]];
}

const Text = ({ size: [width, height] }: { size: [number, number] }) => (
  <LoaderBox animated style={{ width, height }} />
);

const RowSkeleton = ({ height, icon, texts: [name, subtitle, value, change] }: RowShape) => (
  <View style={[styles.row, { height }]}>
    <LoaderBox animated style={{ width: icon, height: icon, borderRadius: icon / 2 }} />
    <View style={styles.texts}>
      <Text size={name} />
      <Text size={subtitle} />
    </View>
    <View style={styles.values}>
      <Text size={value} />
      <Text size={change} />
    </View>
  </View>
);

const strategyRow: RowShape = {
  height: 72,
  icon: 40,
  texts: [
    [112, 18],
    [144, 12],
    [72, 18],
    [44, 12],
  ],
};
const fakeAsset: RowShape = {
  height: 60,
  icon: 32,
  texts: [
    [147, 22],
    [112, 17],
    [61, 22],
    [46, 17],
  ],
};

const rows = (count: number, shape: RowShape) =>
  Array.from({ length: count }, (_, index) => <RowSkeleton key={index} {...shape} />);

const AssetGroupSkeleton = ({ strategies }: { strategies: number }) => (
  <>
    <LoaderBox style={styles.heading} />
    {rows(strategies, strategyRow)}
  </>
);

/** Placeholder for the strategies of an account, given their number in each group. */
export const AssetsListSkeleton = ({ strategiesPerGroup }: { strategiesPerGroup: number[] }) =>
  strategiesPerGroup.map((strategies, index) => <AssetGroupSkeleton key={index} strategies={strategies} />);

/** Placeholder for everything below the total of an account. */
export const AssetsLoadingComponent = () => <List>{rows(5, fakeAsset)}</List>;

const styles = StyleSheet.create({
  heading: { width: 64, height: 12, marginTop: 18, marginBottom: 3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  values: { alignItems: 'flex-end', gap: 4 },
});
