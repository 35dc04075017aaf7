/*
 * Checks that files are refused once their joint content outgrows one message.
 */
import { attach, nothingAttached, sorted, type Candidate } from './attachments';

const file = (fileName: string): Candidate => ({
  fileName,
  url: '',
  fileType: 'PDF',
  documentType: 'PDF',
  size: 5_000_000,
  base64FileInput: 'A'.repeat(6_700_000),
});

test('files that are each small enough, but together too large for a message, are named', () => {
  // Each file has 6.7 million characters of content: five make 33.5 million and still fit, while
  // the sixth would make 40.2 million and is refused.
  const first = attach(nothingAttached.files, sorted(['a', 'b', 'c'].map(file)));
  const { files, refused } = attach(first.files, sorted(['d', 'e', 'f'].map(file)));
  expect(files.map(({ fileName }) => fileName)).toEqual(['a', 'b', 'c', 'd', 'e']);
  expect(refused).toEqual({ tooLarge: [], tooMuch: ['f'], unreadable: [] });
});
