/*
 * Draws the simple cards of the strategy screen from fields that the service sends: missing
 * holdings, the manager, the balance, a promo, a highlight and a small content card. The
 * components are independent of each other and keep no state; they share the style sheet at the
 * end and the same horizontal padding. Most fields are optional, and the wrappers, gaps and icons
 * that belong to a missing field are left out with it.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { SduiIcon } from '../../../design/server/SduiIcon';
import { useSduiImageAssetUri } from '../../../design/server/SduiImage';
import { getColorProps } from '../../../design/server/uiColor';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type {
  UiStrategySectionAboutManagerFieldsFragment,
  UiStrategySectionBalanceFieldsFragment,
  UiStrategySectionHoldingsMissingCardFieldsFragment,
  UiStrategySectionMiniContentCardFieldsFragment,
  UiStrategySectionSimpleHighlightFieldsFragment,
  UiStrategySectionSimplePromoFieldsFragment,
} from '../../../graphql/generated/operations';
import { Chip } from '../../../sdui/cards/Chip';
import { SimpleContentCard } from '../../../sdui/cards/SimpleContentCard';
import { SimplePromoContent } from '../../../sdui/cards/SimplePromoContent';
import AutoSizingImage from '../shared/AutoSizingImage';
import SectionTitleRow from '../shared/SectionTitleRow';
import { useIsPreview } from '../shared/useIsPreview';

/**
 * Props of a card: its generated GraphQL fragment under the name "section".
 */
type Given<Section> = { section: Section };

/**
 * The heading brings its own spacer, so without a sectionTitle the card starts right at the top.
 * The asset sits beside the text inside the box, whereas the placeholder image is centered below
 * the box.
 */
export const UiStrategySectionHoldingsMissingCard = ({
  section: { sectionTitle, title, description, asset, placeholderImage },
}: Given<UiStrategySectionHoldingsMissingCardFieldsFragment>) => (
  <>
    {sectionTitle ? (
      <>
        <SectionTitleRow title={sectionTitle} />
        <Spacer.V spacing={4} />
      </>
    ) : null}
    <VelorPadded horizontalOnly useFlex={false}>
      <BorderedBox style={styles.missing}>
        <View style={styles.fill}>
          <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
          {description ? <VelorText.BodyTwo color="text.secondary">{description}</VelorText.BodyTwo> : null}
        </View>
        {asset && <SduiIcon icon={asset} />}
      </BorderedBox>
      {placeholderImage && (
        <View style={styles.placeholder}>
          <SduiIcon icon={placeholderImage} />
        </View>
      )}
    </VelorPadded>
  </>
);

/**
 * Only the width is fixed here; AutoSizingImage gets no height.
 */
const LOGO_WIDTH = 88;

export const UiStrategySectionAboutManager = ({
  section: { logo, title, body, valuePropositions },
}: Given<UiStrategySectionAboutManagerFieldsFragment>) => {
  const shade = useColor('surface.Z2');
  // Called even without a logo, because hooks must run in the same order on every render. Whether
  // the image is drawn depends on logo, not on the address, which can still be missing at that
  // point.
  const logoUri = useSduiImageAssetUri(logo);
  // Nulls are removed before the length is checked, so a list of nothing but nulls hides the
  // shaded block just as an empty one does. The text of a reason is also its React key, so texts
  // must differ within a section.
  const reasons = (valuePropositions ?? []).filter((reason) => reason !== null);
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <BorderedBox style={styles.manager}>
        <View style={[styles.about, { paddingTop: logo ? 20 : 17 }]}>
          {logo && (
            <View style={styles.logo}>
              <AutoSizingImage uri={logoUri ?? ''} width={LOGO_WIDTH} />
            </View>
          )}
          <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
          {body ? <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne> : null}
        </View>
        {reasons.length > 0 && (
          <View style={[styles.reasons, { backgroundColor: shade }]}>
            {reasons.map(({ icon, text }) => (
              <Row key={text} style={styles.reason}>
                {icon && <SduiIcon icon={icon} width={24} height={24} />}
                <VelorText.BodyOne style={styles.fill}>{text}</VelorText.BodyOne>
              </Row>
            ))}
          </View>
        )}
      </BorderedBox>
    </VelorPadded>
  );
};

