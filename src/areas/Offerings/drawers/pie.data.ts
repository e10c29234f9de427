/** Color of the other shares of the ring. */
export const REST = { light: '#F2F2F2', dark: '#383838' } as const;
