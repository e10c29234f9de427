/** On phones, content behind a modal is inaccessible until the modal is gone. */
export const useFocusBeneath = (_isLeaving: boolean) => {};
