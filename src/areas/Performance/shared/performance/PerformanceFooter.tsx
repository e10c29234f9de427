import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import type { PerformanceChartDomain } from '../../../../graphql/generated/schema';
import type { UiAction } from '../../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';

interface PerformanceFooterProps {
  asOfDateString?: string | null;
  footerLink?: { text: string | null; uiAction: UiAction | null } | null;
  domain?: PerformanceChartDomain | null;
  strategyKey: string;
  funded: boolean;
}

/** Date of the figures of a chart, and a link to their explanation. */
export const PerformanceFooter = ({
  asOfDateString,
  footerLink,
  domain = null,
  strategyKey,
  funded,
}: PerformanceFooterProps) => {
  const trackEvent = useTrackEvent();
  const handleUiAction = useHandleUiAction();
  if (!asOfDateString && !footerLink) return null;
  return (
    <Row.SpaceBetween style={styles.row}>
      {asOfDateString ? <VelorText.Caption color="text.tertiary">{asOfDateString}</VelorText.Caption> : null}
      {footerLink && (
        <VelorText.Caption
          color="text.tertiary"
          hitSlop={12}
          onPress={() => {
            void trackEvent('performance-chart-footer-press', { strategyKey, domain, funded });
            handleUiAction(footerLink.uiAction);
          }}
        >
          <VelorUnderline vdlColor="text.tertiary">{footerLink.text}</VelorUnderline>
        </VelorText.Caption>
      )}
    </Row.SpaceBetween>
  );
};

const styles = StyleSheet.create({ row: { paddingHorizontal: 20, marginTop: 8 } });
