/*
 * Picks the header component by the type the service sent and maps the fields to its props. An
 * unknown type goes to Unhandled, so a newer variant needs a case here.
 */
import { DrawerMoneyDisplay } from '../DrawerMoneyDisplay';
import { ReferralConversionHeader } from '../ReferralConversionHeader';
import { ReferralSplashHeader } from '../SplashHeader';
import type { Header } from './content';
import { Unhandled } from './Unhandled';

export const AnnouncementHeader = (header: Header) => {
  switch (header.type) {
    case 'SdUi/MoneyDisplay':
      return <DrawerMoneyDisplay label={header.label} money={header.money} imageAsset={header.imageAsset} />;
    case 'SdUi/ReferralHeader':
      return <ReferralSplashHeader imageAsset={header.imageAsset} pillText={header.pillText} video={header.video} />;
    // This component calls its heading text, while the service sends it as label.
    case 'SdUi/ReferralConversionHeader':
      return <ReferralConversionHeader text={header.label} imageAsset={header.imageAsset} />;
    default:
      return <Unhandled part="header" type={(header as { type: unknown }).type} />;
  }
};
