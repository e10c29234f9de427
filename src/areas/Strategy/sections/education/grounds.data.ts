/** Behind the card that leads to all lessons, from its top to its foot. */
export const grounds = {
  light: ['#43454D', '#202124'],
  dark: ['#7A6BD1', '#3B3470'],
} as const;
