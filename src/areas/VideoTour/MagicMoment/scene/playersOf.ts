import type { ScenePage } from '../chapters';

/** Players of a scene. In all modes but "full", the small one plays the narration. */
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
