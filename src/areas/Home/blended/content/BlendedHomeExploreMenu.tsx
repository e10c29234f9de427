import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { List } from '../../../../design/widgets/list/List';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { useBlendedHomeUiSectionsQuery } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { Defined } from '../../../../utils/filters';
import { NewStrategyAccentBadge } from './NewStrategyAccentBadge';

const PlaceholderBars = () => (
  <List useDivider={false}>
    {[0, 1, 2].map((place) => (
      <LoaderBox key={place} animated style={styles.bar} />
    ))}
  </List>
);

/** Asset classes to explore, one per line. */
export const BlendedHomeExploreMenu = memo(() => {
  const { data, loading } = useBlendedHomeUiSectionsQuery();
  const handleUiAction = useHandleUiAction();
  const menu = data?.uiHomeScreen?.nativeBlendedHome?.ui?.exploreStrategies?.data?.v1;
  if (!menu) return null;
  return (
    <>
      <VelorText.SubtitleOne role="heading">{menu.title}</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      {loading ? (
        <PlaceholderBars />
      ) : (
        menu.assetClasses?.filter(Defined).map(({ title, action, newBadge }) => (
          <PressableOpacityV2 key={title} onPress={() => handleUiAction(action)} style={styles.entry}>
            <VelorText.Heading3 role="none" style={styles.title}>
              {title}
            </VelorText.Heading3>
            {newBadge?.enabled && <NewStrategyAccentBadge />}
          </PressableOpacityV2>
        ))
      )}
    </>
  );
});

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  title: { fontSize: 40, lineHeight: 48, flexShrink: 1 },
  bar: { width: 200, height: 40, marginVertical: 8 },
});
