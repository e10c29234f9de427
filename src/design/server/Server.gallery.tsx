/*
 * Collects examples of the components that draw content from the service, exported by name as
 * components without props. They share a few sample values, and the drawings are data URLs, so
 * nothing has to come from a server.
 */
import { View } from 'react-native';

import type { LocalIconId } from '../../graphql/generated/schema';
import { VelorText } from '../foundations/text/Text';
import { AssetClassHeaderBackground } from './AssetClassHeaderBackground';
import { SduiGradient } from './SduiGradient';
import { LocalIconComponents, SduiIcon } from './SduiIcon';
import { SduiImage } from './SduiImage';
import { StackedStrategyIcons } from './StackedStrategyIcons';
import { StrategyIcon } from './StrategyIcon';
import { WideDrawing } from './WideDrawing';

/**
 * Encoding is needed because the `#` of a colour would otherwise start the URL's fragment. The
 * result doesn't end in `.svg`, so the icon and image components treat it as a bitmap source.
 */
const drawing = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="200" height="100"><circle cx="150" cy="50" r="45" fill="${color}"/></svg>`)}`;

/**
 * Has no `__typename`, which is enough for `SduiImage` because it looks at the keys.
 */
const picture = { assetUri: { light: drawing('#456BF2'), dark: drawing('#9CA9F6') } };
const gradient = {
  light: { colors: ['#CAF8EC', '#4FE8C1'], angle: 90 },
  dark: { colors: ['#33584E', '#23A987'], angle: 90 },
};

/**
 * Takes the ids from the component table, so a new icon shows up here by itself.
 */
const LocalIcons = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
    {(Object.keys(LocalIconComponents) as LocalIconId[]).map((iconId) => (
      <SduiIcon key={iconId} icon={{ __typename: 'LocalIcon', iconId }} width={24} height={24} />
    ))}
  </View>
);

const RemoteIcon = () => (
  <SduiIcon
    icon={{
      __typename: 'RemoteLightDarkIcon',
      lightDarkAsset: { __typename: 'IconUriLightDark', ...picture.assetUri },
    }}
    width={48}
    height={24}
  />
);

const Picture = () => <SduiImage imageAsset={picture} style={{ width: 200, height: 100 }} />;

/**
 * `undefined` shows the default direction, which should look different from 0, where the gradient
 * runs upwards.
 */
const angles = [undefined, 0, 45, 90];
const Gradients = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    {angles.map((angle) => (
      <SduiGradient
        key={String(angle)}
        gradient={{ default: { colors: ['#FFFFFF', '#456BF2'], angle } }}
        style={{ width: 60, height: 60 }}
      >
        <VelorText.Caption overrideColor="#202124">{angle ?? 'none'}</VelorText.Caption>
      </SduiGradient>
    ))}
  </View>
);

/**
 * `as const` keeps the literal types that the icon union needs.
 */
const rocket = { __typename: 'LocalIcon', iconId: 'Rocket' } as const;
const blue = { default: '#A9C1FF' };
/**
 * Shows a filled circle, an outlined one with a faint icon, and a stack. The cast is there because
 * plain objects don't have the masked fragment type.
 */
const StrategyIcons = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    <StrategyIcon icon={rocket} iconBackgroundColor={blue} />
    <StrategyIcon icon={rocket} iconBorderColor={{ default: '#9D9EA2' }} iconColor="#9D9EA2" iconOpacity={0.4} />
    <StackedStrategyIcons icons={[rocket, rocket] as object[]} variant="small" iconBackgroundColor={blue} />
  </View>
);

/**
 * The drawing has no viewBox, so its ratio comes from its size: 100 / 200 = 0.5, or 150 high at
 * this width.
 */
const Wide = () => <WideDrawing uri={picture.assetUri.light} width={300} />;

const Header = () => <AssetClassHeaderBackground height={150} gradient={gradient} image={picture} />;

export const examples = { LocalIcons, RemoteIcon, Picture, Gradients, StrategyIcons, Wide, Header };
