import { createObservable, useObservable } from '../../../utils/observable';

/** True while the invitation to turn on notifications is shown. Announcements wait until it is closed. */
export const isInviting = createObservable(false);

export const useIsInviting = () => useObservable(isInviting);
