import { admin } from '../../../core/accounts/admin';
import { ifStillOnPage } from '../../../core/navigation/ifStillOnPage';
import { FlowBase } from '../../../core/store/FlowBase';
import { logFailure } from '../../../core/store/logFailure';
import type { StoreAction, StoreState, Thunk } from '../../../core/store/types';
import { judge } from '../../../core/submission/judge';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import type { AddressFields } from '../../../core/validation/useAddress';
import { addressInitialState, type AddressState, emptyAddress, names } from './addressState';

/** When `validAsIs` is false, it can contain a corrected address. */
type Validation = Partial<AddressFields> & { validAsIs: boolean };

const NOT_VALIDATED = 'Sorry, we could not validate this address, please try again.';
const NOT_UPDATED = 'There was an error updating your address, please try again.';

const versionOf = ({ validAsIs, ...found }: Partial<Validation>): AddressFields | undefined => {
  if (validAsIs || !found.line1) return undefined;
  const { line1, line2, city, state, zipCode } = { ...emptyAddress, ...found };
  return { line1, line2: line2 ?? '', city, state, zipCode };
};

/** Asks for an address and has the service check it. */
class AddressFlow extends FlowBase<AddressState> {
  readonly defaultState = addressInitialState;

  gotoCreateAddress(exitAction: StoreAction): Thunk {
    return (dispatch) => dispatch(this.start('create', exitAction));
  }

  gotoEditAddress(accountId: string, exitAction: StoreAction): Thunk {
    return (dispatch) => {
      dispatch(this.selectAccountId(accountId));
      dispatch(this.start('update', exitAction));
    };
  }

  private start(editMode: AddressState['editMode'], exitAction: StoreAction): Thunk {
    return (dispatch) => {
      dispatch(this.setState('editMode', editMode));
      dispatch(this.setExitAction(exitAction));
      dispatch(this.go('Address'));
    };
  }

  getAddress(state: StoreState) {
    return this.getState('address', state);
  }

  getMode(state: StoreState) {
    return this.getState('editMode', state);
  }

  setAddress(address?: AddressFields | null): Thunk {
    return (dispatch) => {
      if (address) dispatch(this.setState('address', address));
    };
  }

  submit(address: AddressFields): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      if (this.inFlight(getState())) return;
      const moveOn = dispatch(ifStillOnPage());
      const reply = await dispatch(this.validateAddress(address));
      if (!reply) return;
      const corrected = versionOf(reply);
      dispatch(this.setAddress(corrected ?? address));
      if (corrected) dispatch(moveOn(this.go('AddressReConfirm')));
      else if (await dispatch(this.saveInUpdateMode(address))) dispatch(moveOn(this.next()));
    };
  }

  /** Accepts the service's spelling. */
  resubmit(address: AddressFields): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      if (this.inFlight(getState())) return;
      const moveOn = dispatch(ifStillOnPage());
      dispatch(this.setAddress(address));
      if (await dispatch(this.saveInUpdateMode(address))) dispatch(moveOn(this.next()));
    };
  }

  validateAddress(address: AddressFields): Thunk<Promise<Partial<Validation> | false>> {
    return (dispatch) =>
      dispatch(this.POST<Validation>('/profile/address/validate', { address }, undefined, SAFE_TO_RETRY))
        .then((reply) => (judge(reply) === 'yes' ? reply : this.throwForAlertCatcher(reply?.errorMsg || NOT_VALIDATED)))
        .catch(this.alertCatcher('Invalid Address', NOT_VALIDATED));
  }

  /** Resolves to whether the address was saved. */
  updateAddress(address: AddressFields): Thunk<Promise<boolean>> {
    return (dispatch) =>
      dispatch(this.POST('/profile/address', { address }, undefined, SAFE_TO_RETRY))
        .then((reply) => judge(reply) === 'yes' || this.throwForAlertCatcher(NOT_UPDATED))
        .catch(this.alertCatcher('Error Updating', NOT_UPDATED));
  }

  private saveInUpdateMode(address: AddressFields): Thunk<Promise<boolean>> {
    return async (dispatch, getState) => this.getMode(getState()) === 'create' || dispatch(this.updateAddress(address));
  }

  getNextScreen(state: StoreState) {
    const screen = this.getCurrentScreen(state);
    if (screen === 'Address') return 'AddressConfirm' as const;
    return screen === 'AddressConfirm' || screen === 'AddressReConfirm' ? this.end() : undefined;
  }

  private end(): Thunk<unknown> {
    return (dispatch) => {
      void logFailure(dispatch(admin.fetchProfiles()));
      return dispatch(this.exit());
    };
  }
}

export const addressFlow = new AddressFlow(...names);
