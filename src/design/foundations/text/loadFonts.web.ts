import { Asset } from 'expo-asset';

import { fendoFonts, vdlFonts } from './fontFiles';

// Each face is declared with its own weight, else the browser draws semibold text doubly bold.
const declare = (fonts: Record<string, { weight: string; file: number }>) =>
  Object.entries(fonts).map(([family, { weight, file }]) => {
    const face = new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight });
    document.fonts.add(face);
    return face;
  });

// Bold runs inside regular text, which the browser would otherwise thicken by itself.
const bold = { weight: '700', file: vdlFonts['Inter-Semibold'].file };

/** Text can be drawn once this has ended. The browser fetches the Fendo fonts when a text first needs them. */
export const loadFonts = async () => {
  declare(fendoFonts);
  const boldRuns = declare({ 'Inter-Regular': bold, 'SFProDisplay-Regular': bold });
  await Promise.all(declare(vdlFonts).map((face) => face.load()));
  // Their file is there by now. Fetched at their first use, they would come after texts are measured.
  void Promise.allSettled(boldRuns.map((face) => face.load()));
};
