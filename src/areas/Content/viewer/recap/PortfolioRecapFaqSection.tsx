/*
 * Connects the FAQ section of the recap to the footer component from the strategy area: it hands
 * on `section.footer` unchanged and adds padding around it.
 */
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiContentPortfolioRecapSectionFaqFieldsFragment } from '../../../../graphql/generated/operations';
import { UiStrategyFaqQuestionFooterComponent } from '../../../Strategy/shared/UiStrategyFaqQuestionFooterComponent';

type Section = UiContentPortfolioRecapSectionFaqFieldsFragment;

export const PortfolioRecapFaqSection = ({ section }: { section: Section }) => (
  <VelorPadded useFlex={false}>
    <UiStrategyFaqQuestionFooterComponent footer={section.footer} />
  </VelorPadded>
);
