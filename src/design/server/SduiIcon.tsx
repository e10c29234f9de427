/*
 * Draws icons described by the service, which are either bundled glyphs chosen by id or pictures
 * loaded from a URL. An icon is first resolved to something this app can draw, following its
 * fallbacks, and then handed to the matching component. Icons that can't be resolved are reported
 * and draw nothing. The GraphQL fragments ask for the fields that this choice depends on, above
 * all `__typename`.
 */
import { throwErrorSafe, UnreachableCaseError } from '../../core/reporting/errors';
import type {
  LocalIconFieldsFragment,
  RemoteIconFieldsFragment,
  RemoteLightDarkIconFieldsFragment,
} from '../../graphql/generated/operations';
import type { LocalIconId } from '../../graphql/generated/schema';
import { type FragmentType, graphql } from '../../graphql/generated/typed';
import type { IconProps } from '../foundations/icons/Glyph';
import { glyphs } from '../foundations/icons/glyphs.data';
import { themedIcon } from '../foundations/icons/themedIcon';
import { useLightOrDark } from '../foundations/theme/colors';
import { ContentImage } from './ContentImage';
import { RemoteSvg } from './RemoteSvg';

export const LocalIconFields_Fragment = graphql(`
  fragment LocalIconFields_Fragment on LocalIcon {
    __typename
    iconId
  }
`);

export const RemoteIconFields_Fragment = graphql(`
  fragment RemoteIconFields_Fragment on RemoteIcon {
    __typename
    assetUri
  }
`);

export const RemoteLightDarkIconFields_Fragment = graphql(`
  fragment RemoteLightDarkIconFields_Fragment on RemoteLightDarkIcon {
    __typename
    lightDarkAsset {
      light
      dark
    }
  }
`);

export const IconFields_Fragment = graphql(`
  fragment IconFields_Fragment on Icon {
    ...LocalIconFields_Fragment
    ...RemoteIconFields_Fragment
    ...RemoteLightDarkIconFields_Fragment
  }
`);

type RemoteIcon = RemoteIconFieldsFragment | RemoteLightDarkIconFieldsFragment;

/** An icon as sent by the service. */
export type ServerIcon = (LocalIconFieldsFragment | RemoteIcon) & { fallback?: ServerIcon | null };

/**
 * The keys are the ids that the service sends. `satisfies` makes the type check fail when an id of
 * the schema has no picture here, and still keeps the exact type of the entries.
 */
export const LocalIconComponents = {
  BarChart: themedIcon(glyphs['chart-bar']),
  BubbleChart: themedIcon(glyphs['chart-scatter']),
  BuildingBlocks: themedIcon(glyphs.stack),
  Calendar: themedIcon(glyphs['calendar-blank']),
  CircularArrowsCircle: themedIcon(glyphs['arrows-clockwise']),
  Clock: themedIcon(glyphs.clock),
  ClockRewind: themedIcon(glyphs['clock-counter-clockwise']),
  ColoredDollarSignCircle: themedIcon(glyphs['currency-circle-dollar/fill']),
  DollarSignCircle: themedIcon(glyphs['currency-circle-dollar']),
  PercentageSign: themedIcon(glyphs.percent),
  PieChart: themedIcon(glyphs['chart-pie-slice']),
  RemoveSign: themedIcon(glyphs['minus-circle']),
  Rocket: themedIcon(glyphs['rocket-launch']),
  Target: themedIcon(glyphs.target),
  Warning: themedIcon(glyphs.warning),
  WarningSign: themedIcon(glyphs.warning),
} satisfies Record<LocalIconId, unknown>;

/**
 * `Picture` exists just on resolved local icons, so its presence tells them apart from remote
 * ones.
 */
type RenderableIcon = RemoteIcon | (LocalIconFieldsFragment & { Picture: (typeof LocalIconComponents)[LocalIconId] });

/** The icon, or its first fallback that this app version supports. */
export const getRenderableIcon = (icon: ServerIcon): RenderableIcon | undefined => {
  // Remote icons are accepted as they are, without a look at their URL or their fallback.
  if (icon.__typename === 'RemoteIcon' || icon.__typename === 'RemoteLightDarkIcon') return icon;
  // The types rule this out, but a newer service may send a kind that this version doesn't know.
  if (icon.__typename !== 'LocalIcon') {
    throwErrorSafe(new UnreachableCaseError(icon, `Got icon with unsupported type: ${JSON.stringify(icon)}`));
    return undefined;
  }
  // Checks own keys, so an id such as 'toString' doesn't match something inherited from the
  // prototype.
  if (icon.iconId && Object.hasOwn(LocalIconComponents, icon.iconId)) {
    return { ...icon, Picture: LocalIconComponents[icon.iconId] };
  }
  // Fallbacks may be nested: an unknown id with the fallback 'Rocket' resolves to the rocket, and
  // a chain that ends without a match gives undefined.
  return icon.fallback ? getRenderableIcon(icon.fallback) : undefined;
};

const RemotePicture = ({ uri, ...props }: IconProps & { uri?: string | null }) => {
  // SVGs need their own renderer, which also receives the remaining props, such as `fill`. Bitmaps
  // below take just the size.
  if (uri?.endsWith('.svg')) return <RemoteSvg {...props} uri={uri} />;
  const { width = 24, height = 24 } = props;
  return (
    <ContentImage source={{ uri }} resizeMode="contain" style={{ width: Number(width), height: Number(height) }} />
  );
};

/**
 * A component of its own because it calls a hook, which `SduiIcon` could not do after its early
 * returns.
 */
const LightDarkPicture = ({ icon, ...props }: IconProps & { icon: RemoteLightDarkIconFieldsFragment }) => (
  <RemotePicture {...props} uri={useLightOrDark(icon.lightDarkAsset?.light, icon.lightDarkAsset?.dark)} />
);

export const SduiIcon = ({ icon, ...props }: IconProps & { icon: ServerIcon }) => {
  const found = getRenderableIcon(icon);
  if (!found) {
    // The whole icon goes into the message, including the fallbacks that were tried.
    throwErrorSafe(new Error(`Unable to find icon to render for ${JSON.stringify(icon)}`));
    return null;
  }
  // Must come before the `__typename` checks: once local icons are handled, the two remote kinds
  // remain.
  if ('Picture' in found) return <found.Picture {...props} />;
  if (found.__typename === 'RemoteIcon') return <RemotePicture {...props} uri={found.assetUri} />;
  return <LightDarkPicture {...props} icon={found} />;
};

type FragmentSduiIconProps = IconProps & { icon: FragmentType<typeof IconFields_Fragment> };

/** `SduiIcon` for typed fragment data. */
export const FragmentSduiIcon = ({ icon, ...props }: FragmentSduiIconProps) => {
  // Fragment types hide the fields, but they are there at runtime.
  const data = icon as unknown as ServerIcon;
  // Checked at runtime because the cast above proves nothing about the data. Fallbacks are not
  // checked here but when `getRenderableIcon` reaches them.
  const kinds: unknown[] = ['LocalIcon', 'RemoteIcon', 'RemoteLightDarkIcon'];
  if (kinds.includes(data.__typename)) return <SduiIcon {...props} icon={data} />;
  const json = JSON.stringify(data);
  // A missing `__typename` points to a query that didn't ask for it, an unknown one to a kind of
  // icon that isn't supported, hence two messages.
  throwErrorSafe(
    data.__typename
      ? new UnreachableCaseError(data as never, `Got icon with unsupported type: ${json}`)
      : new Error(`Missing __typename for icon ${json}`),
  );
  return null;
};
