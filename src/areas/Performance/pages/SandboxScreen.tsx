import { StyleSheet, View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { DailyBenchmarkComparison } from '../shared/benchmarks/DailyBenchmarkComparison';

/** Page to try out a single section. */
export const SandboxScreen = () => (
  <PageContainer name="Sandbox">
    <View style={[styles.page, { backgroundColor: useColor('surface.background') }]}>
      <View style={styles.content}>
        <DailyBenchmarkComparison />
      </View>
    </View>
  </PageContainer>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, justifyContent: 'center', margin: 20 },
});
