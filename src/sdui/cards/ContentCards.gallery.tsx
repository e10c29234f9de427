/*
 * Gallery examples of the content card, the promo content and the chip, each inside
 * SduiSurroundings. They share the constants at the top.
 */
import type { ServerIcon } from '../../design/server/SduiIcon';
import { LocalIconId } from '../../graphql/generated/schema';
import { SduiSurroundings } from '../testing/SduiSurroundings';
import { Chip } from './Chip';
import { SimpleContentCard } from './SimpleContentCard';
import { SimplePromoContent } from './SimplePromoContent';

const icon: ServerIcon = { __typename: 'LocalIcon', iconId: LocalIconId.Rocket };
const badge: ServerIcon = { __typename: 'RemoteIcon', assetUri: '/pictures/badge/stocks.svg' };
const disclosure = { text: 'Terms', url: 'https://example.com/terms' };
const texts = { title: 'Cash that earns', subtitle: 'Every day, without a minimum.' };

export const examples = {
  // The disclosure has a text and a url, so the link follows the subtitle. The chevron appears
  // although nothing happens on a press, because isChevronEnabled is left out.
  Card: () => (
    <SduiSurroundings>
      <SimpleContentCard uniqueId="a" icon={icon} {...texts} disclosure={disclosure} />
    </SduiSurroundings>
  ),
  'Card to dismiss': () => (
    <SduiSurroundings>
      <SimpleContentCard uniqueId="b" {...texts} canBeDismissed />
    </SduiSurroundings>
  ),
  // Subheader and body are both set, so the link appears twice.
  Promo: () => (
    <SduiSurroundings>
      <SimplePromoContent
        icon={badge}
        width={56}
        height={56}
        chip={{ title: 'New' }}
        header={texts.title}
        subheader="From this month"
        body={texts.subtitle}
        disclosures={disclosure}
      />
    </SduiSurroundings>
  ),
  // The first chip gets the default colour, the second one a colour for each mode.
  Chips: () => (
    <SduiSurroundings>
      <Chip title="New" icon={icon} />
      <Chip title="4.1 %" color={{ light: 'gold', dark: 'orange' }} />
    </SduiSurroundings>
  ),
};
