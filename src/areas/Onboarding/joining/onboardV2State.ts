import type { RecordAction } from '../../../core/store/types';
import type { AddressFields } from '../../../core/validation/useAddress';
import type { FormMemory } from '../../../sdui/form/types';

/** State of a chapter's answers after the press that sends them. */
type Submission =
  | 'sending'
  | 'duplicate'
  /** The next step is not open yet. */
  | 'accepted'
  | 'leaving'
  | 'left';

/** State of a chapter that outlives the lock. */
export type ChapterMemory = {
  /** Number of the opening that this state belongs to. */
  opening: number;
  form?: FormMemory;
  submission?: Submission;
  /** Typed address, while the service suggests another spelling. */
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

/** The first change of a new opening replaces the state of the previous one, whose late changes are ignored. */
export const changeChapter = (change: ChapterMemory): OnboardV2Action => ({ type: 'onboardV2/changeChapter', change });

/** True once the service has accepted the answers, even if the next step is not open yet. */
export const isAccepted = ({ submission }: ChapterMemory) =>
  submission === 'accepted' || submission === 'leaving' || submission === 'left';

const initialState: OnboardV2State = { isFetchingOnboardingState: false, isVerifyingEmail: false };

export const reducer = (state = initialState, action: RecordAction): OnboardV2State => {
  const ownAction = action as OnboardV2Action;
  switch (ownAction.type) {
    case 'onboardV2/set':
      return { ...state, ...ownAction.state };
    case 'onboardV2/changeChapter': {
      const { change } = ownAction;
      const { chapter } = state;
      if (chapter && chapter.opening > change.opening) return state;
      return { ...state, chapter: { ...(chapter?.opening === change.opening && chapter), ...change } };
    }
    default:
      return state;
  }
};
