// The pieces of which server-driven screens are made.

export interface Themed {
  light: string;
  dark: string;
}

export const color = ({ light, dark }: Themed) => ({ __typename: 'UiColorLightDark', light, dark });

export const gradient = (light: string[], dark: string[], angle = 180) => ({
  __typename: 'UiGradientLightDark',
  light: { angle, colors: light, locations: light.map((_, place) => place / (light.length - 1)) },
  dark: { angle, colors: dark, locations: dark.map((_, place) => place / (dark.length - 1)) },
});

/** Drawings of the service's own, at an address under which `pictures/` makes them. */
export const pictureOf = {
  photo: (name: string) => `/pictures/photo/${name}.png`,
  badge: (name: string) => `/pictures/badge/${name}.svg`,
  /** One of the drawings named in `pictures/glyphs.ts`. */
  glyph: (name: string) => ({ light: `/pictures/glyph/${name}.svg`, dark: `/pictures/glyph/${name}@dark.svg` }),
};

export const image = (uri: string | Themed, dimensions?: { width: number; height: number }) => ({
  assetUri:
    typeof uri === 'string'
      ? { __typename: 'ImageAssetUriDefault', default: uri, dimensions }
      : { __typename: 'ImageAssetUriLightDark', ...uri, dimensions },
});

export const remoteIcon = (assetUri: string) => ({ __typename: 'RemoteIcon', assetUri });
export const glyphIcon = (name: string) => ({
  __typename: 'RemoteLightDarkIcon',
  lightDarkAsset: pictureOf.glyph(name),
});
export const localIcon = (iconId: string) => ({ __typename: 'LocalIcon', iconId });

interface ActionExtras {
  analyticsEvent?: { eventName: string; properties?: object };
  promptSeenEvent?: { promptId: string };
}

export const goTo = (screenId: string, params?: object, extras: ActionExtras = {}) => ({
  __typename: 'NavigateToScreenUiAction',
  destination: { screenId, params },
  ...extras,
});
export const custom = (customActionId: string, params: object = {}, extras: ActionExtras = {}) => ({
  __typename: 'CustomUiAction',
  customActionId,
  params,
  ...extras,
});
export const openLink = (uri: string) => ({ __typename: 'NavigateToExternalLinkUiAction', uri });
export const doNothing = { __typename: 'DoNothingUiAction' };

interface TextNode {
  nodeType: string;
  data: object;
  content?: TextNode[];
  value?: string;
  marks?: object[];
}

/** A rich text of plain paragraphs. */
export const richText = (...paragraphs: string[]) => {
  const block = (nodeType: string, content: TextNode[]): TextNode => ({ nodeType, data: {}, content });
  const text = (value: string): TextNode => ({ nodeType: 'text', data: {}, value, marks: [] });
  return {
    json: block(
      'document',
      paragraphs.map((paragraph) => block('paragraph', [text(paragraph)])),
    ),
    links: { assets: [] },
  };
};
