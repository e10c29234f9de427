type Listen = (event: 'focus', listener: () => void) => () => void;

/** For the view that holds a page: phones lead their screen readers back by themselves. */
export const useKeptFocus = (_listen: Listen) => ({});
