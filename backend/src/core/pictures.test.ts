/*
 * Fetches a banner from the back end and checks its type and real width. WebP goes to those who
 * accept it, PNG to others; a width that is missing, no number or too large leaves the drawn 1120
 * pixels.
 */
import sharp from 'sharp';

test.each([
  ['?imwidth=280', 'image/webp', { format: 'webp', width: 280 }],
  ['?imwidth=280', '*/*', { format: 'png', width: 280 }],
  ['', '*/*', { format: 'png', width: 1120 }],
  ['?imwidth=99999', '*/*', { format: 'png', width: 1120 }],
  ['?imwidth=wide', '*/*', { format: 'png', width: 1120 }],
])('a banner asked for with "%s" by who reads %s', async (query, Accept, expected) => {
  const address = `${process.env.EXPO_PUBLIC_BACKEND_URL}/pictures/banner/pill/Medicines.png${query}`;
  const answer = await fetch(address, { headers: { Accept } });
  expect(answer.headers.get('Content-Type')).toBe(`image/${expected.format}`);
  const picture = Buffer.from(await answer.arrayBuffer());
  expect(await sharp(picture).metadata()).toMatchObject(expected);
});
