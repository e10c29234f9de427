import type { Context } from '../context.ts';
import { glyphIcon, image, pictureOf } from '../ui.ts';

const SPLASH = 'welcome-splash';

const step = (glyph: string, text: string) => ({
  _CACHE_ID: `${SPLASH}:${glyph}`,
  icon: glyphIcon(glyph),
  text,
});

/** Shown once after the log-in of a new investor. */
export const loginSplashFor = ({ investor }: Context) =>
  investor?.userId === 'nia-splash'
    ? {
        __typename: 'RozeLoginSplash' as const,
        _CACHE_ID: SPLASH,
        splashId: SPLASH,
        shouldShow: !investor.seen.includes(SPLASH),
        headerImage: image(pictureOf.photo('ridge'), { width: 240, height: 180 }),
        headline: 'Invest with people who do nothing else',
        howItWorks: [
          step('chat-circle', 'Tell us what you are saving for'),
          step('chart-pie-slice', 'We suggest a portfolio that suits you'),
          step('repeat', 'It is looked after every day'),
        ],
      }
    : null;
