import { useCallback, useSyncExternalStore } from 'react';

import { POST } from '../../../../core/rest/client';
import { pathSegment } from '../../../../core/rest/pathSegment';
import { currentSession, SessionEnded } from '../../../../core/session';
import { fixedMessage, OutcomeUnknown } from '../../../../core/store/messageToShow';
import { change } from '../../../../core/submission/change';
import { accepted } from '../../../../core/submission/judge';
import { MAY_REPEAT } from '../../../../core/timeLimits';
import { showAlert } from '../../../../platform/alert';
import { RequestStatus, type Texts } from './RequestModal';

interface Message {
  text: string;
  status: RequestStatus;
  /** Why it failed. */
  problem?: Texts;
}

const BLANK: Message = { text: '', status: RequestStatus.Unmade };

/**
 * What is written to the team, by topic, until it has arrived. It outlives its form, which the lock closes, and belongs
 * to whoever typed it.
 */
const messages = new Map<string, { message: Message; session: number }>();

/** What draws the forms that are open, by topic. */
const forms = new Map<string, () => void>();

const messageOn = (topicId: string) => {
  const kept = messages.get(topicId);
  return kept?.session === currentSession() ? kept.message : BLANK;
};

export const writeMessage = (topicId: string, changes: Partial<Message>) => {
  messages.set(topicId, { message: { ...messageOn(topicId), ...changes }, session: currentSession() });
  forms.get(topicId)?.();
};

/** For the form of a topic: while it is open it tells itself what became of the message. */
export const useMessage = (topicId: string) => {
  const follow = useCallback(
    (redraw: () => void) => {
      forms.set(topicId, redraw);
      return () => {
        forms.delete(topicId);
        // The form has told what became of it: the next one begins without that.
        if (messageOn(topicId).status !== RequestStatus.Loading)
          writeMessage(topicId, { status: RequestStatus.Unmade });
      };
    },
    [topicId],
  );
  return useSyncExternalStore(follow, () => messageOn(topicId));
};

export interface Sending {
  /** Whether a text has arrived whose answer was lost. Fails when nobody can tell. */
  hasArrived?: (text: string) => Promise<boolean>;
  /** Told when nobody knows whether it has arrived. */
  unknown: string;
  /** The title for a failure that is told elsewhere than in the form, such as "Your question was not sent". */
  notSent: string;
  /** Once the request has finished, whatever became of it. */
  onSubmit?: () => void;
}

export const sendMessage = async (topicId: string, { hasArrived, unknown, notSent, onSubmit }: Sending) => {
  const { text, status } = messageOn(topicId);
  if (status === RequestStatus.Loading) return;
  writeMessage(topicId, { status: RequestStatus.Loading });
  const end = (changes: Partial<Message>) =>
    writeMessage(topicId, forms.has(topicId) ? changes : { ...changes, status: RequestStatus.Unmade });
  try {
    await change({
      send: async () => {
        accepted(await POST(`/feedback/${pathSegment(topicId)}`, { feedback: text }, MAY_REPEAT));
        return true;
      },
      lookUp: hasArrived && (() => hasArrived(text)),
      unknown,
    });
    end({ text: '', status: RequestStatus.Succeeded });
  } catch (error) {
    if (error instanceof SessionEnded) return;
    const isOpen = error instanceof OutcomeUnknown;
    const body = fixedMessage(error, 'Please try again.');
    end({ status: RequestStatus.Failed, problem: { title: isOpen ? 'Not confirmed' : 'Failed to submit', body } });
    if (!forms.has(topicId)) showAlert(isOpen ? 'Not confirmed' : notSent, body);
  }
  onSubmit?.();
};
