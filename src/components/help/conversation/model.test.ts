/*
 * Checks that filesIn splits only at line ends and drops carriage returns and the empty last line.
 */
import { filesIn } from './model';

test('a message names a file on each line, also one with blanks in its name', () => {
  const comment = 'https://files.example/my bill.png\r\nhttps://files.example/report.pdf\n';
  expect(filesIn({ comment })).toEqual([
    'https://files.example/my bill.png',
    'https://files.example/report.pdf',
  ]);
});
