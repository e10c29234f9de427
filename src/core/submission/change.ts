import { isMFACancelledError } from '../graphql/errors';
import { inSession, SessionEnded } from '../session';
import { OutcomeUnknown } from '../store/messageToShow';
import { judge, Refusal } from './judge';

type Change<Result> = {
  /** Makes the request once, with a time limit. Throws a `Refusal` if it was refused. */
  send: () => Promise<Result>;
  /** Loads the current value after a lost response. Returns null or false if the change wasn't made. */
  lookUp?: () => Promise<Result | null | false>;
  /** Calls `lookUp` after a refusal, too: an item to delete may be gone already. */
  lookUpAfterRefusal?: boolean;
  /** Text when the outcome is unknown: the change may have been made, and where to check. */
  unknown: string;
};

/**
 * Makes a change that moves no money. If the response is lost, looks up whether the change was made. Throws an error with
 * the text to show if it wasn't, or if that is unknown.
 */
export const change = async <Result>({
  send,
  lookUp,
  lookUpAfterRefusal = false,
  unknown,
}: Change<Result>): Promise<Result> => {
  try {
    return await inSession(send());
  } catch (error) {
    if (error instanceof SessionEnded || isMFACancelledError(error)) throw error;
    const wasRefused = judge(error) === 'no';
    if (wasRefused && !lookUpAfterRefusal) throw error;
    const toShow = wasRefused ? error : new OutcomeUnknown(unknown, { cause: error });
    if (!lookUp) throw toShow;
    const found = await inSession(lookUp()).catch((failure: unknown) => {
      throw failure instanceof SessionEnded || failure instanceof Refusal ? failure : toShow;
    });
    if (found === null || found === false) throw error;
    return found;
  }
};
