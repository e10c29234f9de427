import { contentUrl } from '../../../core/config/config';
import { useUserName } from '../../../core/user/selectors';
import type { LinkObject } from '../../../platform/referralLinks.types';

// Texts of invitations, and of the link previews that invited people see.

export const defaultShareMessage =
  "Invest with Velor and you'll and you'll earn an extra $50 when you make your first deposit!";

export const yieldboxShareMessage = `Check out Yieldbox on Velor! It's a low risk way to grow your cash.

✅ Earn up to 5%+ yield
✅ No lockups on your money
✅ No platform fees
✅ Tax benefits

Sign up with my link and you'll earn an extra $50 when you make your first deposit!`;

export const levelfillShareMessage = `Put your idle cash to work with Levelfills from Velor. It's a low risk way to grow your cash.

✅ Earn over 5%+ yield

✅ No lockups on your money

✅ No platform fees

Sign up with my link and you'll earn an extra $50 when you make your first deposit!`;

export const reminderShareMessage = 'Still interested in joining me as an investor at Velor?';

export const getYieldboxBranchOptions = (inviterName?: string | null): LinkObject => ({
  title: inviterName
    ? `${inviterName} invited you to grow your cash with Yieldbox`
    : 'Grow your cash with Yieldbox on Velor',
  contentImageUrl: `${contentUrl}/yieldbox/yieldbox_og_image.png`,
  contentDescription:
    "Your Money's Best Interest? More Interest. We'll automatically move your money to the highest yielding cash option on Velor based on your tax situation.",
});

export const useYieldboxBranchOptions = () => getYieldboxBranchOptions(useUserName());
