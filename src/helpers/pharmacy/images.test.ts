/*
 * Checks that picture helpers put the configured base before a bare path, and that a given base
 * replaces it.
 */
import { AppConfig } from '@/config/AppConfig';
import { couponThumbnailUrl, getBannerImageUrl, productsThumbnailUrl } from './images';

test('a path is completed, a whole address stays as it is', () => {
  const [base] = AppConfig.Configuration.IMAGES_BASE_URL;
  expect(productsThumbnailUrl('/a.jpg')).toBe(`${base}/a.jpg?imwidth=100`);
  expect(productsThumbnailUrl('/a.jpg', 'https://pictures.test')).toBe(
    'https://pictures.test/a.jpg?imwidth=100',
  );
  expect(getBannerImageUrl('/a.jpg')).toBe(`${base}/a.jpg`);
  // A whole address gets no width suffix either, even from the helper that otherwise adds one.
  expect([productsThumbnailUrl, couponThumbnailUrl].map((of) => of('https://x.test/a.jpg'))).toEqual(
    Array(2).fill('https://x.test/a.jpg'),
  );
});
