/** Colours of the shield and its tick, in light and dark mode. */
export const shieldColors = { light: ['#606165', '#FFFFFF'], dark: ['#9D9EA2', '#1E1E1E'] } as const;
