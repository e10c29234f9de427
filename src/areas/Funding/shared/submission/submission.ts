import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { graphQLClient } from '../../../../core/graphql/client';
import { hasGraphQLErrorCode, isMFACancelledError, serviceErrors } from '../../../../core/graphql/errors';
import { generalLogger } from '../../../../core/reporting/loggers';
import { inSession, SessionEnded } from '../../../../core/session';
import { messageToShow } from '../../../../core/store/messageToShow';
import { showAlert } from '../../../../platform/alert';
import { fetchKnownRowsInTime, findNewMovement, type FoundMovement } from './activity';

// Sends what moves money. An answer can get lost after the service has acted: then it is found out what happened,
// and nothing is sent again until that is clear.

const SECOND_LOOK = 3000;

/** What a flow remembers of what it sent. It ends with the flow. */
export type SubmissionMemory = {
  /** The account's activity before anything was sent; null when the service could not tell. */
  knownRows: string[] | null;
  /** Something was sent, and nobody knows what became of it. */
  isOpen: boolean;
};

export type SubmissionTexts = {
  title: string;
  /** For a failure that says nothing itself. */
  fallback: string;
  /** When it may have gone through. */
  open: string;
};

export type Accepted = FoundMovement & { firstTimeFunded: boolean };

type Submission<Data, Variables extends OperationVariables> = {
  accountId: string;
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** Undefined when the answer does not say that the money moves. */
  getAccepted: (data: Data) => Accepted | undefined;
  texts: SubmissionTexts;
  memory: SubmissionMemory | undefined;
  remember: (memory: SubmissionMemory) => void;
};

/** Whether the service said no, so that surely nothing has moved. */
const isRefusal = (error: unknown) => {
  const errors = serviceErrors(error);
  const wasCarriedOut = CombinedGraphQLErrors.is(error) && Object.values(error.data ?? {}).some(Boolean);
  return !wasCarriedOut && errors.some((one) => !hasGraphQLErrorCode(one, 'INTERNAL_SERVER_ERROR'));
};

const refusalText = (error: unknown, { fallback }: SubmissionTexts) =>
  serviceErrors(error)
    .map(({ message }) => message)
    .filter(Boolean)
    .join('\n') || messageToShow(error, fallback);

export const tellRefusal = (error: unknown, texts: SubmissionTexts) => {
  if (error instanceof SessionEnded || isMFACancelledError(error)) return;
  showAlert(texts.title, refusalText(error, texts));
};

export const tellOpen = ({ title, open }: SubmissionTexts) => showAlert(title, open);

const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Looks at once and a little later; undefined when it stays unclear. */
const findLost = async (accountId: string, known: string[] | null): Promise<FoundMovement | undefined> => {
  const look = async () => {
    try {
      return await findNewMovement(accountId, known);
    } catch (error) {
      if (error instanceof SessionEnded) throw error;
      return null;
    }
  };
  const found = await look();
  if (found) return found;
  await inSession(wait(SECOND_LOOK));
  return (await look()) ?? undefined;
};

const send = async <Data, Variables extends OperationVariables>({
  accountId,
  mutation,
  variables,
  getAccepted,
  texts,
  memory,
  remember,
}: Submission<Data, Variables>): Promise<Accepted | undefined> => {
  let knownRows = memory?.knownRows ?? null;
  if (memory?.isOpen) {
    let earlier: FoundMovement | null;
    try {
      earlier = await findNewMovement(accountId, knownRows);
    } catch (error) {
      if (error instanceof SessionEnded) throw error;
      tellOpen(texts);
      return undefined;
    }
    if (earlier) return { ...earlier, firstTimeFunded: false };
  }
  knownRows ??= await fetchKnownRowsInTime(accountId);

  // Noted before it is sent: nothing that happens meanwhile may make it forgotten.
  remember({ knownRows, isOpen: true });
  const settle = () => remember({ knownRows, isOpen: false });
  try {
    const { data } = await graphQLClient.mutate<Data, Variables>({ mutation, variables } as never);
    const accepted = data && getAccepted(data as Data);
    if (accepted) {
      settle();
      return accepted;
    }
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (isMFACancelledError(error) || isRefusal(error)) {
      settle();
      throw error;
    }
    generalLogger.warn('The outcome of a transfer is not known');
  }
  const lost = await findLost(accountId, knownRows);
  if (lost) return { ...lost, firstTimeFunded: false };
  tellOpen(texts);
  return undefined;
};

/** The movement that the service made. Without one the investor has been told why. */
export const submit = async <Data, Variables extends OperationVariables>(submission: Submission<Data, Variables>) => {
  try {
    return await send(submission);
  } catch (error) {
    tellRefusal(error, submission.texts);
    return undefined;
  }
};
