import type { TextStyle } from 'react-native';

/** Text styles of the default look. */
export const VelorTextStyles = {
  underline: { textDecorationLine: 'underline' },
  'velor-callout': { textDecorationLine: 'underline' },
  bold: { fontWeight: 'bold' },
  'subtitle-1': { fontFamily: 'Inter-Semibold', fontWeight: '600', fontSize: 16, lineHeight: 22, letterSpacing: -0.17 },
  'subtitle-2': {
    fontFamily: 'Inter-Semibold',
    fontWeight: '600',
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: -0.084,
  },
  'body-1': { fontFamily: 'Inter-Regular', fontWeight: '400', fontSize: 16, lineHeight: 22, letterSpacing: -0.1 },
  'body-2': { fontFamily: 'Inter-Regular', fontWeight: '400', fontSize: 14, lineHeight: 20, letterSpacing: -0.084 },
  'body-small': { fontFamily: 'Inter-Regular', fontWeight: '400', fontSize: 8, lineHeight: 10, letterSpacing: -0.34 },
  button: {
    fontFamily: 'Roobert-Semibold',
    fontWeight: '600',
    fontSize: 14,
    // Gives two lines enough distance, while a single line stays as high as its letters.
    lineHeight: 18,
    marginVertical: -1,
    letterSpacing: 0.4,
    textAlign: 'center',
  },
  caption: { fontFamily: 'Inter-Regular', fontWeight: '400', fontSize: 12, lineHeight: 17, letterSpacing: 0 },
  'nav-roobert': {
    fontFamily: 'Roobert-Semibold',
    fontWeight: '600',
    fontSize: 10,
    lineHeight: 14,
    letterSpacing: 0.1,
  },
  overline: {
    fontFamily: 'Inter-Semibold',
    fontWeight: '600',
    fontSize: 10,
    lineHeight: 16,
    letterSpacing: 0.2,
    textTransform: 'uppercase',
  },
  'money-1': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 44, lineHeight: 55 },
  'money-display-cents': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 24, lineHeight: 30 },
  'money-2': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 32, lineHeight: 38.4 },
  'money-3': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 28, lineHeight: 38 },
  'money-4': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 20, lineHeight: 34 },
  'money-5': { fontFamily: 'Inter-Semibold', fontWeight: '600', fontSize: 15, lineHeight: 28 },
  'headline-stat': { fontFamily: 'Inter-Semibold', fontWeight: '600', fontSize: 70, lineHeight: 75, letterSpacing: -4 },
  'heading-1': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 34, lineHeight: 40 },
  'heading-2': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 24, lineHeight: 34 },
  'heading-3': { fontFamily: 'Roobert-Medium', fontWeight: '500', fontSize: 20, lineHeight: 28 },
  tiny: { fontFamily: 'Inter-Regular', fontWeight: '400', fontSize: 10, lineHeight: 16 },
  badge: { fontFamily: 'Inter-Semibold', fontWeight: '600', fontSize: 10, lineHeight: 14, letterSpacing: 0.25 },
} satisfies Record<string, TextStyle>;

const onBoth = <Style extends TextStyle>(style: Style) => ({ android: style, ios: style });

/** Text styles of the Fendo look, by system. */
export const FendoVelorTextStyles = {
  'heading-1': onBoth({
    fontFamily: 'VeryVogueDisplay',
    fontWeight: 'normal',
    fontSize: 48,
    lineHeight: 52.8,
    letterSpacing: 0.48,
  }),
  'heading-2': onBoth({
    fontFamily: 'VeryVogueText',
    fontWeight: 'normal',
    fontSize: 32,
    lineHeight: 38.4,
    letterSpacing: 0.48,
  }),
  'heading-3': onBoth({
    fontFamily: 'VeryVogueText',
    fontWeight: 'normal',
    fontSize: 24,
    lineHeight: 28.8,
    letterSpacing: 0.48,
  }),
  'subtitle-1': {
    android: { fontFamily: 'Inter-Semibold', fontSize: 15, lineHeight: 21.75 },
    ios: { fontFamily: 'SFProDisplay-Semibold', fontWeight: '600', fontSize: 16, lineHeight: 22.4, letterSpacing: 0.4 },
  },
  'subtitle-2': {
    android: { fontFamily: 'Inter-Semibold', fontSize: 13, lineHeight: 18.85 },
    ios: { fontFamily: 'SFProDisplay-Semibold', fontWeight: '600', fontSize: 14, lineHeight: 21, letterSpacing: 0.42 },
  },
  'body-1': {
    android: { fontFamily: 'Inter-Regular', fontSize: 15, lineHeight: 21 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 16, lineHeight: 22.4, letterSpacing: 0.4 },
  },
  'body-2': {
    android: { fontFamily: 'Inter-Regular', fontSize: 13, lineHeight: 19.5 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 14, lineHeight: 21, letterSpacing: 0.42 },
  },
  caption: {
    android: { fontFamily: 'Inter-Regular', fontSize: 11, lineHeight: 17.6 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 12, lineHeight: 18, letterSpacing: 0.36 },
  },
  badge: {
    android: {
      fontFamily: 'Inter-Regular',
      fontWeight: '500',
      fontSize: 10,
      lineHeight: 15,
      textTransform: 'uppercase',
    },
    ios: {
      fontFamily: 'SFProDisplay-Regular',
      fontWeight: '500',
      fontSize: 10,
      lineHeight: 15,
      letterSpacing: 0.5,
      textTransform: 'uppercase',
    },
  },
  'money-1': {
    android: { fontFamily: 'Inter-Regular', fontSize: 44, lineHeight: 52.8 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontWeight: '400', fontSize: 44, lineHeight: 52.8, letterSpacing: 0.88 },
  },
  'money-2': {
    android: { fontFamily: 'Inter-Regular', fontSize: 32, lineHeight: 38.4, letterSpacing: 0 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 32, lineHeight: 38.4, letterSpacing: 0.64 },
  },
  'money-display-cents': {
    android: { fontFamily: 'Inter-Regular', fontSize: 28, lineHeight: 33.6 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 28, lineHeight: 33.6, letterSpacing: 0.56 },
  },
  'money-3': {
    android: { fontFamily: 'Inter-Regular', fontSize: 28, lineHeight: 33.6 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 28, lineHeight: 33.6, letterSpacing: 0.56 },
  },
  'money-4': {
    android: { fontFamily: 'Inter-Regular', fontSize: 20, lineHeight: 26 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 20, lineHeight: 26, letterSpacing: 0.4 },
  },
  'money-5': {
    android: { fontFamily: 'Inter-Regular', fontSize: 15, lineHeight: 19.5, letterSpacing: 0 },
    ios: { fontFamily: 'SFProDisplay-Regular', fontSize: 15, lineHeight: 19.5, letterSpacing: 0.3 },
  },
  button: {
    android: { fontFamily: 'Inter-Regular', fontSize: 14, lineHeight: 21 },
    ios: { fontFamily: 'SFProDisplay-Semibold', fontSize: 14, lineHeight: 21, letterSpacing: 0.49 },
  },
} satisfies Record<string, Record<'android' | 'ios', TextStyle>>;
