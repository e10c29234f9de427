import { createContext, type PropsWithChildren, useContext, useEffect, useMemo } from 'react';

import { useSelector, useStore } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { useNavigation } from '../../../navigation/hooks';
import { readWithdrawStart } from '../shared/goToWithdraw';
import { changeFlow, flowOf, type OpenFlow, type WithdrawFlow, type WithdrawPayload } from './flowState';
import { goToNextScreen } from './steps';
import { type BanksInfo, useBanks } from './useBanks';

type WithdrawContext = WithdrawFlow & {
  open: OpenFlow;
  initialPayloadState: OpenFlow['start'];
  banksInfo: BanksInfo;
  /** False while the banks of the account are loading. */
  canGoNext: boolean;
  updatePayload: (change: Partial<WithdrawPayload>) => void;
};

const Context = createContext<WithdrawContext | null>(null);

/** Selects the first linked bank for money from cash, unless a destination was chosen. */
const useWellFormedPayload = (open: OpenFlow, { data, loading, error }: BanksInfo, payload: WithdrawPayload) => {
  const { dispatch } = useStore();
  const { accountId, strategyKey, destination } = payload;
  const isOpen = !loading && accountId !== undefined && strategyKey === 'cash' && !destination;
  const first = data?.[0]?.sourceId;
  const hasNone = data?.length === 0 && !error;
  useEffect(() => {
    if (!isOpen) return;
    if (first) {
      const toFirst = { type: 'external', sourceId: first } as const;
      dispatch(
        changeFlow(open, (flow) => ({
          forceDestinationScreen: false,
          payload: { ...flow.payload, destination: toFirst },
        })),
      );
    } else if (hasNone) dispatch(changeFlow(open, () => ({ forceDestinationScreen: true })));
  }, [dispatch, open, isOpen, accountId, first, hasNone]);
};

/** Provides the pages of the flow with their shared state. */
export const WithdrawContextProvider = ({ children }: PropsWithChildren) => {
  const { dispatch } = useStore();
  const { state, getParam } = useNavigation();
  const route = state.key;
  const params = getParam('state');
  const open = useMemo((): OpenFlow => ({ route, start: readWithdrawStart(params) }), [route, params]);
  const storedFlow = useSelector(({ withdrawFlow }) => withdrawFlow);
  const flow = useMemo(() => flowOf(storedFlow, open), [storedFlow, open]);
  const banksInfo = useBanks(flow.payload.accountId);
  useWellFormedPayload(open, banksInfo, flow.payload);

  const context: WithdrawContext = {
    ...flow,
    open,
    initialPayloadState: open.start,
    banksInfo,
    canGoNext: !banksInfo.loading,
    updatePayload: (change) => dispatch(changeFlow(open, ({ payload }) => ({ payload: { ...payload, ...change } }))),
  };
  return <Context value={context}>{children}</Context>;
};

export const useWithdrawalContext = () => {
  const { dispatch } = useStore();
  const page = useNavigation().state.routeName;
  const context = useContext(Context);
  if (!context) throw new Error('This hook only works inside the withdrawal flow');
  const { open, canGoNext } = context;
  const next: Thunk = goToNextScreen(open, page);
  return {
    ...context,
    /** Opens the next page, without a check of `canGoNext`. */
    next,
    navigateToNextScreen: () => {
      if (canGoNext) dispatch(next);
    },
  };
};
