import type { ComponentProps } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import type { LinkObject } from '../../../platform/referralLinks.types';
import { useYieldboxBranchOptions, yieldboxShareMessage } from './shareTexts';
import { type ShareEntryPoint, shareVelor } from './sharing';

const buttonTypes = { primary: Buttons.Primary, alternate: Buttons.Alternate, text: Buttons.Text };

export type ShareButtonProps = {
  text?: string;
  entryPoint?: ShareEntryPoint;
  contentId?: string;
  buttonType?: keyof typeof buttonTypes;
  shareMessage?: string;
  buttonProps?: ComponentProps<typeof Buttons.Primary> & ComponentProps<typeof Buttons.Text>;
  branchOptions?: LinkObject;
};

/** Shares the investor's referral link. */
export const ShareButton = ({
  text = 'Share Link',
  entryPoint,
  contentId,
  buttonType = 'primary',
  shareMessage,
  buttonProps,
  branchOptions,
}: ShareButtonProps) => {
  const dispatch = useDispatch();
  const ButtonLook = buttonTypes[buttonType];
  const onPress = () => {
    void dispatch(trackEvent('clicked-referral-share-link'));
    void logFailure(dispatch(shareVelor({ entryPoint, contentId, messageBody: shareMessage }, branchOptions)));
  };
  return (
    <FullStoryView name="invite-friends-btn">
      <ButtonLook active text={text} onPress={onPress} {...buttonProps} />
    </FullStoryView>
  );
};

/** Share button with the Yieldbox texts as defaults. */
export const ReferralsShareButton = ({
  shareMessage = yieldboxShareMessage,
  branchOptions,
  ...props
}: ShareButtonProps) => {
  const yieldboxOptions = useYieldboxBranchOptions();
  return (
    <ShareButton {...props} shareMessage={shareMessage} branchOptions={{ ...yieldboxOptions, ...branchOptions }} />
  );
};

export const ShareButtonIcon = () => (
  <VelorIcon.ShareBoxUp width={18} height={20} colorSetting="text.onButton.primary" />
);
