import { StyleSheet } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { YieldboxHeader } from './YieldboxHeader';

export const Features_YieldboxPromo_Fragment = graphql(`
  fragment Features_YieldboxPromo_Fragment on YieldboxFeatures {
    header {
      ...Header_Yieldbox_Fragment
    }
    features
  }
`);

type YieldboxPromoFeaturesProps = { featuresFragment: FragmentType<typeof Features_YieldboxPromo_Fragment> };

export const YieldboxPromoFeatures = ({ featuresFragment }: YieldboxPromoFeaturesProps) => {
  const { header, features } = getFragmentData(Features_YieldboxPromo_Fragment, featuresFragment);
  const accent = useColor('icon.accent');
  return (
    <>
      <YieldboxHeader headerFragment={header} variant="small" marginBottomHeader={20} />
      {features?.length ? (
        <BorderedBox style={styles.box}>
          {features.map((feature) => (
            <Row key={feature} style={styles.feature}>
              <VelorIcon.Checkmark checkmarkOnly width={20} height={20} fill={accent} />
              <VelorText.BodyOne color="text.secondary" style={styles.text}>
                {feature}
              </VelorText.BodyOne>
            </Row>
          ))}
        </BorderedBox>
      ) : null}
      <Divider verticalSpacing={10} />
    </>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 20, padding: 20, gap: 16, borderRadius: 8 },
  feature: { gap: 12 },
  text: { flex: 1 },
});
