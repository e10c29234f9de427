/*
 * Loads the lessons for a strategy and a tab, and draws them under a title with an optional link.
 * A spinner stands in during the first load, and the section disappears if no lessons come back.
 * The last card of the carousel runs the same action that the link is given.
 */
import {
  type SectionContainerProps,
  SectionSeparatorContainer,
} from '../../../../design/foundations/layout/SectionSeparator';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import {
  type UiStrategySectionLearnFieldsFragment,
  useEducationCollectionQuery,
} from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { SectionLink } from '../../shared/SectionLink';
import SectionTitleRow from '../../shared/SectionTitleRow';
import { useStrategyScreenContext } from '../../shared/StrategyScreenContext';
import { EducationCardSwiper } from './EducationCardSwiper';

/** Placeholder height: keeps the sections below in place when the lessons load. */
const PLACEHOLDER_HEIGHT = 268;

type Props = {
  section: UiStrategySectionLearnFieldsFragment;
  sectionContainerProps: SectionContainerProps;
  /**
   * Sent to the service as uiLocationId, which is how two tabs of one strategy get different
   * lessons.
   */
  sectionGroupId: string;
};

/** Lessons about a strategy. Each tab has its own. */
export const UiStrategySectionLearn = ({
  section: { title, viewAllCta },
  sectionContainerProps,
  sectionGroupId,
}: Props) => {
  const { strategyKey } = useStrategyScreenContext();
  const handle = useHandleUiAction();
  const { data, loading } = useEducationCollectionQuery({
    variables: { strategyKey, uiLocationId: sectionGroupId },
  });
  // A reload with lessons already present keeps them on screen; the spinner is for the case
  // without data.
  if (loading && !data) return <Spinner height={PLACEHOLDER_HEIGHT} />;
  // The empty object covers a missing response as well as a null collection. A failed request
  // without data therefore ends in the return below and hides the section, title included.
  const { content, meta } = data?.educationCollection ?? {};
  if (!content?.length) return null;
  return (
    <SectionSeparatorContainer {...sectionContainerProps}>
      <SectionTitleRow title={title} cta={viewAllCta?.show ? <SectionLink {...viewAllCta} /> : undefined} />
      <Spacer.V spacing={4} />
      <EducationCardSwiper
        content={content}
        meta={meta}
        terminalCardOnPress={() => void handle(viewAllCta?.uiAction)}
      />
    </SectionSeparatorContainer>
  );
};
