import { bucketsToOffer, type Bucket } from './reasons';

const bucket = (bucketName: string | null, description: string | null) =>
  ({ bucketName, reasons: [{ description }] }) as Bucket;

test('reasons without words are not offered', () => {
  const named = bucket('Delivery', 'It takes too long');
  expect(bucketsToOffer([bucket(null, 'By mistake'), bucket('Price', null), named])).toEqual([named]);
});
