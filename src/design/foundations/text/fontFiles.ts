const jetBrainsMono = require('@expo-google-fonts/jetbrains-mono/500Medium/JetBrainsMono_500Medium.ttf');
const figtree = {
  400: require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
  500: require('@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf'),
  600: require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf'),
};
const instrumentSerif = require('@expo-google-fonts/instrument-serif/400Regular/InstrumentSerif_400Regular.ttf');
const inter = {
  400: require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  500: require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  600: require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
};

/** Font files by the family names in the text styles. */
export const vdlFonts = {
  'Roobert-Medium': { weight: '500', file: figtree[500] },
  'Roobert-Semibold': { weight: '600', file: figtree[600] },
  'Inter-Regular': { weight: '400', file: inter[400] },
  'Inter-Medium': { weight: '500', file: inter[500] },
  'Inter-Semibold': { weight: '600', file: inter[600] },
};

export const fendoFonts = {
  VeryVogueDisplay: { weight: '400', file: instrumentSerif },
  VeryVogueText: { weight: '400', file: instrumentSerif },
  'SFMono-Medium': { weight: '500', file: jetBrainsMono },
  'SFProDisplay-Semibold': { weight: '600', file: inter[600] },
  'SFProDisplay-Regular': { weight: '400', file: inter[400] },
  'Roobert-Regular': { weight: '400', file: figtree[400] },
  'Inter-Regular': vdlFonts['Inter-Regular'],
  'Inter-Semibold': vdlFonts['Inter-Semibold'],
  'Roobert-Medium': vdlFonts['Roobert-Medium'],
};
