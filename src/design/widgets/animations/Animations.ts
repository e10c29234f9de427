/*
 * Gathers the animation components under one name, so that widgets can write `Animations.Fade` and
 * need a single import.
 */
import { AmountText } from './AmountText';
import { CrossFadeBase } from './CrossFadeBase';
import { CrossFadeWithDynamicHeights } from './CrossFadeWithDynamicHeights';
import { CrossFadeWithSameHeight } from './CrossFadeWithSameHeight';
import { FadeInContainer } from './FadeInContainer';
import { FadeInSequentially } from './FadeInSequentially';
import { FadingContainer } from './FadingContainer';
import { Height } from './Height';
import { Rotate } from './Rotate';
import { Shakeable } from './Shakeable';
import { TranslatingContainer } from './TranslatingContainer';
import { Width } from './Width';

/**
 * `Object.assign` adds the two variants to `CrossFadeBase` itself and returns it.
 * `Animations.CrossFade` is thus a component that can be rendered directly and also the way to
 * `DynamicHeights` and `SameHeight`.
 */
export const Animations = {
  Fade: FadingContainer,
  FadeIn: FadeInContainer,
  Translate: TranslatingContainer,
  Rotate,
  Height,
  Width,
  CrossFade: Object.assign(CrossFadeBase, {
    DynamicHeights: CrossFadeWithDynamicHeights,
    SameHeight: CrossFadeWithSameHeight,
  }),
  FadeInSequentially,
  AmountText,
  Shakeable,
};
