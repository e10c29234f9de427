import type { RecordAction, StoreState } from '../../../core/store/types';

type MivoLikesState = { likes: number };

declare module '../../../core/store/types' {
  interface StoreState {
    mivoLikes: MivoLikesState;
  }
}

const INCREMENT = 'INCREMENT_SESSION_LIKES';

/** Likes given to questions while the app runs. */
export const incrementSessionLikes = () => ({ type: INCREMENT });

export const getSessionLikes = (state: Partial<StoreState>) => state.mivoLikes?.likes ?? 0;

export const reducer = (state: MivoLikesState = { likes: 0 }, action: RecordAction): MivoLikesState =>
  action.type === INCREMENT ? { ...state, likes: state.likes + 1 } : state;
