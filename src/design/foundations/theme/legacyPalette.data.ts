// Colours from before the tokens. New code uses tokens.

const purple = {
  400: 'rgb(69, 107, 242)',
  300: 'rgb(109, 134, 245)',
  200: 'rgb(156, 169, 246)',
  100: 'rgb(196, 202, 249)',
  50: 'rgb(232, 234, 253)',
};

/**
 * Shades of near-black to near-white: the higher the number, the darker the colour. `VelorColors`
 * uses this same object for both `black` and `black-dark`, so a change here affects both, whereas
 * `purple-dark` is a copy of its ramp with one more shade. The named colours further down repeat
 * the values as text and don't refer to the ramp: `emphasis` in light mode equals shade 900 and
 * `deemphasis` equals shade 500, but neither follows a change made here. Keep the space after each
 * comma, because `withAlpha` splits the numbers there.
 */
const black = {
  900: 'rgb(32, 33, 36)',
  800: 'rgb(65, 66, 69)',
  700: 'rgb(96, 97, 101)',
  600: 'rgb(116, 117, 121)',
  500: 'rgb(157, 158, 162)',
  400: 'rgb(188, 189, 193)',
  300: 'rgb(223, 224, 228)',
  200: 'rgb(237, 238, 242)',
  100: 'rgb(244, 245, 249)',
  50: 'rgb(249, 250, 254)',
};

/** Colour ramps, by name and shade. */
export const VelorColors = {
  purple,
  'purple-dark': { ...purple, 900: 'rgb(42, 45, 60)' },
  black,
  'black-dark': black,
  gray: {
    700: 'rgb(40, 40, 40)',
    500: 'rgb(156, 155, 160)',
    200: 'rgb(240, 240, 240)',
  },
  dark: {
    900: 'rgb(18, 18, 18)',
    800: 'rgb(30, 30, 30)',
    700: 'rgb(35, 35, 35)',
    600: 'rgb(37, 37, 37)',
    500: 'rgb(39, 39, 39)',
    400: 'rgb(44, 44, 44)',
    300: 'rgb(46, 46, 46)',
    200: 'rgb(51, 51, 51)',
    100: 'rgb(54, 54, 54)',
    50: 'rgb(56, 56, 56)',
  },
  green: 'rgb(0, 139, 0)',
  'green-dark': 'rgb(105, 240, 174)',
  lime: 'rgb(220, 232, 100)',
  morePurple: 'rgb(131, 100, 255)',
  red: 'rgb(241, 65, 57)',
  'red-dark': 'rgb(239, 154, 154)',
  'red-mid': 'rgb(229, 57, 53)',
  white: 'rgb(255, 255, 255)',
  'white-dark': 'rgb(255, 255, 255)',
  'gray-dark': 'rgb(218,218,218)',
};

/** Named colours: one for both modes, or one for each. */
export const variables = {
  primary: { light: 'rgb(69, 107, 242)', dark: 'rgb(156, 169, 246)' },
  'primary-pressed': { light: 'rgb(69, 107, 242)', dark: 'rgb(156, 169, 246)' },
  screen: { light: 'rgb(255, 255, 255)', dark: 'rgb(30, 30, 30)' },
  'screen-transparent': { light: 'rgba(255, 255, 255, 0)', dark: 'rgba(30,30,30,0)' },
  emphasis: { light: 'rgb(32, 33, 36)', dark: 'rgb(223, 224, 228)' },
  deemphasis: { light: 'rgb(157, 158, 162)', dark: 'rgb(96, 97, 101)' },
  likeButtonTextBw: { light: 'rgb(32, 33, 36)', dark: 'rgb(249, 250, 254)' },
  likeButtonTextGreen: { light: 'rgb(0, 139, 0)', dark: 'rgb(105, 240, 174)' },
  main: { light: 'rgb(96, 97, 101)', dark: 'rgb(157, 158, 162)' },
  shade: { light: 'rgb(237, 238, 242)', dark: 'rgb(44, 44, 44)' },
  highlightBackground: { light: 'rgb(232, 234, 253)', dark: 'rgba(69, 107, 242, .24)' },
  shade2: { light: 'rgb(244, 245, 249)', dark: 'rgb(39, 39, 39)' },
  shade3: { light: 'rgb(237, 238, 242)', dark: 'rgb(116, 117, 121)' },
  blackText: { light: 'rgb(18, 18, 18)', dark: 'rgb(18, 18, 18)' },
  white: 'rgb(255, 255, 255)',
  whiteDeemphasis: 'rgb(232, 234, 253)',
  line: { light: 'rgb(223, 224, 228)', dark: 'rgb(65, 66, 69)' },
  line2: { light: 'rgb(32, 33, 36)', dark: 'rgb(244, 245, 249)' },
  green: { light: 'rgb(0, 139, 0)', dark: 'rgb(105, 240, 174)' },
  red: { light: 'rgb(241, 65, 57)', mid: 'rgb(229, 57, 53)', dark: 'rgb(239, 154, 154)' },
  black: 'rgb(32, 33, 36)',
  transparent: 'rgba(0,0,0,0)',
};

/** Named pairs of colours. */
export const patterns = {
  'white-black': { light: 'rgb(255, 255, 255)', dark: 'rgb(18, 18, 18)' },
  'white-grey': { light: 'rgb(255, 255, 255)', dark: 'rgb(44, 44, 44)' },
  'black-white': { light: 'rgb(18, 18, 18)', dark: 'rgb(255, 255, 255)' },
  'black-shade': { light: 'rgb(18, 18, 18)', dark: 'rgb(44, 44, 44)' },
  'white-emphasis': { light: 'rgb(255, 255, 255)', dark: 'rgb(223, 224, 228)' },
  'white-shade': { light: 'rgb(255, 255, 255)', dark: 'rgb(44, 44, 44)' },
  'deemphasis-main': { light: 'rgb(157, 158, 162)', dark: 'rgb(157, 158, 162)' },
  'shade2-shade1': { light: 'rgb(244, 245, 249)', dark: 'rgb(44, 44, 44)' },
  'button-primary-pressed': '#7983bD',
  'button-black-pressed': { light: 'rgb(88, 88, 91)', dark: 'rgb(37, 37, 37)' },
  'button-white-pressed': { light: 'rgb(223, 224, 228)', dark: 'rgb(187, 188, 191)' },
};
