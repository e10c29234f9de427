import { VELOR_MENU } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../design/foundations/layout/SectionSeparator';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { BlendedHomeAccountViewAssetsList } from '../account/assets/BlendedHomeAccountViewAssetsList';
import { useAccountView } from '../account/useAccountView';
import type { SectionProps } from './types';
import { UiHomeScreenAssetClasses } from './UiHomeScreenAssetClasses';

type AssetClassesProps = SectionProps<'UiHomeScreenAssetClasses'> & {
  sectionContainerProps: SectionContainerProps;
  accountId: string;
};

/** The asset classes, or the strategies for investors who choose from the menu of offerings. */
export const AssetClassesOrStrategies = ({ section, sectionContainerProps, accountId }: AssetClassesProps) => {
  const hasMenu = useFeatureFlag(VELOR_MENU, false);
  const { core, performance } = useAccountView(hasMenu ? accountId : '');
  if (core?.account) {
    return (
      <VelorPadded horizontalOnly useFlex={false}>
        <VelorText.SubtitleOne role="heading">All Strategies</VelorText.SubtitleOne>
        <BlendedHomeAccountViewAssetsList
          coreQuery={core}
          performanceQuery={performance}
          disableFirstDivider
          alwaysShowStrategyColors
        />
      </VelorPadded>
    );
  }
  return (
    <SectionSeparatorContainer {...sectionContainerProps}>
      <UiHomeScreenAssetClasses section={section} />
    </SectionSeparatorContainer>
  );
};
