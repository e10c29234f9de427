import { StyleSheet, View } from 'react-native';

import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';

const StrategyRowSkeleton = () => (
  <View style={styles.row}>
    <LoaderBox animated style={styles.icon} />
    <View style={styles.texts}>
      <LoaderBox animated style={styles.name} />
      <LoaderBox animated style={styles.subtitle} />
    </View>
    <View style={styles.values}>
      <LoaderBox animated style={styles.value} />
      <LoaderBox animated style={styles.change} />
    </View>
  </View>
);

const AssetGroupSkeleton = ({ strategies }: { strategies: number }) => (
  <>
    <LoaderBox style={styles.heading} />
    {Array.from({ length: strategies }, (_, place) => (
      <StrategyRowSkeleton key={place} />
    ))}
  </>
);

/** Stands in for the strategies of an account. */
export const AssetsListSkeleton = () => (
  <>
    <AssetGroupSkeleton strategies={1} />
    <AssetGroupSkeleton strategies={3} />
  </>
);

const styles = StyleSheet.create({
  heading: { width: 64, height: 12, marginTop: 16 },
  row: { height: 72, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 6 },
  name: { width: 112, height: 18 },
  subtitle: { width: 144, height: 12 },
  values: { alignItems: 'flex-end', gap: 6 },
  value: { width: 72, height: 18 },
  change: { width: 44, height: 12 },
});
