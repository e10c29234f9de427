import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { List } from '../../../../design/widgets/list/List';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { Markdown } from '../../../../sdui/markdown/Markdown';
import { HoldingLogoAsset } from '../../../Holdings/shared/HoldingLogoAsset';

export const FundDetailsDrawer_FundMoreInfo = graphql(`
  fragment FundDetailsDrawer_FundMoreInfo on FundMoreInfo {
    titleImage {
      ...ImageAssetFields_Fragment
    }
    title
    body
    detailsList {
      label
      value
    }
    footer
  }
`);

type FundDetailsDrawerProps = {
  fund: FragmentType<typeof FundDetailsDrawer_FundMoreInfo>;
  show: boolean;
  onDismiss: () => void;
};

/** Describes a fund. The event is sent on mount, even while the drawer is closed. */
export const FundDetailsDrawer = ({ fund, show, onDismiss }: FundDetailsDrawerProps) => {
  const { titleImage, title, body, detailsList, footer } = getFragmentData(FundDetailsDrawer_FundMoreInfo, fund);
  const trackEvent = useTrackEvent();
  useEffect(() => void trackEvent('yieldbox-fund-drawer-viewed'), [trackEvent]);
  return (
    <Drawer show={show} onDismiss={onDismiss} label={title ?? undefined}>
      <View style={styles.head}>
        {titleImage && <HoldingLogoAsset fragmentImageAsset={titleImage} containerStyle={styles.logo} />}
        <Spacer.V spacing={3} />
        <VelorText.Heading2 centered>{title}</VelorText.Heading2>
      </View>
      <Spacer.V spacing={3} />
      {body ? (
        <Markdown center baseTextComponent={VelorText.BodyTwo}>
          {body}
        </Markdown>
      ) : null}
      <Spacer.V spacing={2} />
      <List>
        {detailsList?.map(({ label, value }) => (
          <ListItem.Detail key={label} field={label} value={value} />
        ))}
      </List>
      <Spacer.V spacing={3} />
      {footer ? <Markdown baseTextComponent={VelorText.BodyTwo}>{footer}</Markdown> : null}
      <Spacer.V spacing={3} />
      <VDLButton variant="primary" text="Got it" onPress={onDismiss} />
    </Drawer>
  );
};

const styles = StyleSheet.create({ head: { alignItems: 'center' }, logo: { width: 80, height: 80 } });
