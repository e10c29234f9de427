/** The screenshot is rendered from a copy of the page, which needs the fonts added. */
const addFonts = (copy) => document.fonts.forEach((font) => copy.fonts.add(font));

export const captureView = async (view) => {
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view, { onclone: addFonts });
  return canvas.toDataURL('image/png').split(',')[1];
};
