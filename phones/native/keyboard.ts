import { isShown, send, type View } from './views.ts';

let focused: View | undefined;

export const isFocused = ({ family }: View) => focused?.family === family;

export const blur = () => {
  const field = focused;
  focused = undefined;
  if (field && isShown(field)) send(field, 'topBlur');
};

/** Opens the keyboard for a field. */
export const focus = (field: View) => {
  if (isFocused(field) || !isShown(field)) return;
  blur();
  focused = field;
  send(field, 'topFocus');
};
