import type { BaseState } from '../../core/store/Base';
import { FlowBase, flowInitialState, type FlowState } from '../../core/store/FlowBase';
import { NavBase, navInitialState } from '../../core/store/NavBase';

declare module '../../core/store/types' {
  interface StoreState {
    help: BaseState;
    profile: FlowState;
  }
}

/** The help page, without further steps. */
class HelpSlice extends NavBase {
  readonly defaultState = navInitialState;

  gotoHelp() {
    return this.go('Help');
  }

  getNextScreen() {
    return null;
  }
}

/** The list of profiles, without further steps. */
class ProfileSlice extends FlowBase {
  readonly defaultState = flowInitialState;

  getNextScreen() {
    return null;
  }
}

export const help = new HelpSlice('help', 'HELP_SET_STATE', 'HELP_RESET_STATE', 'SET_HELP_NETWORK');
export const profile = new ProfileSlice('profile', 'PROFILE_SET_STATE', 'PROFILE_RESET_STATE', 'SET_PROFILE_NETWORK');
