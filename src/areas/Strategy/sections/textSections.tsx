/*
 * Renders four kinds of strategy section from GraphQL fragments: a text block, a list of links, a
 * grid of key points and a pitch card. The exported components take one section object and keep no
 * state here. Nullable lists are first reduced to their non-null entries, then mapped to rows or
 * tiles. A press passes the entry's action to the handler from useHandleUiAction, and a link press
 * is also reported to the store.
 */
import { Fragment, type PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { Icon } from '../../../design/foundations/icons/Icon';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type {
  UiStrategySectionKeyPointsFieldsFragment,
  UiStrategySectionLinkListFieldsFragment,
  UiStrategySectionPitchCardFieldsFragment,
  UiStrategySectionTextBlockFieldsFragment,
} from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import SectionTitleRow from '../shared/SectionTitleRow';
import { TitleCard } from '../shared/TitleCard';
import { trackStrategyTapLinkListItem } from '../shared/trackers';
import DynamicOverflowTextBox from './DynamicOverflowTextBox';

type Given<Section> = { section: Section };

export const UiStrategySectionTextBlock = ({ section }: Given<UiStrategySectionTextBlockFieldsFragment>) => (
  <>
    <SectionTitleRow title={section.title} />
    <VelorPadded horizontalOnly useFlex={false}>
      <Spacer.V spacing={2} />
      <VelorText.BodyTwo color="text.secondary">{section.body}</VelorText.BodyTwo>
    </VelorPadded>
  </>
);

/**
 * One entry of the nullable links array, with null stripped from both the array and its element,
 * so that a filtered link can be spread straight into the props.
 */
type LinkListEntryProps = NonNullable<NonNullable<UiStrategySectionLinkListFieldsFragment['links']>[number]> & {
  sectionId: string | null;
};

const LinkListEntry = ({ title, trackingId, action, sectionId }: LinkListEntryProps) => {
  const dispatch = useDispatch();
  const handle = useHandleUiAction();
  // Tracking is dispatched first and not awaited, so the action doesn't wait for it. A link
  // without an action is still tracked, and missing ids are sent as empty strings.
  const open = () => {
    void dispatch(trackStrategyTapLinkListItem({ componentId: trackingId ?? '', parentComponentId: sectionId ?? '' }));
    if (action) void handle(action);
  };
  return (
    <PressableOpacityV2 role="link" onPress={open} style={styles.link}>
      <View style={styles.fill}>
        <VelorText.BodyOne>{title}</VelorText.BodyOne>
      </View>
      <VelorIcon.ChevronRight width={20} height={20} colorSetting="text.secondary" />
    </PressableOpacityV2>
  );
};

export const UiStrategySectionLinkList = ({ section }: Given<UiStrategySectionLinkListFieldsFragment>) => {
  // Nulls go before the map because the divider depends on the index: [null, A, B] becomes [A, B],
  // with one divider between them and none above A.
  const links = (section.links ?? []).filter((link) => link !== null);
  return (
    <>
      {section.heading ? <SectionTitleRow title={section.heading} /> : null}
      <VelorPadded horizontalOnly useFlex={false}>
        {links.map((link, index) => (
          <Fragment key={link.trackingId ?? link.title}>
            {index > 0 && <Divider />}
            <LinkListEntry {...link} sectionId={section.sectionId} />
          </Fragment>
        ))}
      </VelorPadded>
    </>
  );
};

/**
 * The caller's style comes last in the array, so it overrides the tile's own values.
 */
const StrategyKeyPointTile = ({ children, style }: PropsWithChildren<{ style?: ViewStyle }>) => (
  <BorderedBox style={[styles.tile, style]}>{children}</BorderedBox>
);

/** Longer words don't fit into half the width of a small phone. */
const MAX_WORD_LENGTH = 12;

export const UiStrategySectionKeyPoints = ({ section }: Given<UiStrategySectionKeyPointsFieldsFragment>) => {
  const handle = useHandleUiAction();
  // Caps a cell so that two fit side by side: a window 390 wide gives (390 - 50) / 2 = 170, and
  // the cell may be 178, of which 8 is its right padding.
  const maxWidth = (useWindowDimensions().width - 50) / 2;
  const { header, strategyAbout } = section;
  // The attribute of a point serves as its React key, so it has to be unique within the section.
  const keyPoints = (section.keyPoints ?? []).filter((point) => point !== null);
  // A tile can be pressed only if its point has an action, and only then shows a chevron. The
  // length check counts the whole value, spaces included: 12 characters keep the large style, 13
  // switch to the smaller one.
  return (
    <>
      <VelorPadded horizontalOnly useFlex={false}>
        {header ? (
          <>
            <VelorText.SubtitleOne>{header}</VelorText.SubtitleOne>
            <Spacer.V spacing={2} />
          </>
        ) : null}
        <DynamicOverflowTextBox body={strategyAbout ?? ''} maxLines={3} />
        <Spacer.V spacing={4} />
      </VelorPadded>
      <View style={styles.tiles}>
        {keyPoints.map(({ attribute, value, subtext, uiAction }) => (
          <PressableOpacityV2
            key={attribute}
            active={Boolean(uiAction)}
            onPress={uiAction ? () => void handle(uiAction) : undefined}
            style={[styles.cell, { maxWidth: maxWidth + 8 }]}
          >
            <StrategyKeyPointTile>
              <Row.SpaceBetween>
                <VelorText.Caption>{attribute}</VelorText.Caption>
                {uiAction && <VelorIcon.ChevronRight width={14} height={14} colorSetting="text.secondary" />}
              </Row.SpaceBetween>
              <Row style={styles.value}>
                <VelorText.MoneyFour style={(value ?? '').length > MAX_WORD_LENGTH && styles.long}>
                  {value}
                </VelorText.MoneyFour>
                {subtext ? <VelorText.BodyTwo color="text.secondary">{` ${subtext}`}</VelorText.BodyTwo> : null}
              </Row>
            </StrategyKeyPointTile>
          </PressableOpacityV2>
        ))}
      </View>
    </>
  );
};

export const UiStrategySectionPitchCard = ({ section }: Given<UiStrategySectionPitchCardFieldsFragment>) => {
  const handle = useHandleUiAction();
  const { pitch } = section;
  // Has to stay below the hook, since React needs the same hooks to run on every render.
  if (!pitch) return null;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <TitleCard
        title={pitch.title}
        imageAsset={pitch.imageAsset}
        icon={<Icon.PlayVideoHollowV2 width={40} height={40} color="white" />}
        onPress={() => pitch.action && void handle(pitch.action)}
      />
    </VelorPadded>
  );
};

/**
 * The gap between tiles comes from two places: the cell's right padding across, and rowGap down.
 * Links have a minimum height rather than a fixed one, so a title that wraps can make its row
 * taller.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 12 },
  fill: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 20, rowGap: 8 },
  cell: { width: '50%', paddingRight: 8 },
  tile: { flexGrow: 1, minHeight: 75, padding: 12 },
  value: { alignItems: 'flex-end', flexWrap: 'wrap' },
  long: { fontSize: 16, lineHeight: 22, marginTop: 4 },
});
