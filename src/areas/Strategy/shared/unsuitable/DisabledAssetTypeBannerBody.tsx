import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED, useSafeColorSettingV2 } from '../../../../design/foundations/theme/colors';
import type { ColorToken } from '../../../../design/foundations/theme/palettes';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import type { DisabledExplainerFieldsFragment } from '../../../../graphql/generated/operations';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { UNSUITABLE_SCREEN } from './useProfileReview';

export type BannerBodyProps = {
  explainer: Partial<DisabledExplainerFieldsFragment>;
  icon?: ComponentProps<typeof SduiIcon>['icon'] | null;
  /** Color token from the service. */
  iconVdlColor?: string | null;
  showDrawer: () => void;
};

/** Explains why an asset type or a strategy may not suit the investor. */
export const DisabledAssetTypeBannerBody = ({ explainer, icon, iconVdlColor, showDrawer }: BannerBodyProps) => {
  const trackEvent = useTrackEvent();
  const plainColor = useColorSetting_DEPRECATED('textPrimary');
  const color = useSafeColorSettingV2((iconVdlColor ?? undefined) as ColorToken | undefined) ?? plainColor;
  const { shortDescription, shortDescriptionMarkdownText, moreInfo } = explainer;
  const explain = () => {
    void trackEvent('tapped-unsuitable-tooltip', UNSUITABLE_SCREEN);
    showDrawer();
  };
  return (
    <Row style={styles.row}>
      {icon && (
        <>
          <SduiIcon icon={icon} width={24} height={24} fill={color} />
          <Spacer.H spacing={4} />
        </>
      )}
      <View style={styles.text}>
        <Markdown isMobile baseTextComponent={VelorText.BodyOne}>
          {shortDescriptionMarkdownText || shortDescription}
        </Markdown>
        {moreInfo && (
          <VelorText.BodyOne onPress={explain} style={styles.link}>
            {moreInfo.moreInfoCTA}
          </VelorText.BodyOne>
        )}
      </View>
    </Row>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start' },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
