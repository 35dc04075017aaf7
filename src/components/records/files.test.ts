/*
 * Checks which attached files are sent and under what names, and when a set of files is refused
 * for its number or its total size.
 */
import { attachedFile, fileInputs, refusalOfFiles, storedFiles } from './files';

const report = { title: 'report.pdf', fileType: 'pdf', base64: 'AA==' };

test('only new files are sent, each once, with its type behind its name', () => {
  // The `id` marks this file as stored, so `fileInputs` leaves it out.
  const stored = storedFiles([
    { id: '4', fileName: 'scan.jpg', mimeType: 'image/jpeg', file_Url: 'https://x' },
  ]);
  const [one, other] = [attachedFile(report), attachedFile({ ...report, base64: 'BB==' })];
  expect(one.key).not.toBe(other.key);
  expect(fileInputs([...stored, one, other])).toEqual([
    { fileName: 'report.pdf.pdf', mimeType: 'application/pdf', content: 'AA==' },
    { fileName: 'report.pdf.pdf', mimeType: 'application/pdf', content: 'BB==' },
  ]);
});

test('ten files are enough', () => {
  const files = (count: number) => Array.from({ length: count }, () => attachedFile(report));
  expect(refusalOfFiles(files(10))).toBeUndefined();
  expect(refusalOfFiles(files(11))).toBe('Maximum of 10 documents can be uploaded');
});

test('files that are each small enough can be too large together', () => {
  // Each content has 12,000,000 characters: two make 24,000,000 and pass, three make 36,000,000
  // and exceed `MOST_CONTENT`, though the number of files is well under the limit.
  const large = () => attachedFile({ ...report, base64: 'A'.repeat(12_000_000) });
  expect(refusalOfFiles([large(), large()])).toBeUndefined();
  expect(refusalOfFiles([large(), large(), large()])).toMatch(/^Together these files are too large/);
});
