import {
  AlternateButton,
  AsyncButton,
  BorderButton,
  DestructiveButton,
  PrimaryButton,
  TertiaryButton,
} from './ActionButtons';
import { CircleArrowButton, CircleIconButton, CircleVideoButton } from './CircleButtons';
import { PillButton } from './PillButton';
import { BackArrowButton, BannerButton, BorderedWithIconButton, GDAButton, IconButton } from './ShapedButtons';
import { CTAText, LinkButton, TextButton } from './TextButtons';

export const Buttons = {
  Async_DEPRECATED: AsyncButton,
  Primary: PrimaryButton,
  Alternate: AlternateButton,
  Banner: BannerButton,
  Border: BorderButton,
  Destructive: DestructiveButton,
  GDA: GDAButton,
  CircleIcon: CircleIconButton,
  CircleArrow: CircleArrowButton,
  CircleVideo: CircleVideoButton,
  Pill: PillButton,
  Text: TextButton,
  Link: LinkButton,
  Icon: IconButton,
  BorderedWithIcon: BorderedWithIconButton,
  CTAText,
  BackArrow: BackArrowButton,
  Tertiary: TertiaryButton,
};
