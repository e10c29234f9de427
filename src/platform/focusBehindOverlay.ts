/** On phones, content behind a modal is inaccessible until the modal is gone. */
export const useFocusBehindOverlay = (_isLeaving: boolean) => {};
