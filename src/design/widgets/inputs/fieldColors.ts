/** The token for placeholders can't be read. */
export const placeholderToken = 'text.tertiary';

/** The border shows the focus: the browser need not draw its own ring. */
export const withoutFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
