/*
 * Draws the bar above both activity lists, with a back button, a centred title and an optional
 * element on the right.
 */
import type { ReactNode } from 'react';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { useColor } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { TemplateElements } from '../../../design/widgets/page/templates';
import { useGoBack } from '../../../navigation/hooks';

/**
 * `right` may be false as well as absent, since React renders neither. The caller relies on this
 * when it passes `isAll && <FilterButton />`.
 */
export const ActivityListHeader = ({ title, right }: { title: string; right?: ReactNode }) => {
  const goBack = useGoBack();
  // Only the bottom edge has a width, so this colour shows as a single line under the bar.
  const borderColor = useColor('surface.divider');
  return (
    <TemplateElements.Header appBarType="none" style={{ borderBottomWidth: 1, borderColor }}>
      <AppBar.CenteredTitleRow
        title={title}
        left={
          <PressableOpacityV2 aria-label="Back" onPress={goBack} hitSlop={20} style={{ alignSelf: 'center' }}>
            <VelorIcon.ChevronLeft width={20} height={20} colorSetting="icon.primary" />
          </PressableOpacityV2>
        }
        right={right}
      />
    </TemplateElements.Header>
  );
};
