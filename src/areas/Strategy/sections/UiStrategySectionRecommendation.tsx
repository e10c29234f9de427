/*
 * Builds a recommendation card from a section whose parts are nearly all optional. The upper part
 * holds the eyebrow, title, copy, button, list and strategies; the media strip follows below it
 * with a stronger tint of the same color. The chevron opens and closes the list, while strategies
 * and media stay visible. Presses on buttons, pills and links go through useHandleUiAction, which
 * runs the action that the service sent along.
 */
import { type ComponentProps, Fragment, type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { SduiIcon } from '../../../design/server/SduiIcon';
import { SduiImage, useSduiImageAssetUri } from '../../../design/server/SduiImage';
import { StrategyIcon } from '../../../design/server/StrategyIcon';
import { valueForMode } from '../../../design/server/uiColor';
import { CrossFadeWithDynamicHeights } from '../../../design/widgets/animations/CrossFadeWithDynamicHeights';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import type { UiStrategySectionRecommendationFieldsFragment } from '../../../graphql/generated/operations';
import type { UiAction } from '../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { Defined } from '../../../utils/filters';

type Section = UiStrategySectionRecommendationFieldsFragment;
/**
 * The arrays and their entries can both be null, so the type is unwrapped twice. The component
 * filters out null entries before it renders the rows.
 */
type ListItem = NonNullable<NonNullable<Section['list']>[number]>;
type Strategy = NonNullable<NonNullable<Section['strategies']>[number]>;

/**
 * The caller's pill props are spread first, so the text, colors and press handler set here win
 * over them. Text may be null and becomes an empty string. Without an action the pill is still
 * drawn, but has no press handler.
 */
const ActionPill = ({
  action,
  text,
  ...pill
}: Omit<ComponentProps<typeof Buttons.Pill>, 'text'> & { action?: UiAction | null; text?: string | null }) => {
  const handle = useHandleUiAction();
  return (
    <Buttons.Pill
      {...pill}
      text={text ?? ''}
      bgColor="activeButton.arrow.background"
      textColor="white-black"
      onPress={action ? () => void handle(action) : undefined}
    />
  );
};

/** Tinted background. A separate layer carries the opacity, so any color format works. */
const Tinted = ({ tint, strength, children }: PropsWithChildren<{ tint?: string | null; strength: number }>) => (
  <View>
    {tint ? <View style={[StyleSheet.absoluteFill, { backgroundColor: tint, opacity: strength }]} /> : null}
    {children}
  </View>
);

/**
 * The link appears only if there is an action to run. The hitSlop widens its touch area by 12 on
 * each side, since the text alone is a small target.
 */
const ValueLine = ({ value, subtext, ctaText, uiAction }: ListItem) => {
  const handle = useHandleUiAction();
  return (
    <Row.SpaceBetween style={styles.line}>
      <View style={styles.texts}>
        <VelorText.SubtitleTwo color="text.primary">{value}</VelorText.SubtitleTwo>
        <VelorText.Caption>{subtext}</VelorText.Caption>
      </View>
      {uiAction && (
        <PressableOpacityV2 onPress={() => void handle(uiAction)} hitSlop={12}>
          <VelorText.Button color="accent.core">{ctaText}</VelorText.Button>
        </PressableOpacityV2>
      )}
    </Row.SpaceBetween>
  );
};

const StrategyLine = ({ value, subtext, media, ctaText, uiAction }: Strategy) => {
  const iconColor = useColor('text.primary');
  const ring = useColorSetting_DEPRECATED('divider');
  // The hook is called even when there is no media, because hooks can't be conditional. Without a
  // URI the icon is left out and the texts move to the start of the row.
  const uri = useSduiImageAssetUri(media);
  return (
    <Row.SpaceBetween style={styles.line}>
      {uri ? (
        <StrategyIcon
          icon={{ __typename: 'RemoteIcon', assetUri: uri }}
          iconColor={iconColor}
          iconBorderColor={{ default: ring }}
        />
      ) : null}
      <View style={styles.texts}>
        {value ? <VelorText.SubtitleOne>{value}</VelorText.SubtitleOne> : null}
        {subtext ? <VelorText.Caption>{subtext}</VelorText.Caption> : null}
      </View>
      {uiAction && <ActionPill text={ctaText} action={uiAction} />}
    </Row.SpaceBetween>
  );
};

/**
 * Unlike the rows above it, the strip always draws its pill, even if the action is missing. The
 * icon of the pill is optional, and its negative margin moves it 5 closer to the right edge.
 */
const MediaStrip = ({ value, subtext, media, ctaText, ctaIcon, uiAction }: NonNullable<Section['media']>) => {
  const iconColor = useColorSetting_DEPRECATED('white-black');
  return (
    <Row style={styles.media}>
      {media && <SduiImage imageAsset={media} style={styles.thumbnail} />}
      <View style={styles.texts}>
        <VelorText.SubtitleTwo color="text.primary">{value}</VelorText.SubtitleTwo>
        <VelorText.Caption>{subtext}</VelorText.Caption>
      </View>
      <ActionPill
        height={32}
        text={ctaText}
        action={uiAction}
        IconRight={
          ctaIcon ? (
            <View style={styles.pillIcon}>
              <SduiIcon icon={ctaIcon} width={16} height={16} color={iconColor} fill={iconColor} />
            </View>
          ) : undefined
        }
      />
    </Row>
  );
};

const Eyebrow = ({ copy, icon, textColor }: NonNullable<Section['eyebrowBody']>) => {
  const standard = useColor('text.primary');
  // An empty color string falls back to the standard color as well, which ?? would not do.
  const color = textColor || standard;
  return (
    <Row style={styles.eyebrow}>
      {icon && <SduiIcon icon={icon} width={20} height={20} color={color} fill={color} />}
      {copy ? <VelorText.Button overrideColor={color}>{copy}</VelorText.Button> : null}
    </Row>
  );
};

/** Recommendations of the service that go with this strategy. */
export const UiStrategySectionRecommendation = ({ section }: { section: Section }) => {
  const { backgroundGradient, eyebrowBody, title, copy, cta, media } = section;
  // Details start open. The state belongs to this component, so it is lost when the section
  // unmounts.
  const [isExpanded, setExpanded] = useState(true);
  const { mode } = useTheme();
  const handle = useHandleUiAction();
  // Null entries are removed first, so that the length checks and the dividers below count real
  // rows. A divider precedes each row but the first, which would be wrong if a null came at index
  // 0.
  const list = section.list?.filter(Defined) ?? [];
  const strategies = section.strategies?.filter(Defined) ?? [];
  // Collapsing makes sense only if something remains besides the list. A list of two items with
  // one strategy gets a chevron; the same list without strategies or media gets none.
  const canCollapse = list.length > 0 && Boolean(media || strategies.length);
  // Takes the second color of the gradient for the current theme mode, not the gradient itself. If
  // the gradient, the mode's value or a second color is missing, the tint is undefined and the
  // card has no background.
  const tint = backgroundGradient && valueForMode(backgroundGradient, mode)?.value?.colors?.[1];
  // The arrow shows what a press will do: up closes the open list, down opens it.
  const Chevron = isExpanded ? VelorIcon.ChevronUp : VelorIcon.ChevronDown;
  // Each list row fades by itself and carries its own divider, so no line stays behind when the
  // list is closed. The index serves as key because the entries are drawn in the order in which
  // they arrive.
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <View style={styles.card}>
        <Tinted tint={tint} strength={0.1}>
          <View style={[styles.main, !tint && styles.bare]}>
            {(eyebrowBody || canCollapse) && (
              <Row.SpaceBetween>
                <View>{eyebrowBody && <Eyebrow {...eyebrowBody} />}</View>
                {canCollapse && (
                  <PressableOpacityV2
                    accessibilityLabel="Details"
                    aria-expanded={isExpanded}
                    hitSlop={10}
                    onPress={() => setExpanded(!isExpanded)}
                  >
                    <Chevron width={20} height={20} colorSetting="text.primary" />
                  </PressableOpacityV2>
                )}
              </Row.SpaceBetween>
            )}
            <VelorText.Heading3>{title}</VelorText.Heading3>
            {copy ? <VelorText.BodyTwo color="text.secondary">{copy}</VelorText.BodyTwo> : null}
            {cta?.uiAction && (
              <View style={styles.button}>
                <Buttons.Alternate
                  text={cta.text ?? ''}
                  backgroundColorSetting="transparent"
                  onPress={() => void handle(cta.uiAction)}
                />
              </View>
            )}
            {list.map((item, index) => (
              <CrossFadeWithDynamicHeights
                key={index}
                animate={isExpanded}
                InitialView={null}
                FinalView={
                  <>
                    {index > 0 && <Divider />}
                    <ValueLine {...item} />
                  </>
                }
              />
            ))}
            {strategies.map((strategy, index) => (
              <Fragment key={index}>
                {index > 0 && <Divider />}
                <StrategyLine {...strategy} />
              </Fragment>
            ))}
          </View>
        </Tinted>
        {media && (
          <Tinted tint={tint} strength={0.2}>
            <MediaStrip {...media} />
          </Tinted>
        )}
      </View>
    </VelorPadded>
  );
};

/**
 * The tint layers fill their parents up to the edges, so overflow has to be hidden for the rounded
 * corners of the card to show. The bare style comes after main and overrides the horizontal and
 * top padding, but leaves the bottom padding of 8 and the gap.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  main: { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 8, gap: 4 },
  // Without a background the card needs no padding: the page has its own.
  bare: { paddingHorizontal: 0, paddingTop: 0 },
  eyebrow: { gap: 4 },
  button: { marginTop: 12 },
  line: { gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  media: { gap: 12, padding: 16 },
  thumbnail: { width: 40, height: 40, borderRadius: 4 },
  pillIcon: { marginRight: -5 },
});
