import { Base, baseInitialState, type BaseState } from '../../../core/store/Base';
import type { StoreState, Thunk } from '../../../core/store/types';

type QuotesState = BaseState & {
  /** As the service sends it. */
  quote: unknown;
};

declare module '../../../core/store/types' {
  interface StoreState {
    quote: QuotesState;
  }
}

/** Quote of the day. */
class Quotes extends Base<QuotesState> {
  readonly defaultState = { ...baseInitialState, quote: null };

  getQuote(state: StoreState) {
    return this.getState('quote', state);
  }

  fetchQuote(): Thunk<Promise<void>> {
    return async (dispatch) => {
      const { success, quote } = await dispatch(this.GET<{ quote: unknown }>('/content-v2/quote'));
      if (success) dispatch(this.setState('quote', quote ?? null));
    };
  }
}

export const quotes = new Quotes('quote', 'QUOTE_SET_STATE', 'QUOTE_RESET_STATE', 'QUOTE_NETWORK');
