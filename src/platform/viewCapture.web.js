/** The picture is drawn from a copy of the page, which doesn't get the fonts by itself. */
const lendFonts = (copy) => document.fonts.forEach((font) => copy.fonts.add(font));

export const captureView = async (view) => {
  const { default: html2canvas } = await import('html2canvas-pro');
  const canvas = await html2canvas(view, { onclone: lendFonts });
  return canvas.toDataURL('image/png').split(',')[1];
};
