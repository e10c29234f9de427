import type { UiActionFieldsFragment } from '../../graphql/generated/operations';
import type { JsonObject } from '../json';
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

/** An action of one kind, as far as it can be trusted before it was checked. */
export type UiActionOf<Kind extends UiActionKind> = {
  __typename: Kind;
  analyticsEvent?: { eventName?: string | null; properties?: unknown } | null;
  /** The banner, card or announcement that counts as seen once its action ran. */
  promptSeenEvent?: { promptId?: string | null } | null;
} & Fields[Kind];

/** What a press on something that the service described is to do. */
export type UiAction = { [Kind in UiActionKind]: UiActionOf<Kind> }[UiActionKind];

export type HandleUiAction = (
  action: UiAction | null | undefined,
  /** Added to the event that the action sends; these win over its own. */
  properties?: JsonObject,
  /** What the user typed on the page; only the continuing of a rollover takes it. */
  parameters?: JsonObject,
) => unknown;
