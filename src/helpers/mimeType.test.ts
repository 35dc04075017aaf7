/*
 * Checks that the text after the last dot, in whatever letter case, picks the media type.
 */
import { mimeType } from './mimeType';

test.each([
  ['report.PDF', 'application/pdf'],
  ['photo.JPE', 'image/jpeg'],
  ['settings.ini', 'text/plain'],
  ['backup.tar.gz', '*/*'],
  ['files.old/report', '*/*'],
  ['report.', '*/*'],
  ['report', '*/*'],
])('%s is %s', (name, mediaType) => {
  expect(mimeType(name)).toBe(mediaType);
});
