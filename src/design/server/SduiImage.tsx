/*
 * Draws images described by the service, which come with a single URL or with one for each theme
 * mode. A hook picks the URL for the current mode, and its ending then decides between the SVG
 * renderer and the bitmap component. Typed fragment data is unmasked and its `__typename` checked
 * before it takes the same path. Data of an unsupported shape is reported, whereas a missing image
 * passes silently in the plain components.
 */
import type { PropsWithChildren } from 'react';
import { type ImageResizeMode, type ImageStyle, type StyleProp, StyleSheet, View, type ViewProps } from 'react-native';

import { throwErrorSafe, UnreachableCaseError } from '../../core/reporting/errors';
import { type FragmentType, graphql } from '../../graphql/generated/typed';
import type { IconProps } from '../foundations/icons/Glyph';
import { useTheme } from '../foundations/theme/useTheme';
import { ContentImage } from './ContentImage';
import { RemoteSvg } from './RemoteSvg';

export const ImageAssetDefaultFields_Fragment = graphql(`
  fragment ImageAssetDefaultFields_Fragment on ImageAssetUriDefault {
    __typename
    default
  }
`);

export const ImageAssetLightDarkFields_Fragment = graphql(`
  fragment ImageAssetLightDarkFields_Fragment on ImageAssetUriLightDark {
    __typename
    light
    dark
  }
`);

export const ImageAssetFields_Fragment = graphql(`
  fragment ImageAssetFields_Fragment on ImageAsset {
    __typename
    assetUri {
      ...ImageAssetDefaultFields_Fragment
      ...ImageAssetLightDarkFields_Fragment
    }
  }
`);

/**
 * The fragments above don't request dimensions, so they are present just when a query adds them.
 */
type Dimensions = { width: number | null; height: number | null };

type AssetUri = {
  __typename?: string;
  default?: string | null;
  light?: string | null;
  dark?: string | null;
  dimensions?: Dimensions | null;
};

/** An image as sent by the service: one URL, or one per theme mode. */
export type ServerImage = { assetUri: AssetUri | null };

export const useSduiImageAssetUri = (imageAsset?: ServerImage | null) => {
  const { mode } = useTheme();
  // Having no image is a normal case and isn't reported.
  if (!imageAsset) return undefined;
  const { assetUri } = imageAsset;
  // The shape is recognised by its keys, so objects without a `__typename` work too. A key whose
  // value is null gives undefined without a report.
  if (assetUri && 'default' in assetUri) return assetUri.default ?? undefined;
  // The modes are named like the fields, so `mode` serves as the key.
  if (assetUri && 'light' in assetUri && 'dark' in assetUri) return assetUri[mode] ?? undefined;
  // Reached when `assetUri` is null or has neither shape.
  throwErrorSafe(
    new UnreachableCaseError(assetUri as never, `Got unsupported assetUri: "${JSON.stringify(assetUri)}"`),
  );
  return undefined;
};

type ImageFragment = FragmentType<typeof ImageAssetFields_Fragment>;

// Fragment types hide the fields, but they are there at runtime.
const unmasked = (image?: ImageFragment | null) => image as unknown as ServerImage | null | undefined;

/**
 * Returns a function so that a component can resolve several images, for example in a loop, with a
 * single hook call. Unlike `useSduiImageAssetUri`, it goes by `__typename` and returns undefined
 * for unknown data without reporting it.
 */
export const useGetAssetUriFromFieldsFragment = () => {
  const { mode } = useTheme();
  return (image?: ImageFragment | null) => {
    const assetUri = unmasked(image)?.assetUri;
    if (assetUri?.__typename === 'ImageAssetUriDefault') return assetUri.default ?? undefined;
    if (assetUri?.__typename === 'ImageAssetUriLightDark') return assetUri[mode] ?? undefined;
    return undefined;
  };
};

type SduiImageProps = Omit<IconProps, 'style'> & {
  imageAsset?: ServerImage | null;
  resizeMode?: ImageResizeMode;
  /** For bitmap images only: SVGs use the other props. */
  style?: StyleProp<ImageStyle>;
};

/**
 * Turns null into undefined, since styles have no null sizes. Without dimensions the result is
 * empty, which a style array ignores.
 */
const sizeOf = (dimensions?: Dimensions | null) =>
  dimensions && { width: dimensions.width ?? undefined, height: dimensions.height ?? undefined };

export const SduiImage = ({ imageAsset, resizeMode, style, ...props }: SduiImageProps) => {
  const uri = useSduiImageAssetUri(imageAsset);
  // An SVG takes its size from the `width` and `height` props, so `style` and `resizeMode` are not
  // passed on.
  if (uri?.endsWith('.svg')) return <RemoteSvg {...props} uri={uri} />;
  // The dimensions come after `style`, so a size from the service overrides the caller's.
  return (
    <ContentImage
      accessibilityLabel={props.accessibilityLabel}
      source={{ uri }}
      resizeMode={resizeMode}
      style={[style, sizeOf(imageAsset?.assetUri?.dimensions)]}
    />
  );
};

type SduiImageBackgroundProps = PropsWithChildren<Omit<ViewProps, 'style'>> &
  Pick<SduiImageProps, 'imageAsset' | 'resizeMode' | 'style'>;

/** An image behind its children that fills its parent. */
export const SduiImageBackground = ({
  imageAsset,
  resizeMode,
  style,
  children,
  ...props
}: SduiImageBackgroundProps) => {
  const uri = useSduiImageAssetUri(imageAsset);
  if (uri?.endsWith('.svg')) {
    // The children are still rendered, just without an image behind them.
    throwErrorSafe(new Error('SduiImageBackground does not currently support svg assets'));
    return <View {...props}>{children}</View>;
  }
  // There is no wrapper, so the image fills the parent of this component and the children,
  // rendered later, lie on top.
  return (
    <>
      <ContentImage source={{ uri }} resizeMode={resizeMode} style={[StyleSheet.absoluteFill, style]} />
      {children}
    </>
  );
};

type FragmentSduiImageProps = Omit<SduiImageProps, 'imageAsset'> & { image?: ImageFragment | null };

/** `SduiImage` for typed fragment data. */
export const FragmentSduiImage = ({ image, ...props }: FragmentSduiImageProps) => {
  const data = unmasked(image);
  const type = data?.assetUri?.__typename;
  // `SduiImage` goes by keys, but fragment data must also name its type. A missing image therefore
  // ends up in the report below, unlike in `SduiImage`.
  if (type === 'ImageAssetUriDefault' || type === 'ImageAssetUriLightDark') {
    return <SduiImage {...props} imageAsset={data} />;
  }
  const json = JSON.stringify(image);
  throwErrorSafe(
    type
      ? new UnreachableCaseError(type as never, `Got icon with unsupported type: ${json}`)
      : new Error(`Missing __typename for icon ${json}`),
  );
  return null;
};
