import { type ComponentType, Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { OrrinSignatureSVG } from './OrrinSignatureSVG';

type IconRowProps = { Icon: ComponentType<{ width?: number; height?: number }>; title: string; subtitle: string };

const promises: IconRowProps[] = [
  {
    Icon: VelorIcon.Invest,
    title: 'Access to diverse investments.',
    subtitle: 'Our goal is to provide access to opportunities traditionally reserved for the ultra wealthy.',
  },
  {
    Icon: VelorIcon.Filter,
    title: 'Transparency into our decisions.',
    subtitle: 'Fees, portfolio performance, market updates - we will keep you in the loop.',
  },
  {
    Icon: VelorIcon.Account,
    title: 'A team of humans, not robots.',
    subtitle: 'Our Customer Support and Investor Relations team are here to help.',
  },
];

export const IconRow = ({ Icon, title, subtitle }: IconRowProps) => (
  <View style={styles.row}>
    <Icon width={32} height={32} />
    <Spacer.H spacing={6} />
    <View style={styles.text}>
      <VelorText.Heading3>{title}</VelorText.Heading3>
      <Spacer.V spacing={1} />
      <VelorText.Caption>{subtitle}</VelorText.Caption>
    </View>
  </View>
);

export const Promises = () => (
  <View>
    <Spacer.V spacing={8} />
    {promises.map((promise) => (
      <Fragment key={promise.title}>
        <IconRow {...promise} />
        <Spacer.V spacing={8} />
      </Fragment>
    ))}
    <Spacer.V spacing={0.25} variant="divider" />
  </View>
);

export const Signature = () => (
  <View style={styles.signature}>
    <VelorText.Caption color="text.primary">Let’s get started,</VelorText.Caption>
    <Spacer.V spacing={5} />
    <OrrinSignatureSVG />
    <Spacer.V spacing={5} />
    <VelorText.Caption>Orrin Vale - Chief Investment Officer</VelorText.Caption>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1 },
  signature: { alignItems: 'center' },
});
