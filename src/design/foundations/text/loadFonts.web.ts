import { Asset } from 'expo-asset';

import { fendoFonts, vdlFonts } from './fontFiles';

// Each font face needs its weight, or the browser makes semibold text bolder.
const declare = (fonts: Record<string, { weight: string; file: number }>) =>
  Object.entries(fonts).map(([family, { weight, file }]) => {
    const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight });
    document.fonts.add(face);
    return face;
  });

// For bold parts in regular text, which the browser would otherwise thicken artificially.
const bold = { weight: '700', file: vdlFonts['Inter-Semibold'].file };

/** Resolves when text can be rendered. Fendo fonts load when a text first uses them. */
export const loadFonts = async () => {
  declare(fendoFonts);
  const boldRuns = declare({ 'Inter-Regular': bold, 'SFProDisplay-Regular': bold });
  await Promise.all(declare(vdlFonts).map((face) => face.load()));
  // Their file is already cached. Loading it at first use would be too late for measuring text.
  void Promise.allSettled(boldRuns.map((face) => face.load()));
};
