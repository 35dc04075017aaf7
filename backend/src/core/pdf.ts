/** One page of text as a PDF file. Lines that begin with "# " are headings. Letters beyond Latin-1 become "?". */
export function pdfOf(lines: string[]): Uint8Array<ArrayBuffer> {
  const written = lines.map((line) => {
    const heading = line.startsWith('# ');
    const text = (heading ? line.slice(2) : line)
      .replaceAll('₹', 'Rs. ')
      .replaceAll(/[^\x20-\x7e\xa0-\xff]/g, '?')
      .replaceAll(/[\\()]/g, String.raw`\$&`);
    return `/${heading ? 'B' : 'R'} ${heading ? 15 : 10} Tf (${text}) Tj 0 ${heading ? -24 : -15} Td`;
  });
  const content = `BT 50 790 Td ${written.join('\n')} ET`;
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /R 5 0 R /B 6 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, at) => {
    const offset = file.length;
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Uint8Array.from(Buffer.from(file, 'latin1'));
}
