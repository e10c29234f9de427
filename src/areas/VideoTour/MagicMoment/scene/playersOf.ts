import type { ScenePage } from '../chapters';

/** Which players a scene has. The one that speaks tells how far the scene has got. */
export const playersOf = ({ video: { mode, videoUrl, assetUrl }, theme }: ScenePage) => {
  const isSmall = mode !== 'full';
  const mainUrl = isSmall ? mode === 'pip-with-asset' && videoUrl && assetUrl : videoUrl;
  return {
    mainUrl: mainUrl || undefined,
    smallUrl: (isSmall && videoUrl) || undefined,
    isSmall,
    colorMode: theme.mode ?? (mainUrl ? ('dark' as const) : ('light' as const)),
  };
};
