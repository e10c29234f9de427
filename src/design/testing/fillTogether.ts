import { act, screen } from '@testing-library/react-native';

/** Fills fields before the app renders again, as Android does with saved addresses and names. */
export const fillTogether = (texts: { [label: string]: string }) => {
  const changes = Object.entries(texts).map(([label, text]) => {
    const { onChangeText } = screen.getByLabelText(label).props;
    return () => onChangeText(text);
  });
  return act(async () => {
    for (const change of changes) change();
  });
};
