import { createContext, useContext } from 'react';

interface HoldingScreenValue {
  holdingInfoId: string;
  /** Empty when there is no account. */
  accountId: string;
}

/** Holding and account of the page, for its sections. */
export const HoldingScreenContext = createContext<HoldingScreenValue | undefined>(undefined);

export const useHoldingScreenContext = () => {
  const value = useContext(HoldingScreenContext);
  if (!value) throw new Error('useHoldingScreenContext must be used within HoldingsScreenContext.Provider');
  return value;
};
