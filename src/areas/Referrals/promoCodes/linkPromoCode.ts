import { generalLogger } from '../../../core/reporting/loggers';
import { POST, type Reply } from '../../../core/rest/client';
import { pathSegment } from '../../../core/rest/pathSegment';
import { change } from '../../../core/submission/change';
import { accepted, Refusal } from '../../../core/submission/judge';
import { lostAnswerText } from '../../../core/submission/lostAnswer';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { type PromoClaim, requestPromoClaimForUser } from '../shared/promoClaim';

type LinkReply = Reply & { claim?: PromoClaim | null };

/**
 * Links a promo code to the user. After any failure, looks up the user's promotion: the response may have been lost, or
 * another tab may have linked a code.
 */
export const linkPromoCode = (code: string) =>
  change<PromoClaim>({
    send: async () => {
      const reply = await POST<LinkReply>(`/promo-codes/${pathSegment(code)}/link`, {}, SAFE_TO_RETRY);
      try {
        const { claim } = accepted(reply);
        if (claim) return claim;
        throw new Refusal();
      } catch (error) {
        generalLogger.error('Error validating promo code', error);
        throw error;
      }
    },
    lookUp: requestPromoClaimForUser,
    unknown: lostAnswerText('your promo code may be linked already', 'Please open this page again to see it.'),
  });
