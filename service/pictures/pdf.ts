/**
 * Builds a one-page PDF as text: the drawing commands of the page first, then the numbered
 * objects, then a table with the byte position of each object. The order of the objects matters,
 * because they refer to each other by number.
 */
const escape = (text: string) => text.replace(/[\\()]/g, (letter) => `\\${letter}`);

const text = (size: number, x: number, y: number, words: string) =>
  `BT /F1 ${size} Tf ${x} ${y} Td (${escape(words)}) Tj ET`;

const FIRST_ROW = 660;
const ROW = 22;

export type Figures = [name: string, figure: string][];

/** PDF page with a title and rows of two columns. */
export const makePdf = (title: string, figures: Figures = []) => {
  const content = [
    text(20, 72, 700, title),
    ...figures.flatMap(([name, figure], place) => {
      // PDF counts y upwards from the bottom, so the third row is at 660 - 2 * 22 = 616.
      const y = FIRST_ROW - place * ROW;
      return [text(11, 72, y, name), text(11, 330, y, figure)];
    }),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(content, 'latin1')} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let body = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Counts characters, which equals bytes only because the result is written as latin1.
    const place = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Table entries must be exactly 20 bytes long, line end included.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  const table = `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return { type: 'application/pdf', body: Buffer.from(body + table + end, 'latin1') };
};