/**
 * The View around the header stays even when the header is missing: as the first of two children
 * it keeps the chip at the far end of the row. With neither header nor chip the row is dropped and
 * the balance stands alone.
 */
export const UiStrategySectionBalance = ({
  section: { header, balance, chip },
}: Given<UiStrategySectionBalanceFieldsFragment>) => (
  <VelorPadded horizontalOnly useFlex={false} style={styles.balance}>
    {(header || chip) && (
      <Row.SpaceBetween>
        <View>{header ? <VelorText.BodyTwo color="text.secondary">{header}</VelorText.BodyTwo> : null}</View>
        {chip && <Chip {...chip} />}
      </Row.SpaceBetween>
    )}
    {balance ? <VelorText.Heading3>{balance}</VelorText.Heading3> : null}
  </VelorPadded>
);

export const UiStrategySectionSimplePromo = ({
  section: { header, subheader, icon, chip },
}: Given<UiStrategySectionSimplePromoFieldsFragment>) => (
  <VelorPadded horizontalOnly useFlex={false}>
    <BorderedBox style={styles.promo}>
      <SimplePromoContent width={56} height={56} icon={icon} chip={chip} header={header} subheader={subheader} />
    </BorderedBox>
  </VelorPadded>
);

/** Sentence on a colored band. */
export const UiStrategySectionSimpleHighlight = ({
  section: { title, color },
}: Given<UiStrategySectionSimpleHighlightFieldsFragment>) => {
  // The bar and the band use the same service color in different ways: the bar takes the dark
  // variant in both modes, the band follows the current mode. In dark mode both therefore get the
  // same color, and the band's opacity of 0.2 sets them apart. Without a color there is no bar, no
  // band padding and no tint, just the title.
  const { mode } = useTheme();
  const solid = color ? getColorProps(color, 'dark') : undefined;
  const band = color ? getColorProps(color, mode) : undefined;
  // The tint is a separate layer behind the title, since opacity on the surrounding View would
  // fade the text as well. It has to come before the title to be painted beneath it.
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <View style={styles.highlight}>
        {color && <View style={[styles.bar, { backgroundColor: solid }]} />}
        <View style={[styles.fill, color && styles.band]}>
          {/* The service's color is already translucent in light mode, but not in dark mode. */}
          <View style={[StyleSheet.absoluteFill, { backgroundColor: band, opacity: mode === 'dark' ? 0.2 : 1 }]} />
          <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
        </View>
      </View>
    </VelorPadded>
  );
};

export const UiStrategySectionMiniContentCard = ({
  section: { sectionId, header, subheader, action, canBeDismissed, icon, disclosures },
}: Given<UiStrategySectionMiniContentCardFieldsFragment>) => {
  // Read before the early return, as hooks can't be called conditionally. A preview hides the card
  // even if it has a header.
  const isPreview = useIsPreview();
  if (!header || isPreview) return null;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <SimpleContentCard
        uniqueId={sectionId ?? ''}
        title={header}
        subtitle={subheader ?? ''}
        action={action}
        canBeDismissed={canBeDismissed}
        icon={icon}
        disclosure={disclosures}
      />
    </VelorPadded>
  );
};

/**
 * The bar has a width but no height: as a child of a row it stretches to the height of the title
 * beside it. The overflow rule on manager clips the shaded reasons to the outline of the box.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  missing: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16 },
  placeholder: { alignItems: 'center', paddingTop: 24 },
  manager: { overflow: 'hidden' },
  about: { paddingHorizontal: 16, paddingBottom: 20, gap: 4 },
  logo: { marginBottom: 8 },
  reasons: { padding: 16, gap: 12 },
  reason: { gap: 12 },
  // Moves up into the gap at the top of the list.
  balance: { marginTop: -20, marginBottom: 12 },
  promo: { padding: 16 },
  highlight: { flexDirection: 'row' },
  bar: { width: 4 },
  band: { paddingHorizontal: 16, paddingVertical: 12 },
});
