import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { FullScreenError } from '../../../design/widgets/error-pages/FullScreenError';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useStrategyScreenQuery } from '../../../graphql/generated/operations';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { ServerSection } from '../../../sdui/sections/ServerSection';
import { strategySections } from '../sections/registry';
import { StrategyScreenContext } from '../shared/StrategyScreenContext';
import { ScrubbingLock } from './ScrubbingLock';

/** As high as the chart and the facts that come. */
const StrategyLoading = () => (
  <VelorPadded horizontalOnly useFlex={false}>
    <LoaderBox animated style={styles.chart} />
    <Spacer.V spacing={6} />
    <LoaderBox animated style={styles.facts} />
  </VelorPadded>
);

/** A strategy, and what the investor has in it. */
export const Strategy = ({ navigation }: ScreenProps<'Strategy'>) => {
  const generalAccountId = useSelector(generalAccountIdSelector);
  const strategyKey = navigation.getParam('strategyKey') ?? '';
  const accountId = navigation.getParam('accountId') || generalAccountId || '';
  const { data, error, refetch } = useStrategyScreenQuery({
    variables: { strategyKey, accountId: accountId || null },
    fetchPolicy: 'cache-and-network',
  });
  const screen = data?.uiStrategyScreen;
  const displayName = screen?.header?.strategyDisplayName ?? undefined;
  const context = useMemo(() => ({ strategyKey, accountId, displayName }), [strategyKey, accountId, displayName]);
  const sections =
    screen?.sectionGroups?.flatMap(({ sectionGroupId, sections: own }) =>
      (own ?? []).map((section) => ({ section, shared: { sectionGroupId: sectionGroupId ?? '', isLast: false } })),
    ) ?? [];
  if (error && !screen) return <FullScreenError error={error} refetch={refetch} />;
  return (
    <PageContainer name="Strategy">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle={displayName} />
        <StrategyScreenContext value={context}>
          <ScrubbingLock>
            <Spacer.V spacing={4} />
            {!screen && <StrategyLoading />}
            {sections.map(({ section, shared }) => (
              <ServerSection key={section.sectionId} section={section} registry={strategySections} shared={shared} />
            ))}
            <Spacer.V spacing={10} />
          </ScrubbingLock>
        </StrategyScreenContext>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ chart: { height: 316 }, facts: { height: 120 } });
