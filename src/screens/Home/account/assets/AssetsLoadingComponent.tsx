import { StyleSheet, View } from 'react-native';

import { List } from '../../../../design/widgets/list/List';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';

const SingleFakeAsset = () => (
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

/** Stands in for what an account is invested in while nothing of it is known. */
export const AssetsLoadingComponent = () => (
  <List>
    {Array.from({ length: 5 }, (_, place) => (
      <SingleFakeAsset key={place} />
    ))}
  </List>
);

const styles = StyleSheet.create({
  row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32, borderRadius: 16 },
  texts: { flex: 1, gap: 4 },
  name: { width: 147, height: 22 },
  subtitle: { width: 112, height: 17 },
  values: { alignItems: 'flex-end', gap: 4 },
  value: { width: 61, height: 22 },
  change: { width: 46, height: 17 },
});
