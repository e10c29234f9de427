/*
 * Stacks the parts of a strategy's description: a title, a pitch card, the rows of key facts and a
 * warning box. Each part is left out when the service sends none. Actions of the card run through
 * the handler here, while each row handles its own.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../../../design/foundations/icons/Icon';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { InfoBubble } from '../../../design/widgets/basics/InfoBubble';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type { UiStrategySectionDescriptionFieldsFragment } from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import SectionTitleRow from '../shared/SectionTitleRow';
import { TitleCard } from '../shared/TitleCard';
import { StrategyDetailRow } from './StrategyDetailRow';

type Section = UiStrategySectionDescriptionFieldsFragment;

/**
 * The ternary keeps an empty moreInfo from ending up as a bare string in the row, outside a text
 * component.
 */
const Warning = ({ title, description, moreInfo, detailLabel, detailValue }: NonNullable<Section['warning']>) => (
  <BorderedBox style={styles.warning}>
    <Row.SpaceBetween>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      {moreInfo ? (
        <InfoBubble>
          <VelorText.BodyOne>{moreInfo}</VelorText.BodyOne>
        </InfoBubble>
      ) : null}
    </Row.SpaceBetween>
    <VelorText.BodyTwo>{description}</VelorText.BodyTwo>
    <Row.SpaceBetween>
      <VelorText.BodyTwo color="text.secondary">{detailLabel}</VelorText.BodyTwo>
      <VelorText.SubtitleTwo>{detailValue}</VelorText.SubtitleTwo>
    </Row.SpaceBetween>
  </BorderedBox>
);

/** Key facts of a strategy. */
export const UiStrategySectionDescription = ({ section }: { section: Section }) => {
  // Results of the handler are discarded with void, so a press does not wait for the action.
  const handle = useHandleUiAction();
  const { title, pitchCard, warning } = section;
  // Both the list and its entries can be null. Filtering before the map makes the index count
  // visible rows only: for null, A, B a divider appears just between A and B, whereas unfiltered
  // indexes would also put one above A. It also narrows the type for the spread into the row.
  const details = (section.details ?? []).filter((detail) => detail !== null);
  // Rows are keyed by name, so names have to be unique within a section. A pitch card without an
  // action still gets a press handler, which then does nothing.
  return (
    <>
      {title ? <SectionTitleRow title={title} /> : null}
      <VelorPadded horizontalOnly useFlex={false}>
        {pitchCard && (
          <>
            <Spacer.V spacing={4} />
            <TitleCard
              title={pitchCard.title}
              imageAsset={pitchCard.imageAsset}
              icon={<Icon.PlayVideoHollowThinV2 height={40} />}
              onPress={() => pitchCard.action && void handle(pitchCard.action)}
            />
          </>
        )}
        {details.map((detail, index) => (
          <Fragment key={detail.name}>
            {index > 0 && <Divider />}
            <StrategyDetailRow {...detail} />
          </Fragment>
        ))}
        {warning && <Warning {...warning} />}
      </VelorPadded>
    </>
  );
};

const styles = StyleSheet.create({ warning: { padding: 16, gap: 12, marginTop: 16 } });
