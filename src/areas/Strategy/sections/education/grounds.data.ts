// Background gradients of the card that opens all lessons, from top to bottom.
export const educationLearnMoreBlack = ['#43454D', '#202124'] as const;
export const educationLearnMorePurple = ['#7A6BD1', '#3B3470'] as const;
