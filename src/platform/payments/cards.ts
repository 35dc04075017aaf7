import { inTime } from '@/common/inTime';
import { AppConfig } from '@/config/AppConfig';

/** What the first six digits of a card tell; `brand` is missing when they belong to no card. */
export type CardBin = { id?: string; brand?: string | null; type?: string; juspay_bank_code?: string };

async function send<Answer>(path: string, request?: RequestInit) {
  const answer = await fetch(`${AppConfig.Configuration.jusPaybaseUrl}${path}`, request);
  if (!answer.ok) throw new Error(`card look-up: ${answer.status}`);
  return (await answer.json()) as Answer;
}

/** Without an answer nobody can go on with their card, so the user has to hear of it. */
const ask = <Answer>(path: string, request?: RequestInit) =>
  inTime(send<Answer>(path, request), 'The card look-up');

export const CardInfo = (cardBin: string) =>
  ask<CardBin>(`/cardbins/${cardBin}?merchant_id=${AppConfig.Configuration.merchantId}`);

/** By POST: addresses are written down on their way, and a card number must not be. */
export const CardFingetprintInfo = (cardNumber: string, clientAuthToken: string, customerId: string) =>
  ask<{ card_fingerprint?: string }>('/card/fingerprint', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      card_number: cardNumber,
      client_auth_token: clientAuthToken,
      customer_id: customerId,
    }),
  });
