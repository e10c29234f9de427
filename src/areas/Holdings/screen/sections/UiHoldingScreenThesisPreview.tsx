import { useEffect } from 'react';

import { contentUrl } from '../../../../core/config/config';
import { generalLogger } from '../../../../core/reporting/loggers';
import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../../design/foundations/layout/SectionSeparator';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { useInvestmentThesisQuery } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { itemIsArticle } from '../../../Content/shared/guards';
import { useHoldingScreenContext } from '../HoldingScreenContext';
import { ThesisCard } from './ThesisCard';

const HEIGHT = 114;

const placeholder = (mode: 'light' | 'dark') =>
  `${contentUrl}/fit-in/1024x/library/images/hero-placeholder-${mode}.png`;

/** Card about the reasons for holding a private company. */
export const UiHoldingScreenThesisPreview = ({
  sectionContainerProps,
}: {
  sectionContainerProps: SectionContainerProps;
}) => {
  const { holdingInfoId } = useHoldingScreenContext();
  const { mode } = useTheme();
  const handleUiAction = useHandleUiAction();
  const { data, loading, error } = useInvestmentThesisQuery({ variables: { holdingInfoId } });
  const hasFailed = !loading && !data;
  useEffect(() => {
    if (hasFailed) generalLogger.error('InvestmentThesis unable to fetch content', error, holdingInfoId);
  }, [hasFailed, error, holdingInfoId]);

  if (loading && !data) return <Spinner height={HEIGHT} />;
  const content = data?.investmentThesis?.content;
  const preview = content && itemIsArticle(content) ? content.post?.preview : undefined;
  if (!preview) return null;
  const { title, subtitle, hero, action } = preview;
  return (
    <SectionSeparatorContainer {...sectionContainerProps}>
      <VelorPadded horizontalOnly useFlex={false}>
        <ThesisCard
          imageAsset={{
            assetUri: {
              __typename: 'ImageAssetUriDefault',
              default: hero || placeholder(mode === 'dark' ? 'dark' : 'light'),
            },
          }}
          title={title}
          subtitle={subtitle}
          height={HEIGHT}
          onPress={() => void handleUiAction(action)}
        />
      </VelorPadded>
    </SectionSeparatorContainer>
  );
};
