import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import type { RouteParams } from '../../../core/navigation/routes';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import type { ServerIcon } from '../../../design/server/SduiIcon';
import { StrategyIcon } from '../../../design/server/StrategyIcon';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { gotoStrategy } from '../../Strategy/shared/gotoStrategy';

type IconBackground = ComponentProps<typeof StrategyIcon>['iconBackgroundColor'];

type BaseStrategyRowProps = PropsWithChildren<{
  icon?: ServerIcon | null;
  iconBackgroundColor?: IconBackground;
  title?: string | null;
  subtitle?: string | null;
  onPress: () => void;
  /** Separate button over the right end of the row. */
  button?: ReactNode;
}>;

const BUTTON_WIDTH = 72;

const BaseStrategyRow = ({
  icon,
  iconBackgroundColor,
  title,
  subtitle,
  onPress,
  button,
  children,
}: BaseStrategyRowProps) => (
  <View>
    <PressableOpacityV2 role="button" onPress={onPress} style={styles.row}>
      <View style={styles.left}>
        {icon && <StrategyIcon icon={icon} iconBackgroundColor={iconBackgroundColor} />}
        <Spacer.H spacing={3} />
        <View style={styles.names}>
          <VelorText.BodyOne numberOfLines={1}>{title}</VelorText.BodyOne>
          {subtitle ? <VelorText.Caption numberOfLines={1}>{subtitle}</VelorText.Caption> : null}
        </View>
      </View>
      {button ? <View style={styles.buttonPlace} /> : children}
    </PressableOpacityV2>
    {button && <View style={styles.button}>{button}</View>}
  </View>
);

/** Opens a strategy above the current page: that may be a step of a deposit, which must stay open. */
export const usePushStrategy = () => {
  const dispatch = useDispatch();
  const accountId = useSelector(generalAccountIdSelector) ?? undefined;
  return (strategyKey: string, ctaOverride?: RouteParams['Strategy']['ctaOverride']) =>
    void dispatch(gotoStrategy(strategyKey, { accountId, ctaOverride }, { push: true }));
};

type StrategyRowProps = {
  strategy: {
    strategyKey: string;
    displayName?: string | null;
    subtitle?: string | null;
    icon?: ServerIcon | null;
  };
  infoText?: string;
  loading?: boolean;
  strategyCtaOverride?: RouteParams['Strategy']['ctaOverride'];
  onPressAdditional?: () => void;
  /** Replaces the info button and the chevron. */
  rowCta?: ReactNode;
} & Pick<BaseStrategyRowProps, 'iconBackgroundColor' | 'button'>;

/** Strategy in a list. A press opens its page. */
export const StrategyRow = ({
  strategy: { strategyKey, displayName, subtitle, icon },
  infoText,
  loading = false,
  strategyCtaOverride,
  onPressAdditional,
  rowCta,
  ...row
}: StrategyRowProps) => {
  const dispatch = useDispatch();
  const pushStrategy = usePushStrategy();
  const open = () => {
    void dispatch(trackEvent('asset-class-strategy', { strategyKey }));
    pushStrategy(strategyKey, strategyCtaOverride);
    onPressAdditional?.();
  };
  return (
    <BaseStrategyRow {...row} icon={icon} title={displayName} subtitle={subtitle} onPress={open}>
      {rowCta ?? (
        <View style={styles.right}>
          {loading ? (
            <Spinner size="small" height={16} />
          ) : (
            infoText && (
              <VelorText.Caption color="text.primary" style={styles.info}>
                {infoText}
              </VelorText.Caption>
            )
          )}
          <Spacer.H spacing={3} />
          <VelorIcon.ChevronRight width={14} height={14} colorSetting="icon.secondary" />
        </View>
      )}
    </BaseStrategyRow>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 16 },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginRight: 32 },
  names: { flexShrink: 1 },
  right: { flexDirection: 'row', alignItems: 'center' },
  info: { fontWeight: '600' },
  button: { position: 'absolute', top: 0, bottom: 0, right: 0, width: BUTTON_WIDTH, justifyContent: 'center' },
  buttonPlace: { width: BUTTON_WIDTH },
});
