/*
 * Picks the receipt that fits a payment's type and passes the payment's id to it. Without an id,
 * or with a type other than the two handled, nothing is drawn.
 */
import { useEffect } from 'react';

import { generalLogger } from '../../../../core/reporting/loggers';
import { DistributionDividendPaymentDetails } from '../receipts/DistributionDividendPaymentDetails';
import { InterestPaymentDetails } from '../receipts/InterestPaymentDetails';
import type { ScreenTopic } from './useScreenStack';

/** Receipt of one payment. */
export const EarningDetails = ({ id, paymentType }: ScreenTopic) => {
  const isKnown = Boolean(id && paymentType);
  // Logging in an effect keeps it out of rendering: an incomplete topic is reported once per
  // change of id or type, not on each render.
  useEffect(() => {
    if (isKnown) return;
    generalLogger.error(
      `Got to EarningsDetails screen with params id=${id}, paymentType=${paymentType}, both must be defined`,
    );
  }, [isKnown, id, paymentType]);
  if (!id) return null;
  if (paymentType === 'dividend_payment') return <DistributionDividendPaymentDetails dividendPaymentId={id} />;
  if (paymentType === 'interest_payment') return <InterestPaymentDetails interestPaymentId={id} />;
  return null;
};
