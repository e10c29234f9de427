/** The actual placeholder token has too little contrast. */
export const placeholderToken = 'text.tertiary';

/** The border already shows the focus, so hide the browser's own ring. */
export const withoutFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
