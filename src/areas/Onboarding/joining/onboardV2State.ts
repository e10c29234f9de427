import type { RecordAction } from '../../../core/store/types';
import type { FormMemory } from '../../../sdui/form/types';
import type { AddressFields } from '../../../core/validation/useAddress';

/** What became of the answers of a chapter once they were sent. */
type Submission =
  | 'sending'
  /** It may have been accepted all the same. */
  | 'unanswered'
  | 'duplicate'
  /** What follows the chapter is still to come. */
  | 'accepted'
  | 'leaving'
  | 'left';

/** What a chapter must still know when its page is drawn anew after an unlock. */
export type ChapterMemory = {
  /** Which opening of a chapter this belongs to: each one starts afresh. */
  opening: number;
  form?: FormMemory;
  submission?: Submission;
  /** The address as it was typed, while another one is suggested. */
  typedAddress?: AddressFields;
};

type OnboardV2State = {
  isFetchingOnboardingState: boolean;
  isVerifyingEmail: boolean;
  chapter?: ChapterMemory;
};

declare module '../../../core/store/types' {
  interface StoreState {
    onboardV2: OnboardV2State;
  }
}

type OnboardV2Action =
  | { type: 'onboardV2/set'; state: Partial<OnboardV2State> }
  | { type: 'onboardV2/changeChapter'; change: ChapterMemory };

export const setOnboardV2 = (state: Partial<OnboardV2State>): OnboardV2Action => ({ type: 'onboardV2/set', state });

/** With the first change of an opening the one before is forgotten, and what still comes of it is left out. */
export const changeChapter = (change: ChapterMemory): OnboardV2Action => ({ type: 'onboardV2/changeChapter', change });

/** Once the service has taken the answers, only the way on is missing. */
export const isAccepted = ({ submission }: ChapterMemory) =>
  submission === 'accepted' || submission === 'leaving' || submission === 'left';

const initialState: OnboardV2State = { isFetchingOnboardingState: false, isVerifyingEmail: false };

export const reducer = (state = initialState, action: RecordAction): OnboardV2State => {
  const known = action as OnboardV2Action;
  switch (known.type) {
    case 'onboardV2/set':
      return { ...state, ...known.state };
    case 'onboardV2/changeChapter': {
      const { change } = known;
      const { chapter } = state;
      if (chapter && chapter.opening > change.opening) return state;
      return { ...state, chapter: { ...(chapter?.opening === change.opening && chapter), ...change } };
    }
    default:
      return state;
  }
};
