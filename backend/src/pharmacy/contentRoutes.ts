/*
 * Serves fixed settings and texts as JSON under `/assets`, and two small HTML pages under `/site`.
 * Each entry of `files` pairs a path with a function that builds its content, and one loop turns
 * the entries into routes. The content is built anew for every request, because the return policy
 * has to link to the host that was asked. The days to return come from the same constant in the
 * JSON and on the page, so the two cannot disagree.
 */
import type { Hono } from 'hono';
import { REFUND_TAKES } from '../core/refunds.ts';
import { daysToReturn } from './returns.ts';

/**
 * `components` is left out altogether when not given, since spreading undefined adds no key.
 * Positions count within their own level: the blocks inside `offersDiscounts` begin at 1 again.
 */
const block = (position: number, section_key: string, components?: object[]) => ({
  section_key,
  position,
  visible: true,
  ...(components && { components }),
});

/** Settings and texts that the operator publishes as files for the pharmacy's pages. */
const files: Record<string, (origin: string) => object> = {
  '/json/reorder-cart-coponents.json': () => [
    block(1, 'address'),
    block(2, 'cartItems'),
    block(3, 'peopleAlsoBought'),
    block(4, 'offersDiscounts', [block(1, 'orvanaBenefits'), block(2, 'applyCoupon'), block(3, 'hc')]),
    block(5, 'amountBreakdown'),
    block(6, 'savings'),
    block(7, 'prescription'),
  ],
  '/json/whatsAppConfigLatest.json': () => ({
    CHECKBOX_CONTENT_APP: {
      'content-type': 'template',
      template: '<BELL_ICO> Remind me on WhatsApp when it is time to refill',
    },
    INCENTIVE_CONTENT_APP: {
      'content-type': 'text',
      text: 'So that you never run out of what you take every day',
    },
    DROPDOWN_TEXT: { 'content-type': 'none' },
  }),
  '/json/return-policy.json': (origin) => ({
    return_policy_for_returnable: `You can return unopened medicines within ${daysToReturn} days of delivery.`,
    return_policy_for_non_returnable: 'The items of this order cannot be returned.',
    common_text: `Refunds reach your account within ${REFUND_TAKES} after we have the items. The Return Policy tells which items we take back.`,
    policy_url: `${origin}/site/return-policy`,
  }),
  '/json/image-upload-instructions.json': () => ({
    item_level_upload_image_instructions:
      'Show the whole pack in good light.\nThe batch number and the expiry date must be readable.',
    bill_upload_image_instructions: 'Show all corners of the bill.\nThe bill number must be readable.',
  }),
  '/pharmacy/returns_feedback_reasons.json': () => ({
    POOR: ['The pickup came late', 'The refund took too long', 'Nobody kept me informed'],
    OKAY: ['The pickup could be faster', 'The refund could be faster', 'Too many steps'],
    GREAT: ['Fast pickup', 'Fast refund', 'Easy to request'],
  }),
  '/files/tatCtaStaticContent.json': () => ({
    data: {
      response: [
        {
          isMedicine: true,
          isAllMedicineAtPincode: 'All medicines can be delivered to you',
          isPartialMedicineAtPincode: 'Some medicines can be delivered to you',
          noPincode: 'Your delivery address tells when your medicines arrive',
          discount: 'Up to 12% off',
        },
        { isTest: true, discount: 'Up to 30% off', reportTime: 'Reports within 24 hours' },
      ],
    },
  }),
};

export function contentRoutes(app: Hono) {
  // A new entry in `files` becomes a route without further code. Its key must begin with a slash,
  // as it is joined directly to `/assets`. Entries that need no origin simply ignore the argument.
  for (const [path, content] of Object.entries(files))
    app.get(`/assets${path}`, (c) => c.json(content(new URL(c.req.url).origin)));
  // This is where `policy_url` in `return-policy.json` leads, so the path has to change in both
  // places together.
  app.get('/site/return-policy', (c) =>
    c.html(
      `<!doctype html><meta name="viewport" content="width=device-width"><title>Return policy</title><h1>Return policy</h1><p>Unopened medicines can be returned within ${daysToReturn} days of delivery. Inhalers, sprays and drops are not taken back.</p>`,
    ),
  );
  // The number of the parcel stands behind the hash, which only the page itself reads.
  app.get('/site/shipments/track/', (c) =>
    c.html(
      '<!doctype html><meta name="viewport" content="width=device-width"><title>Track your parcel</title><h1>Your parcel is on its way</h1><p>It has left our warehouse and arrives at your city next.</p>',
    ),
  );
}
