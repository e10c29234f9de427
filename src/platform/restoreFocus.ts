type Listen = (event: 'focus', listener: () => void) => () => void;

/** Props for a page's container. Phones restore the screen reader's position themselves. */
export const useRestoreFocus = (_listen: Listen) => ({});
