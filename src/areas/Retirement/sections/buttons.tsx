import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { BoxButton } from '../../../design/widgets/buttons/BoxButton';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import type { SectionOf } from '../pages/page';
import { useIsBusy } from '../pages/useIsBusy';
import { CalloutItems, useTextColor } from '../shared/CalloutItems';

export const ButtonRow = ({ section: { buttonTitle, action } }: { section: SectionOf<'ButtonRow'> }) => {
  const handleUiAction = useHandleUiAction();
  const isBusy = useIsBusy()(action);
  const color = useTextColor()(buttonTitle);
  return (
    <PressableOpacityV2
      active={!isBusy}
      disabledOpacity={0.5}
      onPress={() => handleUiAction(action)}
      style={styles.button}
    >
      <VelorText.Button centered overrideColor={color}>
        {buttonTitle?.text}
      </VelorText.Button>
    </PressableOpacityV2>
  );
};

/** Choices, each with an explanation. */
export const BoxButtonGridSection = ({ section: { body } }: { section: SectionOf<'BoxButtonGrid'> }) => {
  const handleUiAction = useHandleUiAction();
  const isBusy = useIsBusy();
  if (!body?.length) return null;
  return (
    <View>
      {body.map(({ boxButtonTitle, boxButtonSubtitle, calloutsGrid, action }, index) => (
        <BoxButton
          key={`${index} ${boxButtonTitle}`}
          title={boxButtonTitle ?? ''}
          subtitle={boxButtonSubtitle ?? undefined}
          active={!isBusy(action)}
          onPress={() => void handleUiAction(action)}
        >
          {calloutsGrid?.body && <CalloutItems items={calloutsGrid.body} />}
        </BoxButton>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ button: { minHeight: 48, alignItems: 'center', justifyContent: 'center' } });
