// Behind the card that leads to all lessons, from its top to its foot.
export const educationLearnMoreBlack = ['#43454D', '#202124'] as const;
export const educationLearnMorePurple = ['#7A6BD1', '#3B3470'] as const;
