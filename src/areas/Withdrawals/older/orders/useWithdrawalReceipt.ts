import { useState } from 'react';
import { z } from 'zod';

import { back } from '../../../../core/navigation/commands';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { useNavigation } from '../../../../navigation/hooks';
import { withdrawal } from '../withdrawal';

const STRATEGY = 'coinvault';

const text = z.string().catch('');

const order = z.object({
  symbol: text,
  name: text,
  price: z.number().nullish().catch(undefined),
  quantity: z.union([z.number(), z.string()]).catch(''),
  status: text,
});

const executionDetails = z.object({
  strategyKey: text,
  title: text,
  detail: text,
  executionStatus: text,
  orderDetails: z.array(order).catch([]),
});

export type Order = z.infer<typeof order>;
type ExecutionDetails = z.infer<typeof executionDetails>;

const updates = z
  .array(z.object({ strategyKey: z.string().nullish(), executionDetails: z.unknown().optional() }))
  .catch([]);

const nothing: ExecutionDetails = {
  strategyKey: STRATEGY,
  title: '',
  detail: '',
  executionStatus: 'partiallyFilled',
  orderDetails: [],
};

/** Progress of the sales behind a withdrawal from crypto. Updates arrive over the websocket. */
export const useWithdrawalReceipt = () => {
  const dispatch = useDispatch();
  const [showPendingDrawer, setShowPendingDrawer] = useState(false);
  const movementId = useNavigation().getParam('movementId');
  const latest = useSelector((state) => withdrawal.getTransferSummary(state));
  // This page may have been opened from the receipt of another withdrawal.
  const summary = movementId === undefined || movementId === latest?.id ? latest : null;
  const update = updates.parse(summary?.['updates']).find(({ strategyKey }) => strategyKey === STRATEGY);
  const { data = nothing } = executionDetails.safeParse(update?.executionDetails);
  return {
    ...data,
    showPendingDrawer,
    setShowPendingDrawer,
    // Works without any update on the orders, too: people who came from the receipt can go back to it.
    goToSuccess: () => dispatch(summary ? withdrawal.goToSuccess() : back()),
  };
};
