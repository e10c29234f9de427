import { generalLogger } from '../../../core/reporting/loggers';
import { pathSegment } from '../../../core/rest/pathSegment';
import type { BaseState } from '../../../core/store/Base';
import { logFailure } from '../../../core/store/logFailure';
import { NavBase, navInitialState } from '../../../core/store/NavBase';
import type { StoreState, Thunk } from '../../../core/store/types';
import { getAction } from '../../../navigation/links/router';

type CallToAction = {
  actionId: string;
  bannerText: string;
  details?: { title: string; body: string; buttonText: string } | null;
  clicked?: boolean | null;
  /** A link of the app's own scheme. */
  actionUrl: string;
};

type CTAState = BaseState & { cta: CallToAction | null };

declare module '../../../core/store/types' {
  interface StoreState {
    cta: CTAState;
  }
}

/** Next step that the service suggests to the investor. */
class CTAAction extends NavBase<CTAState> {
  readonly defaultState = { ...navInitialState, cta: null };

  fetchCTA(): Thunk<Promise<void>> {
    return (dispatch) => {
      const load = async () => {
        const { success, cta } = await dispatch(this.GET<{ cta: CallToAction }>('/user/actions'));
        if (success && cta) dispatch(this.setState('cta', cta));
      };
      return logFailure(load(), 'Error fetching cta: ', generalLogger);
    };
  }

  getText(state: StoreState) {
    return this.getState('cta', state)?.bannerText ?? null;
  }

  getDetails(state: StoreState) {
    return this.getState('cta', state)?.details ?? null;
  }

  isActive(state: StoreState) {
    const cta = this.getState('cta', state);
    return cta !== null && !cta.clicked;
  }

  getAction(state: StoreState) {
    const url = this.getState('cta', state)?.actionUrl;
    return url ? getAction(url) : null;
  }

  hasAction(state: StoreState) {
    return this.getAction(state) !== null;
  }

  /** Opens the link of the suggestion. */
  engage(): Thunk {
    return (dispatch, getState) => {
      const action = this.getAction(getState());
      void dispatch(this.markComplete());
      if (action) void logFailure(dispatch(action));
    };
  }

  click(): Thunk {
    return (dispatch, getState) => {
      const cta = this.getState('cta', getState());
      if (!cta) return;
      void dispatch(this.markClicked());
      dispatch(cta.details ? this.go('cta/landing') : this.engage());
    };
  }

  markClicked(): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      const clicked = this.getState('cta', getState());
      if (!clicked) return;
      const mark = async () => {
        await dispatch(this.reportStatus(clicked, 'clicked'));
        const current = this.getState('cta', getState());
        // Another suggestion may have arrived meanwhile.
        if (current?.actionId === clicked.actionId) dispatch(this.setState('cta', { ...current, clicked: true }));
      };
      await logFailure(mark(), 'Error marking CTA clicked? ');
    };
  }

  markComplete(): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      const cta = this.getState('cta', getState());
      if (cta) await logFailure(dispatch(this.reportStatus(cta, 'complete')), 'Error marking CTA complete? ');
    };
  }

  private reportStatus({ actionId }: CallToAction, event: 'clicked' | 'complete') {
    return this.POST(`/user/actions/${pathSegment(actionId)}/${event}`, {});
  }
}

export const callToAction = new CTAAction('cta', 'SET_CTA_STATE', 'RESET_CTA_STATE', 'SET_CTA_NETWORK');
