import type { CustomUiActionId } from '../src/graphql/generated/schema.ts';
import type { ModalType } from '../src/navigation/globalModal.ts';
import type { MotifName } from './pictures/photo.ts';

// Building blocks of server-driven screens.

interface Themed {
  light: string;
  dark: string;
}

export const color = ({ light, dark }: Themed) => ({ __typename: 'UiColorLightDark' as const, light, dark });

export const plainColor = (value: string) => ({ __typename: 'UiColorDefault' as const, default: value });

export const gradient = (light: string[], dark: string[], angle = 180) => ({
  __typename: 'UiGradientLightDark' as const,
  light: { angle, colors: light, locations: light.map((_, place) => place / (light.length - 1)) },
  dark: { angle, colors: dark, locations: dark.map((_, place) => place / (dark.length - 1)) },
});

/** Addresses of pictures that the service draws, see `pictures/`. */
export const pictureOf = {
  /** Choose a motif by its meaning, described in `pictures/photo.ts`. */
  photo: (motif: MotifName | `${MotifName}-night`) => `/pictures/photo/${motif}.png`,
  /** The same motifs for a page header, fading into it. */
  header: (motif: MotifName) => ({
    light: `/pictures/header/${motif}.png`,
    dark: `/pictures/header/${motif}-night.png`,
  }),
  /** Background of a whole page. */
  backdrop: (motif: MotifName) => ({
    light: `/pictures/backdrop/${motif}.png`,
    dark: `/pictures/backdrop/${motif}-night.png`,
  }),
  portrait: (name: string) => `/pictures/portrait/${name}.png`,
  badge: (name: string) => `/pictures/badge/${encodeURIComponent(name)}.svg`,
  /** Wide drawings, by their names in `pictures/wideDrawings.ts`. */
  drawing: (name: string) => ({ light: `/pictures/drawing/${name}.svg`, dark: `/pictures/drawing/${name}@dark.svg` }),
  wordmark: { light: '/pictures/wordmark/light.svg', dark: '/pictures/wordmark/dark.svg' },
  /** Background for an amount. */
  confetti: { light: '/pictures/confetti/confetti-light.png', dark: '/pictures/confetti/confetti-dark.png' },
  /** A name in the icon set, such as "bank". */
  glyph: (name: string) => ({ light: `/pictures/glyph/${name}.svg`, dark: `/pictures/glyph/${name}@dark.svg` }),
};

/** Uses one picture for both light and dark mode. */
export const inBothThemes = (uri: string): Themed => ({ light: uri, dark: uri });

export const image = (uri: string | Themed, dimensions?: { width: number; height: number }) => ({
  assetUri:
    typeof uri === 'string'
      ? { __typename: 'ImageAssetUriDefault' as const, default: uri, dimensions }
      : { __typename: 'ImageAssetUriLightDark' as const, ...uri, dimensions },
});

/** Round logo of a company or a security. */
export const logo = (name: string) => image(pictureOf.badge(name), { width: 40, height: 40 });

export const glyphIcon = (name: string) => ({
  __typename: 'RemoteLightDarkIcon' as const,
  _origin: 'REMOTE_LIGHT_DARK',
  lightDarkAsset: pictureOf.glyph(name),
});

/** Icon with one drawing for both modes. */
export const plainIcon = (assetUri: string) => ({ __typename: 'RemoteIcon' as const, _origin: 'REMOTE', assetUri });

/** Dark icon for chips, which have a light background in both modes. */
export const chipIcon = (name: string) => plainIcon(pictureOf.glyph(name).light);

interface ActionExtras {
  analyticsEvent?: { eventName: string; properties?: object };
  promptSeenEvent?: { promptId: string };
}

/** Actions for a press. */
export const goTo = (screenId: string, params?: object, extras: ActionExtras = {}) => ({
  __typename: 'NavigateToScreenUiAction' as const,
  _actionType: 'NAVIGATE_TO_SCREEN',
  destination: { screenId, params },
  ...extras,
});
export const custom = (customActionId: CustomUiActionId, params: object = {}, extras: ActionExtras = {}) => ({
  __typename: 'CustomUiAction' as const,
  _actionType: 'CUSTOM',
  customActionId,
  params,
  ...extras,
});
export const startFunding = (fundingFlow: string, params: object) => ({
  __typename: 'StartFundingFlowUiAction' as const,
  _actionType: 'START_FUNDING_FLOW',
  fundingFlow,
  params,
});
export const openLink = (uri: string) => ({
  __typename: 'NavigateToExternalLinkUiAction' as const,
  _actionType: 'NAVIGATE_TO_EXTERNAL_LINK',
  uri,
});
export const openText = (...paragraphs: Paragraph[]) => ({
  __typename: 'OpenRichTextDrawerUiAction' as const,
  _actionType: 'OPEN_RICH_TEXT_DRAWER',
  richText: richText(...paragraphs),
});
export const openDrawer = (drawerId: string, props: object = {}) => ({
  __typename: 'OpenDrawerUiAction' as const,
  _actionType: 'OPEN_DRAWER',
  drawer: { drawerId, props },
});
/** Opens an overlay above the whole app. Its keys are in `src/navigation/globalModal.ts`. */
export const openModal = (modalType: ModalType) => ({
  __typename: 'OpenGlobalModalUiAction' as const,
  _actionType: 'OPEN_GLOBAL_MODAL',
  modalType,
});
export const playVideo = (videoUrl: string) => ({
  __typename: 'PlayVideoUiAction' as const,
  _actionType: 'PLAY_VIDEO',
  videoUrl,
});
export const doNothing = { __typename: 'DoNothingUiAction' as const, _actionType: 'DO_NOTHING' };

type Option = [value: string, title: string, subtitle?: string];

export const optionsOf = (...options: Option[]) =>
  options.map(([value, title, subtitle]) => ({ value, title, subtitle }));

/** Form element. Recorded replies omit its answer. */
export const formElement = <Name extends string, Fields extends object>(
  __typename: Name,
  ref: string,
  fields: Fields,
) => ({ __typename, ref, hideFromFullStory: true, ...fields });

interface TextNode {
  nodeType: string;
  data: object;
  content?: TextNode[];
  value?: string;
  marks?: object[];
}

type Paragraph = string | { heading: string };

/** Rich text of plain paragraphs and headings. */
export const richText = (...paragraphs: Paragraph[]) => {
  const block = (nodeType: string, content: TextNode[]): TextNode => ({ nodeType, data: {}, content });
  const text = (value: string): TextNode => ({ nodeType: 'text', data: {}, value, marks: [] });
  return {
    json: block(
      'document',
      paragraphs.map((paragraph) =>
        typeof paragraph === 'string'
          ? block('paragraph', [text(paragraph)])
          : block('heading-3', [text(paragraph.heading)]),
      ),
    ),
    links: { assets: [] },
  };
};
