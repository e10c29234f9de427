import type { ComponentType } from 'react';

import { goto } from '../core/navigation/commands';
import { gotoSignedIn, gotoSignedOut } from '../core/navigation/places';
import { getCurrentRouteName } from '../core/navigation/queries';
import { HIDE_MODAL_ROUTES } from '../core/navigation/routeLists';
import { port } from '../core/port';
import { isUnlockPending } from '../core/session';
import { logFailure } from '../core/store/logFailure';
import type { Thunk } from '../core/store/types';
import { isLoggedIn } from '../core/user/selectors';

const modalTypes = [
  'AskVelorAnything',
  'MagicMomentFeedback',
  'CashAPYAnnouncement',
  'GTMAnnouncement',
  'PromoNudge',
  'PromoFundingCongrats',
  'DistributionAnnouncement',
  'PricingAnnouncement',
  'UpcomingInvestmentNotif',
  'TreasuryIncome',
  'MonthlySummary',
] as const;

export type ModalType = (typeof modalTypes)[number];

export type GlobalModalComponent = ComponentType<{ onExit: () => void }>;

export type GlobalModals = Partial<Record<ModalType, () => Promise<GlobalModalComponent>>>;

export const getGlobalModals = port<() => GlobalModals>('getGlobalModals');

export const isModalType = (modalType: unknown): modalType is ModalType =>
  modalTypes.some((known) => known === modalType);

/** Opens a modal above the whole app. Does nothing while the app is locked. */
export const gotoGlobalModal =
  (modalType: ModalType): Thunk =>
  (dispatch, getState) => {
    if (isUnlockPending()) return;
    const route = getCurrentRouteName(getState().nav);
    if (!route || HIDE_MODAL_ROUTES.includes(route)) {
      void logFailure(dispatch(isLoggedIn(getState()) ? gotoSignedIn() : gotoSignedOut()));
    }
    dispatch(goto('GlobalModal', { modalType }));
  };
