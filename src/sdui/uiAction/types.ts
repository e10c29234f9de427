import type { UiActionFieldsFragment } from '../../graphql/generated/operations';
import type { JsonObject } from '../../utils/json';
import type { RichText } from '../richText/types';

export type UiActionKind = UiActionFieldsFragment['__typename'];

type Fields = {
  NavigateToScreenUiAction: { destination?: { screenId?: string | null; params?: unknown } | null };
  CustomUiAction: { customActionId?: string | null; params?: unknown };
  NavigateToExternalLinkUiAction: { uri?: string | null };
  NavigateToSectionGroupStrategyScreenUiAction: { sectionGroupId?: string | null; sectionId?: string | null };
  StartFundingFlowUiAction: { fundingFlow?: string | null; params?: unknown };
  OpenDrawerUiAction: { drawer?: { drawerId?: string | null; props?: unknown } | null };
  OpenRichTextDrawerUiAction: { richText?: RichText | null };
  PlayVideoUiAction: { videoUrl?: string | null };
  OpenGlobalModalUiAction: { modalType?: string | null };
  DoNothingUiAction: object;
};

/** An action of one kind. Its fields must be checked before use. */
export type UiActionOf<Kind extends UiActionKind> = {
  __typename: Kind;
  analyticsEvent?: { eventName?: string | null; properties?: unknown } | null;
  /** Prompt (a banner, card or announcement) that counts as seen after the action. */
  promptSeenEvent?: { promptId?: string | null } | null;
} & Fields[Kind];

/** An action from the service, for example for a button. */
export type UiAction = { [Kind in UiActionKind]: UiActionOf<Kind> }[UiActionKind];

export type HandleUiAction = (
  action: UiAction | null | undefined,
  /** Added to the action's event. They override its own properties. */
  properties?: JsonObject,
  /** User input on the page. Only used to continue a rollover. */
  parameters?: JsonObject,
) => unknown;
