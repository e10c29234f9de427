import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import SectionTitleRow from '../../../Strategy/shared/SectionTitleRow';
import { HoldingNewsSwiper } from './HoldingNewsSwiper';

type Props = { holdingInfoId: string; sectionContainerProps: SectionContainerProps };

/** News about a holding. */
export const UiHoldingScreenNews = ({ holdingInfoId, sectionContainerProps }: Props) => (
  <SectionSeparatorContainer {...sectionContainerProps}>
    <SectionTitleRow title="News" />
    <Spacer.V spacing={4} />
    <HoldingNewsSwiper holdingInfoId={holdingInfoId} />
  </SectionSeparatorContainer>
);
