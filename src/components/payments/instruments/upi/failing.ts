import type { PaymentMethod } from '@/components/shared/payment/types';
import { outageOf } from '../outages';

/** Names the apps that fail, as the subject of a sentence. */
export function failingApps(apps: PaymentMethod[]) {
  const names = apps.filter(outageOf).flatMap((app) => app.payment_method_name ?? []);
  if (names.length < 2) return names.length ? `${names[0]} is` : '';
  return `${names.slice(0, -1).join(', ')}, and ${names.at(-1)} are`;
}
