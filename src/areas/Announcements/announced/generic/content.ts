import type { ServerImage } from '../../../../design/server/SduiImage';
import type { UiAction } from '../../../../sdui/uiAction/types';

// Content of the generic drawer, as the service sends it. `type` says which kind a part is.

export type Header =
  | { type: 'SdUi/MoneyDisplay'; label?: string; money: number; imageAsset: ServerImage }
  | { type: 'SdUi/ReferralHeader'; imageAsset: ServerImage; pillText: string; video?: ServerImage }
  | { type: 'SdUi/ReferralConversionHeader'; label: string; imageAsset: ServerImage };

export type Title = string | { type: 'SdUi/BigAnnouncementHeadline'; value: string };

export type Body = string | { type: 'SdUi/BigAnnouncementBody'; value: string };

export type Footer =
  | { type: 'SdUi/ValueList'; values: Record<string, string> }
  | { type: 'SdUi/IconList'; title: string; values: { icon: ServerImage; label: string }[] };

export type LabeledAction = { label?: string; action?: UiAction };

export type DrawerContent = {
  category?: string;
  header?: Header;
  title?: Title;
  body?: Body;
  footer?: Footer;
  primaryAction?: LabeledAction;
  secondaryAction?: LabeledAction;
};
