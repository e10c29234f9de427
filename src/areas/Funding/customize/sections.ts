export type SectionLayout = { key: string; y: number; height: number };

/** The section that fills the viewport, or else the one of which most is visible. */
export const findSectionInView = (sections: SectionLayout[], top: number, bottom: number) => {
  const seen = (section: SectionLayout) =>
    Math.max(0, Math.min(section.y + section.height, bottom) - Math.max(section.y, top));
  let best: SectionLayout | undefined;
  for (const section of sections) if (seen(section) > (best ? seen(best) : 0)) best = section;
  return best?.key;
};
