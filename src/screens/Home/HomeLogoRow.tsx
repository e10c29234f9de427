import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { VelorLogo } from '../../design/foundations/icons/VelorLogo';
import { Row } from '../../design/foundations/layout/Layout';

/** The top of the home: the logo, and what stands across from it. */
export const HomeLogoRow = ({ children }: PropsWithChildren) => (
  <Row.SpaceBetween style={styles.row}>
    <VelorLogo width={75} height={24} />
    {children}
  </Row.SpaceBetween>
);

const styles = StyleSheet.create({ row: { height: 56 } });
