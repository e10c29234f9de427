import type { ReactNode } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { automaticDeposits, type RecurringChange } from './automaticDeposits';
import type { CoreRecurringTransfer } from './coreRecurringTransfer';
import { nextRunText } from './nextRunText';
import { useEditRecurring } from './useEditRecurring';

type Choice = {
  title: string;
  subtitle: string;
  icon: ReactNode;
  event: string;
  change: RecurringChange;
  /** Message after success. */
  done: string;
};

/** Actions that are available now. Their texts leave out the date if it can't be read. */
const choicesFor = ({ status, nextRun }: CoreRecurringTransfer): Choice[] => {
  const date = nextRunText(nextRun, 'EEE, MMM d');
  if (status === 'paused')
    return [
      {
        title: 'Resume',
        subtitle: date ? `Resume transfers starting ${date}` : 'Resume transfers',
        icon: <VelorIcon.Play width={24} height={24} />,
        event: 'tapped-resume-recurring-transfer',
        change: { status: 'active', nextRun },
        done: 'Your transfer has resumed',
      },
    ];
  return [
    {
      title: 'Skip',
      subtitle: date ? `Skip upcoming transfer on ${date}` : 'Skip upcoming transfer',
      icon: <VelorIcon.Skip />,
      event: 'tapped-skip-recurring-transfer',
      change: { action: 'skipNextTransfer' },
      done: 'Your next transfer will be skipped',
    },
    {
      title: 'Pause',
      subtitle: 'Stop transfers until you resume',
      icon: <VelorIcon.Pause />,
      event: 'tapped-pause-recurring-transfer',
      change: { status: 'paused' },
      done: 'Your transfer has been paused',
    },
  ];
};

type ManageRecurringModalProps = {
  recurringTransfer: CoreRecurringTransfer;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  setToast: (text: string) => void;
};

export const ManageRecurringModal = ({ recurringTransfer, isOpen, setIsOpen, setToast }: ManageRecurringModalProps) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const edit = useEditRecurring(recurringTransfer);
  const isUpdating = useSelector((state) => automaticDeposits.isUpdating(state));
  const close = () => setIsOpen(false);

  const apply = async ({ change, event, done }: Choice) => {
    const update = dispatch(automaticDeposits.updateRecurringTransfer(recurringTransfer, change));
    void trackEvent(event);
    if (!(await update)) return;
    setToast(done);
    close();
  };

  return (
    <Drawer show={isOpen} onDismiss={close} label="Manage Transfer">
      {isUpdating ? (
        <Spinner height={240} />
      ) : (
        <>
          <VelorText.SubtitleTwo color="text.secondary">Manage Transfer</VelorText.SubtitleTwo>
          <Spacer.V spacing={3} />
          <List useDivider={-1}>
            <ListItem.Text
              left={<VelorIcon.Pencil />}
              title="Edit"
              subtitle="Change your transfer schedule or allocation"
              hideIcon
              onPress={() => {
                edit();
                close();
              }}
            />
            {choicesFor(recurringTransfer).map((choice) => (
              <ListItem.Text
                key={choice.title}
                left={choice.icon}
                title={choice.title}
                subtitle={choice.subtitle}
                hideIcon
                onPress={() => void apply(choice)}
              />
            ))}
          </List>
        </>
      )}
    </Drawer>
  );
};
