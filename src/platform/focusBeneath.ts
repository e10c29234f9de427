/** On phones nothing beneath a modal can be reached until that is gone. */
export const useFocusBeneath = (_isLeaving: boolean) => {};
