import { useEffect, useRef } from 'react';

import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { ErrorBody } from '../../../design/widgets/error-pages/FullScreenError';
import { useWithdrawalFlowQuery } from '../../../graphql/generated/operations';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { WithdrawalTutorialDrawerContent } from './WithdrawalTutorialDrawerContent';

type WithdrawalTutorialDrawerProps = DrawerControls & { strategyKey?: string; onCompleteTutorial?: () => void };

/** Tutorial that some strategies require before a withdrawal. The withdrawal goes on once all of it was seen. */
export const WithdrawalTutorialDrawer = ({
  show,
  onDismiss,
  strategyKey,
  onCompleteTutorial,
}: WithdrawalTutorialDrawerProps) => {
  const { data, error, refetch } = useWithdrawalFlowQuery();
  const tutorial = data?.withdrawalFlow?.withdrawalTutorials?.find((entry) => entry.strategyKey === strategyKey);
  const isDone = useRef(false);
  const complete = () => {
    if (isDone.current) return;
    isDone.current = true;
    onCompleteTutorial?.();
    onDismiss();
  };

  const hasNone = Boolean(data) && !tutorial;
  const newest = useRef(complete);
  useEffect(() => {
    newest.current = complete;
  });
  useEffect(() => {
    if (hasNone) newest.current();
  }, [hasNone]);

  return (
    <Drawer show={show} onDismiss={onDismiss} label="Before you withdraw">
      {tutorial && (
        <WithdrawalTutorialDrawerContent tutorial={tutorial} onCompleteTutorial={complete} onCloseCancel={onDismiss} />
      )}
      {!data && (error ? <ErrorBody error={error} refetch={refetch} /> : <Spinner height={300} />)}
    </Drawer>
  );
};
