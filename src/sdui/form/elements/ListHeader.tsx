import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VDLCallout, VDLCalloutContainer } from '../../../design/widgets/feedback/VDLCallout';

export const Separator = () => <Spacer.V spacing={4} />;

/** Stays visible above a drawer's options during scrolling. */
export const ListHeader = ({ title, disclaimer }: { title: string; disclaimer?: string | null }) => (
  <View style={{ backgroundColor: useColor('surface.Z1') }}>
    <VelorText.SubtitleOne role="heading" centered>
      {title}
    </VelorText.SubtitleOne>
    <Separator />
    {disclaimer ? (
      <>
        <VDLCallout kind="info">
          <VDLCalloutContainer style={styles.disclaimer}>
            <VelorText.BodyTwo>{disclaimer}</VelorText.BodyTwo>
          </VDLCalloutContainer>
        </VDLCallout>
        <Separator />
      </>
    ) : null}
    <Divider />
  </View>
);

const styles = { disclaimer: { flexShrink: 1 } };
