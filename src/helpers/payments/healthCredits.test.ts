/*
 * Checks cashback by product, the limit for showing a balance, and how long a kept balance counts.
 * The cases work on the shared store and storage, so each sets the state it needs before it reads.
 */
import { waitFor } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { HEALTH_CREDITS } from '@/common/storageKeys';
import { storage } from '@/platform/storage';
import { setOrvanaCashback } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import {
  calculateCashbackForItem,
  canShowHealthCredits,
  getHealthCredits,
  persistHealthCredits,
} from './healthCredits';

// SKU1 gets nothing because its own 0 outranks the 10 of Vitamins, while SKU2 and Soap have no
// entry and fall back to the next wider one. 5% of 99.99 is 4.9995, rounded to 5.
test.each([
  [200, ['pharma'], 10],
  [200, ['pharma', 'Vitamins'], 20],
  [200, ['pharma', 'Vitamins', 'SKU1'], 0],
  [200, ['pharma', 'Vitamins', 'SKU2'], 20],
  [200, ['pharma', 'Soap'], 10],
  [200, ['fmcg'], 0],
  [99.99, ['pharma'], 5],
  [149.5, ['pharma'], 7.47],
])('%p rupees for %j bring back %p', (amount, [type, subCategory, sku], credits) => {
  // The type is put in capitals before the lookup, so 'pharma' finds `PHARMA`. A percentage may
  // also be text.
  store.dispatch(setOrvanaCashback({ PHARMA: 5, 'PHARMA~Vitamins': '10', 'PHARMA~Vitamins~SKU1': 0 }));
  expect(calculateCashbackForItem(amount, type, subCategory, sku)).toBe(credits);
  store.dispatch(setOrvanaCashback(null));
  expect(calculateCashbackForItem(amount, type, subCategory, sku)).toBe(0);
});

test('a balance is shown from 30 on', () => {
  expect([30, '30', 29, 0, '', undefined].map(canShowHealthCredits)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});

test('a kept balance counts for an hour', async () => {
  persistHealthCredits(120);
  await expect(getHealthCredits()).resolves.toMatchObject({ healthCredit: 120 });

  // Writes the record directly to choose its `age`, which is the time of saving, not a duration.
  // Minus one minute lies in the future, as after a clock was set back, and does not count.
  const keptFor = async (minutes: number) => {
    const age = Date.now() - minutes * 60_000;
    await storage.set(HEALTH_CREDITS, JSON.stringify({ healthCredit: 120, age }));
    return Boolean(await getHealthCredits());
  };
  expect([await keptFor(59), await keptFor(61), await keptFor(-1)]).toEqual([true, false, false]);
  await storage.set(HEALTH_CREDITS, 'no record');
  await expect(getHealthCredits()).resolves.toBeUndefined();
});

test('a kept balance counts no more once something may have used or given credits', async () => {
  persistHealthCredits(120);
  expect(await getHealthCredits()).toMatchObject({ healthCredit: 120 });
  tellNews();
  // The removal that news sets off is not awaited by anyone, hence the polling.
  await waitFor(async () => expect(await getHealthCredits()).toBeUndefined());
});
