/*
 * Checks two forms of address that give an id and one that gives none.
 */
import { youtubeIdOf } from './youtube';

test.each([
  [' https://www.youtube.com/watch?v=abc123&t=10s ', 'abc123'],
  ['https://youtu.be/abc123?t=10', 'abc123'],
  ['https://www.youtube.com/embed/abc123', undefined],
])('%s names the video %s', (address, id) => {
  expect(youtubeIdOf(address)).toBe(id);
});
