import { StyleSheet, View } from 'react-native';

import { Flex } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../design/server/SduiIcon';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { FaqItemList } from './FaqItemList';
import { contentOf, type SectionProps } from './types';

export const UiHomeScreenFAQ = ({ section }: SectionProps<'UiHomeScreenFAQ'>) => {
  const { title, subtitle, icon, faqItems, action } = contentOf(section, section.data?.v1);
  const handleUiAction = useHandleUiAction();
  const backgroundColor = useColor('surface.accent');
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <View style={styles.head}>
        <View style={[styles.circle, { backgroundColor }]}>{icon && <SduiIcon icon={icon} />}</View>
        <Flex>
          <VelorText.Heading3>{title}</VelorText.Heading3>
          {Boolean(subtitle) && <VelorText.BodyOne color="text.secondary">{subtitle}</VelorText.BodyOne>}
        </Flex>
      </View>
      <Spacer.V spacing={4} />
      <FaqItemList faqItems={faqItems} />
      {Boolean(action?.text) && (
        <>
          <Spacer.V spacing={4} />
          <VDLButton variant="secondary" text={action!.text!} onPress={() => handleUiAction(action!.action)} />
        </>
      )}
    </VelorPadded>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  circle: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
});
