import { View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { FragmentSduiIcon } from '../../../design/server/SduiIcon';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';

export const Header_Yieldbox_Fragment = graphql(`
  fragment Header_Yieldbox_Fragment on YieldboxPromoHeader {
    icon {
      ...IconFields_Fragment
    }
    title
    subtitle
  }
`);

type YieldboxHeaderProps = {
  headerFragment?: FragmentType<typeof Header_Yieldbox_Fragment> | null;
  variant?: 'large' | 'small';
  marginBottomHeader?: number;
  marginBottomSubtitle?: number;
};

export const YieldboxHeader = ({
  headerFragment,
  variant = 'large',
  marginBottomHeader = 0,
  marginBottomSubtitle = 0,
}: YieldboxHeaderProps) => {
  const header = getFragmentData(Header_Yieldbox_Fragment, headerFragment);
  if (!header) return null;
  const { icon, title, subtitle } = header;
  const Title = variant === 'large' ? VelorText.Heading1 : VelorText.Heading2;
  return (
    <View style={{ alignItems: 'center' }}>
      {icon && (
        <>
          <FragmentSduiIcon icon={icon} />
          <Spacer.V spacing={6} />
        </>
      )}
      <Title centered style={{ marginBottom: marginBottomHeader }}>
        {title}
      </Title>
      {subtitle ? (
        <VelorText.BodyOne centered color="text.secondary" style={{ marginBottom: marginBottomSubtitle }}>
          {subtitle}
        </VelorText.BodyOne>
      ) : null}
    </View>
  );
};
