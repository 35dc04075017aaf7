import { onNews } from '@/common/news';
import { HEALTH_CREDITS } from '@/common/storageKeys';
import { AppConfig } from '@/config/AppConfig';
import { twoDecimals } from '@/helpers/money';
import { storage } from '@/platform/storage';
import { ports } from '@/helpers/ports';

type Balance = number | string | null | undefined;

/**
 * What a member gets back on a product, in health credits. The plan names percentages for a type, a
 * sub-category of it or one product; the most particular one counts, also when it is 0.
 */
export function calculateCashbackForItem(
  amount: number,
  productType?: string | null,
  subCategory?: string | null,
  sku?: string | null,
  percentages = ports.storeState?.().orvanaMembership.orvanaCashback ?? {},
) {
  const type = productType?.toUpperCase() ?? '';
  const keys = [
    type,
    subCategory && `${type}~${subCategory}`,
    subCategory && sku && `${type}~${subCategory}~${sku}`,
  ];
  const percentage = keys.findLast((key) => key && Number(percentages[key] ?? -1) >= 0);
  return twoDecimals((amount * Number(percentage ? percentages[percentage] : 0)) / 100) || 0;
}

type CachedCredits = { healthCredit: Balance; age: number };

/** Keeps the balance for the next screens; the write is not awaited. */
export function persistHealthCredits(healthCredit: Balance) {
  const record: CachedCredits = { healthCredit, age: Date.now() };
  storage.set(HEALTH_CREDITS, JSON.stringify(record)).catch(() => {});
}

// Whatever uses or gives credits is news.
onNews(() => void storage.remove(HEALTH_CREDITS).catch(() => {}));

/** The balance as last loaded, while it is fresh. */
export async function getHealthCredits(): Promise<CachedCredits | undefined> {
  try {
    const record = JSON.parse((await storage.get(HEALTH_CREDITS)) || 'null') as CachedCredits | null;
    const minutes = (Date.now() - Number(record?.age)) / 60_000;
    const isFresh = minutes >= 0 && minutes <= AppConfig.Configuration.Health_Credit_Expiration_Time;
    return record && isFresh ? record : undefined;
  } catch {
    return undefined;
  }
}

export const canShowHealthCredits = (balance: Balance) =>
  Boolean(balance) && Number(balance) >= AppConfig.HealthCreditsShowMinLimit;

/** The balance as a number. Until it is known, those who share it hold an empty text. */
export const balanceOf = (balance: Balance) => Math.max(0, Number(balance) || 0);
