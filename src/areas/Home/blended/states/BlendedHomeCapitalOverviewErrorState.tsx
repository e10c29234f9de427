/*
 * Draws a maintenance banner, an info line and a list of accounts without balances. The content
 * comes from a query, with built-in texts for whatever it doesn't supply, so the screen is
 * complete while that query is running and after it has failed. The flag sduiBannerEnabled governs
 * only a part of the server's content, and the rest is used whenever it is there.
 */
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '../../../../core/format/dateFormat';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiImage, type ServerImage } from '../../../../design/server/SduiImage';
import { useMaintenanceBannerContentQuery } from '../../../../graphql/generated/operations';
import { AccountCapitalUnavailable } from '../../account/AccountCapitalUnavailable';
import { PlaceholderAccounts } from './PlaceholderAccounts';

/**
 * These step in one by one, not as a set: a notice with a title but a null message shows the
 * server's title above the message from here.
 */
const ownTexts = {
  title: 'Undergoing Maintenance',
  message:
    'We are currently experiencing issues with a market data provider that may temporarily impact live market data.',
  infoText: 'Your funds are safe. We are unable to display your account balances while undergoing maintenance.',
  tapMessage: 'Accounts are unavailable during maintenance. Check back later.',
};

interface MaintenanceBannerProps {
  title: string;
  message: string;
  lastUpdated: string;
  /**
   * Without an icon the banner starts with its title.
   */
  icon?: ServerImage | null;
}

const MaintenanceBanner = ({ title, message, lastUpdated, icon }: MaintenanceBannerProps) => (
  <View style={[styles.banner, { borderColor: useColor('surface.divider') }]}>
    {icon && <SduiImage imageAsset={icon} width={32} height={32} style={styles.icon} />}
    <VelorText.SubtitleOne centered>{title}</VelorText.SubtitleOne>
    <VelorText.BodyOne centered>{message}</VelorText.BodyOne>
    <VelorText.Caption color="text.secondary">{lastUpdated}</VelorText.Caption>
  </View>
);

/** Replaces total and accounts while they can't be shown, because of maintenance or an error. */
export const BlendedHomeCapitalOverviewErrorState = ({
  sduiBannerEnabled = false,
}: {
  /**
   * While this is false, title, message, time and info text are the built-in ones, even if a
   * notice has loaded.
   */
  sduiBannerEnabled?: boolean;
}) => {
  // The query runs whatever the flag says, because icon, accounts and tapMessage are read from
  // notice directly. Reading them from announced would empty the account list while the flag is
  // off.
  const notice = useMaintenanceBannerContentQuery().data?.maintenanceBanner;
  // Undefined with the flag off, which sends each optional read of it below to its fallback.
  const announced = sduiBannerEnabled ? notice : undefined;
  // With a timestamp the banner tells the time that has passed since then. Without one, and so
  // also with the flag off, it reads "Last updated now".
  const timestamp = announced?.config?.timestamp;
  return (
    <>
      <Spacer.V spacing={5} />
      <MaintenanceBanner
        title={announced?.title ?? ownTexts.title}
        message={announced?.message ?? ownTexts.message}
        lastUpdated={`Last updated ${timestamp ? dateFormat.readableDurationSince(timestamp) : 'now'}`}
        icon={notice?.icon}
      />
      <Spacer.V spacing={6} />
      <AccountCapitalUnavailable />
      <Spacer.V spacing={4} />
      <Row style={styles.info}>
        <VelorIcon.InformationCircle width={16} height={16} />
        <VelorText.Caption style={styles.infoText}>{announced?.infoText ?? ownTexts.infoText}</VelorText.Caption>
      </Row>
      <PlaceholderAccounts accounts={notice?.accounts} toastMessage={notice?.tapMessage ?? ownTexts.tapMessage} />
    </>
  );
};

const styles = StyleSheet.create({
  banner: { borderWidth: 1, borderRadius: 4, padding: 20, alignItems: 'center', gap: 8 },
  icon: { width: 32, height: 32 },
  info: { gap: 8 },
  infoText: { flex: 1 },
});
