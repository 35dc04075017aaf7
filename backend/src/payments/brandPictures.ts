/*
 * Serves small drawn pictures for ways to pay: card brands, sponsors of offers and wallets. Each
 * folder has its own route and colour, and a table that turns the file name into the words on the
 * picture.
 */
import type { Hono } from 'hono';
import { cardBrands, paymentOffers } from '../../demo/paymentMethods.ts';
import { sendPicture } from '../core/pictures.ts';

/** The names under which the application asks for the pictures of card brands. */
const files: Record<string, string> = {
  master: 'Mastercard',
  visa: 'Visa',
  maestro: 'Maestro',
  amex: 'Amex',
  rupay: 'RuPay',
  discover: 'Discover',
  diners: 'Diners',
};

/**
 * The size shrinks with the length so that long names fit: "Visa" would reach 95 and is held at
 * 56, while "Mastercard" gets 38.
 */
const label = (words: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" font-family="IBM Plex Sans" text-anchor="middle">
    <rect x="4" y="44" width="232" height="152" rx="20" fill="${color}"/>
    <text x="120" y="136" font-size="${Math.min(56, 380 / words.length)}" font-weight="700" fill="#fff">${words}</text></svg>`;

/**
 * A sponsor whose methods include a card brand is drawn with that brand's name, otherwise with its
 * own in capitals.
 */
const sponsors = new Map(
  paymentOffers.map(({ sponsor, methods }) => [
    sponsor,
    cardBrands.find(({ code }) => methods.includes(code))?.name ?? sponsor.toUpperCase(),
  ]),
);

/** Wallets whose logo the application does not take from the way to pay. */
const wallets: Record<string, string> = { amazon_pay: 'a pay', phonepe: 'PhonePe' };

export function brandPictures(app: Hono) {
  const serve = (folder: string, wordsOf: (name: string) => string | undefined, color: string) =>
    app.get(`/assets/${folder}/:file{\\w+\\.png}`, async (c) => {
      // A name without words in the table ends as not found.
      const words = wordsOf(c.req.param('file').replace('.png', ''));
      if (!words) return c.notFound();
      return sendPicture(c, () => label(words, color));
    });
  serve('images/payments', (name) => files[name], '#1d4f91');
  serve('images/payment_offer_icons', (name) => sponsors.get(name), '#0b5c72');
  serve('paymentlogos', (name) => wallets[name], '#3a3f47');
}
