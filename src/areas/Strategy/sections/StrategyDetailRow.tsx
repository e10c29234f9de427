import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import type { UiStrategySectionDescriptionFieldsFragment } from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { DetailDrawer } from '../shared/DetailDrawer';

type Detail = NonNullable<NonNullable<UiStrategySectionDescriptionFieldsFragment['details']>[number]>;

/** A key fact of a strategy; some explain themselves in a drawer. */
export const StrategyDetailRow = ({
  name,
  value,
  moreInfoCta,
  uiAction,
}: Pick<Detail, 'name' | 'value' | 'moreInfoCta' | 'uiAction'>) => {
  const trackEvent = useTrackEvent();
  const handle = useHandleUiAction();
  const { isOpen, toggle } = useToggle();
  const open = () => {
    void trackEvent('strategy-key-detail-row-info-pressed', { detailName: name });
    if (uiAction) void handle(uiAction);
    else toggle();
  };
  const opens = Boolean(moreInfoCta ?? uiAction);
  return (
    <>
      <PressableOpacityV2 active={opens} onPress={opens ? open : undefined} style={styles.row}>
        <View style={styles.name}>
          <VelorText.BodyOne color="text.secondary">{name}</VelorText.BodyOne>
        </View>
        <Spacer.H spacing={4} />
        <View style={styles.value}>
          <VelorText.BodyOne color="text.primary" style={styles.right}>
            {value}
          </VelorText.BodyOne>
        </View>
        {moreInfoCta && (
          <>
            <Spacer.H spacing={2} />
            <VelorIcon.InformationCircle width={20} height={20} colorSetting="text.secondary" />
          </>
        )}
      </PressableOpacityV2>
      {moreInfoCta && (
        <DetailDrawer
          show={isOpen}
          onDismiss={toggle}
          name={name}
          moreInfo={moreInfoCta}
          onDisclose={() => void trackEvent('key-detail-row-disclosure-pressed')}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 12 },
  name: { flex: 1 },
  value: { flexShrink: 1 },
  right: { textAlign: 'right' },
});
