import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { type DocumentType, type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { HoldingLogoAsset } from '../../../Holdings/shared/HoldingLogoAsset';

export const YieldboxBasicMoreInfo_YieldboxPeformance_Fragment = graphql(`
  fragment YieldboxBasicMoreInfo_YieldboxPeformance_Fragment on BasicMoreInfo {
    _CACHE_ID
    eyebrow {
      text
      icon {
        ...IconFields_Fragment
      }
    }
    showCloseIcon
    title
    body
    detailsList {
      label
      value
    }
    fundInfoList {
      icon {
        ...ImageAssetFields_Fragment
      }
      title
      detailsList {
        label
        value
      }
    }
    footer
  }
`);

type MoreInfo = DocumentType<typeof YieldboxBasicMoreInfo_YieldboxPeformance_Fragment>;

const FundInfo = ({ icon, title, detailsList }: NonNullable<MoreInfo['fundInfoList']>[number]) => (
  <BorderedBox style={styles.fund}>
    <Row style={styles.name}>
      {icon && <HoldingLogoAsset fragmentImageAsset={icon} containerStyle={styles.logo} />}
      <VelorText.BodyOne color="text.primary" style={styles.title}>
        {title}
      </VelorText.BodyOne>
    </Row>
    <Divider />
    <View style={styles.details}>
      {detailsList?.map(({ label, value }) => (
        <ListItem.DetailWithFormatting key={label} field={label} value={value} />
      ))}
    </View>
  </BorderedBox>
);

type BasicMoreInfoDrawerProps = {
  drawerInfo: FragmentType<typeof YieldboxBasicMoreInfo_YieldboxPeformance_Fragment>;
  show: boolean;
  onDismiss: () => void;
};

export const BasicMoreInfoDrawer = ({ drawerInfo, show, onDismiss }: BasicMoreInfoDrawerProps) => {
  const { showCloseIcon, title, body, detailsList, fundInfoList, footer } = getFragmentData(
    YieldboxBasicMoreInfo_YieldboxPeformance_Fragment,
    drawerInfo,
  );
  return (
    <Drawer
      show={show}
      onDismiss={onDismiss}
      closeButtonType={showCloseIcon ? 'X' : undefined}
      label={title ?? undefined}
    >
      {title ? <Markdown baseTextComponent={VelorText.Heading2}>{title}</Markdown> : null}
      {body ? <Markdown baseTextComponent={VelorText.BodyOne}>{body}</Markdown> : null}
      <List>
        {detailsList?.map(({ label, value }) => (
          <ListItem.Detail key={label} field={label} value={value} />
        ))}
      </List>
      {fundInfoList && (
        <View style={styles.funds}>
          {fundInfoList.map((fund) => (
            <FundInfo key={fund.title} {...fund} />
          ))}
        </View>
      )}
      {footer ? <Markdown baseTextComponent={VelorText.Caption}>{footer}</Markdown> : null}
      <Spacer.V spacing={8} />
      <VDLButton variant="secondary" text="Got It" onPress={onDismiss} />
    </Drawer>
  );
};

const styles = StyleSheet.create({
  funds: { paddingTop: 24, paddingBottom: 20, gap: 20 },
  fund: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 10 },
  name: { gap: 12, paddingBottom: 10 },
  logo: { width: 38, height: 38 },
  title: { flexShrink: 1 },
  details: { paddingTop: 10 },
});
