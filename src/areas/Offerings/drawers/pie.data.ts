/** The part of the ring that others have. */
export const REST = { light: '#F2F2F2', dark: '#383838' } as const;
