import { useLightOrDark } from '../../foundations/theme/colors';

/** The token for placeholders can't be read on dark fields. */
export const usePlaceholderToken = () => useLightOrDark('states.placeholder', 'text.tertiary');

/** The border shows the focus: the browser need not draw its own ring. */
export const withoutFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
