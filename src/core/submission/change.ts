import { isMFACancelledError } from '../graphql/errors';
import { inSession, SessionEnded } from '../session';
import { OutcomeUnknown } from '../store/messageToShow';
import { judge, Refusal } from './judge';

type Change<Done> = {
  /** Makes the one call, with a time limit (`SAFE_TO_RETRY`, `MAY_TIME_OUT`). A no of the service is thrown as a `Refusal`. */
  send: () => Promise<Done>;
  /** Reads what holds now, in place of the lost response: null or false when it wasn't made. Fails when nobody can tell. */
  lookUp?: () => Promise<Done | null | false>;
  /** Looks after a refusal, too: what is to be deleted can be gone already. */
  looksAfterRefusal?: boolean;
  /** Text when the outcome is unknown: that it may have been made, and where to look. */
  unknown: string;
};

/**
 * Makes a change that moves no money by itself, and looks whether it was made when the response is lost. Gives what was
 * done, or throws what to tell the investor.
 */
export const change = async <Done>({
  send,
  lookUp,
  looksAfterRefusal = false,
  unknown,
}: Change<Done>): Promise<Done> => {
  try {
    return await inSession(send());
  } catch (error) {
    if (error instanceof SessionEnded || isMFACancelledError(error)) throw error;
    const wasRefused = judge(error) === 'no';
    if (wasRefused && !looksAfterRefusal) throw error;
    const toTell = wasRefused ? error : new OutcomeUnknown(unknown, { cause: error });
    if (!lookUp) throw toTell;
    const found = await inSession(lookUp()).catch((failure: unknown) => {
      throw failure instanceof SessionEnded || failure instanceof Refusal ? failure : toTell;
    });
    if (found === null || found === false) throw error;
    return found;
  }
};
