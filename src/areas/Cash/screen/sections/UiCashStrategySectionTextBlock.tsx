/*
 * Shows a title row with a paragraph of secondary text below it.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiCashStrategySectionTextBlockFieldsFragment } from '../../../../graphql/generated/operations';
import SectionTitleRow from '../../../Strategy/shared/SectionTitleRow';

/**
 * The title row stands outside the padded box, so the padding set here applies to the body alone.
 * Neither text is checked, so the spacer remains when the body is missing.
 */
export const UiCashStrategySectionTextBlock = ({
  section: { title, body },
}: {
  section: UiCashStrategySectionTextBlockFieldsFragment;
}) => (
  <>
    <SectionTitleRow title={title} />
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
    </VelorPadded>
  </>
);
