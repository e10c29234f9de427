import { useMemo } from 'react';

import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { FullScreenError } from '../../../design/widgets/error-pages/FullScreenError';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useStrategyScreenQuery } from '../../../graphql/generated/operations';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { ServerSection } from '../../../sdui/sections/ServerSection';
import { strategySections } from '../sections/registry';
import { StrategyScreenContext } from '../shared/StrategyScreenContext';
import { ScrubbingLock } from './ScrubbingLock';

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
  const sections = screen?.sectionGroups?.flatMap((group) => group.sections ?? []) ?? [];
  if (error && !screen) return <FullScreenError error={error} refetch={refetch} />;
  return (
    <PageContainer name="Strategy">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle={displayName} />
        <StrategyScreenContext value={context}>
          <ScrubbingLock>
            <Spacer.V spacing={4} />
            {sections.map((section) => (
              <ServerSection key={section.sectionId} section={section} registry={strategySections} />
            ))}
            <Spacer.V spacing={10} />
          </ScrubbingLock>
        </StrategyScreenContext>
      </Templates.Basic>
    </PageContainer>
  );
};
