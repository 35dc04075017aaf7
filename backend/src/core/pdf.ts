/**
 * Turns lines of text into the bytes of a PDF file: they are broken to the width, gathered into
 * pages by height, written as drawing commands and wrapped in numbered objects with a table of
 * offsets. The heading mark stays on a line until it is written, because width, height and font
 * depend on it.
 */
const HEIGHT = 790;
const isHeading = (line: string) => line.startsWith('# ');
const heightOf = (line: string) => (isHeading(line) ? 24 : 15);

/** Breaks a line between words where the page ends. */
function fitting(line: string) {
  const [mark, limit] = isHeading(line) ? ['# ', 60] : ['', 95];
  if (line.length <= limit) return [line];
  // Takes as many characters as fit before a space or the end, and cuts only words longer than the
  // limit: 200 letters without a space become 95, 95 and 10.
  const parts = line.slice(mark.length).match(new RegExp(String.raw`.{1,${limit}}(?!\S)|\S{${limit}}`, 'g'));
  return (parts ?? []).map((part) => mark + part.trim());
}

function pagesOf(lines: string[]) {
  const pages: string[][] = [[]];
  let left = HEIGHT - 50;
  for (const line of lines) {
    left -= heightOf(line);
    // A page has 740 points, so 49 plain lines of 15 fit and the 50th opens the next page.
    if (left < 0) {
      pages.push([]);
      left = HEIGHT - 50 - heightOf(line);
    }
    pages.at(-1)!.push(line);
  }
  return pages;
}

function written(line: string) {
  const [face, size] = isHeading(line) ? ['B', 15] : ['R', 10];
  // Brackets and backslashes are escaped before "₹" is replaced, since that replacement brings
  // brackets of its own, which close and reopen the text.
  const text = (isHeading(line) ? line.slice(2) : line)
    .replaceAll(/[^\x20-\x7e\xa0-\xff₹]/g, '?')
    .replaceAll(/[\\()]/g, String.raw`\$&`)
    .replaceAll('₹', `) Tj /Rupee ${size} Tf (R) Tj /${face} ${size} Tf (`);
  return `/${face} ${size} Tf (${text}) Tj 0 ${-heightOf(line)} Td`;
}

/** The sign "₹", which the fonts of every PDF reader lack. */
const rupee =
  '556 0 d0 60 w 40 690 m 510 690 l 40 520 m 510 520 l 40 690 m 180 690 l 400 690 400 350 180 350 c 70 350 l 370 0 l S';
const rupeeFont =
  '<< /Type /Font /Subtype /Type3 /FontBBox [0 0 556 750] /FontMatrix [0.001 0 0 0.001 0 0] /CharProcs << /uni20B9 6 0 R >> /Encoding << /Type /Encoding /Differences [82 /uni20B9] >> /FirstChar 82 /LastChar 82 /Widths [556] /Resources << >> >>';

/** Text as a PDF file. Lines that begin with "# " are headings. Letters beyond Latin-1 become "?", all but "₹". */
export function pdfOf(lines: string[]): Uint8Array<ArrayBuffer> {
  const pages = pagesOf(lines.flatMap(fitting));
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const stream = (content: string) => `<< /Length ${content.length} >>\nstream\n${content}\nendstream`;
  // Six objects, then two for each page.
  const pageNumbers = pages.map((_, at) => 7 + 2 * at);
  // The references are written as fixed numbers, so this order must stay: the third page is object
  // 11 and its content object 12.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pageNumbers.map((number) => `${number} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    rupeeFont,
    stream(rupee),
    ...pages.flatMap((page, at) => {
      const content = `BT 50 ${HEIGHT} Td ${page.map(written).join('\n')} ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${pageNumbers[at]! + 1} 0 R /Resources << /Font << /R 3 0 R /B 4 0 R /Rupee 5 0 R >> >> >>`,
        stream(content),
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, at) => {
    // Lengths in characters serve as offsets in bytes because the file is written as Latin-1, one
    // byte for each character.
    const offset = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  // `file.length` is read before the table is appended, so it gives the place where `xref` begins.
  file += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Uint8Array.from(Buffer.from(file, 'latin1'));
}
