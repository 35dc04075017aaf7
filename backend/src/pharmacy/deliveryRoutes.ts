/*
 * Tells where and when the pharmacy delivers, what is in stock, and which notifications a number
 * has received. The delivery routes turn pin codes and product codes into calls to the delivery
 * module and wrap the results in the envelope the client expects. A pin code that is not served is
 * reported by `errorCode` 1 in an ordinary answer, not by an HTTP status. The notification routes
 * first match the phone number with the token, then write to or read from the outbox.
 */
import type { Context, Hono } from 'hono';
import { accountOf, tenDigits } from '../core/accounts.ts';
import { DAY } from '../core/dates.ts';
import { send, sentTo } from '../core/outbox.ts';
import { mobileOfIdToken } from '../core/tokens.ts';
import { productOf } from './catalogue.ts';
import {
  areaOf,
  arrival,
  deliveryOf,
  expressHours,
  isInStock,
  isServed,
  nearestPharmacy,
  prescriptionArrival,
  storeOf,
  tatText,
} from './delivery.ts';

type Wanted = {
  /**
   * A missing `qty` counts as 1.
   */
  items?: { sku: string; qty?: number }[];
  /**
   * Comes as text or as a number, and is made a string before any lookup.
   */
  pincode?: string | number;
  lat?: number;
  lng?: number;
};

/** Products that arrive together. */
function deliveryGroups({ items = [], pincode, lat, lng }: Wanted) {
  const pin = String(pincode ?? '');
  const store = storeOf(pin);
  // An unknown product stays in the answer with price 0 and `exist` false. It takes the express
  // hours, so it joins the group from the store and needs no group of its own.
  const parts = items.map(({ sku, qty = 1 }) => {
    const product = productOf(sku);
    const delivery = product && deliveryOf(product, pin);
    const item = { sku, qty, mrp: product?.price ?? 0, exist: delivery?.exists ?? false };
    return { item, hours: delivery?.hours ?? expressHours, storeType: delivery?.storeType ?? 'store' };
  });
  // Products with equal hours form one group. Ids 1001 and 1003 give two: 1003 % 9 is 4, which
  // means 30 hours from the hub, while 1001 takes the 4 express hours. As the store type follows
  // from the hours, that of the first item holds for the whole group.
  return Map.groupBy(parts, ({ hours }) => hours)
    .entries()
    .map(([hours, group]) => ({
      tat: tatText(arrival(hours)),
      tatU: arrival(hours).getTime(),
      ordertime: tatText(new Date()),
      storeCode: store.storeCode,
      storeType: group[0]!.storeType.toUpperCase(),
      pincode: pin,
      lat,
      lng,
      items: group.map(({ item }) => item),
    }))
    .toArray();
}

/** Nothing is said of a pin code that the pharmacy does not know. */
function serviceability(pincode: string) {
  const area = areaOf(pincode);
  if (!area) return {};
  const { city, state: State, hub: axdcCode } = area;
  // A known pin code that no rider serves still gets its city and state, with `servicable` false.
  return { response: { servicable: isServed(pincode), city, State, axdcCode, vdcType: 'VDC' } };
}

/** The notifications service answers and telephones for the signed-in number alone. */
function ownNumber(c: Context, phone: string | undefined) {
  // The number in the token decides; the one in the request only has to match it once reduced to
  // ten digits. Undefined makes both callers answer 403.
  const mobile = mobileOfIdToken(c.req.header('authorization') ?? '');
  return mobile && tenDigits(phone ?? '') === mobile ? mobile : undefined;
}

/**
 * Runs when the module loads, so the dates count back from the start of the server and then stay
 * fixed. Entries must be listed oldest first, because the notifications route reverses the list.
 */
const earlier = (daysAgo: number, title: string, text: string, page: string) => ({
  at: new Date(new Date().setHours(9, 5, 0, 0) - daysAgo * DAY).toISOString(),
  channel: 'push',
  text,
  data: { title, actionLink: `vudovuderovozi://${page}` } as Record<string, string>,
});

/** What members were told before the back end began. */
const earlierMessages = [
  earlier(12, 'Your heart matters', 'Talk to a heart specialist from home.', 'DoctorSearch'),
  earlier(2, 'Running low?', 'Have your medicines brought to your door.', 'MedicineDetail?MED1001'),
];

function notificationRoutes(app: Hono) {
  app.get('/notifications/webhooks/store/:pincode', (c) => c.json(nearestPharmacy(c.req.param('pincode'))));
  app.post('/notifications/webhooks/exotel/call', async (c) => {
    const { fromPhone, toPhone } = await c.req.json<Record<string, string>>();
    const mobile = ownNumber(c, fromPhone);
    if (!mobile) return c.json({ error: 'forbidden' }, 403);
    // Recorded under the channel `call`, which keeps it out of the notifications list below, where
    // only `push` is shown.
    send(mobile, { channel: 'call', text: `Connecting you with ${toPhone}` });
    return c.json({ status: 'queued' });
  });
  app.get('/notifications/notificatons', (c) => {
    const mobile = ownNumber(c, c.req.query('phone'));
    if (!mobile) return c.json({ error: 'forbidden' }, 403);
    // A missing size, 0 or text that is no number gives 40, and 500 is cut to 100.
    const size = Math.min(Number(c.req.query('size')) || 40, 100);
    const known = accountOf(mobile).kind === 'member' ? earlierMessages : [];
    const messages = [...known, ...sentTo(mobile).filter(({ channel }) => channel === 'push')];
    // The list is reversed before it is cut, so the messages at its end are the ones kept. The
    // content of a notification is a JSON string within the JSON, which the client has to parse
    // separately.
    return c.json({
      data: messages
        .toReversed()
        .slice(0, size)
        .map(({ at, text, data = {} }) => ({
          _id: `${mobile}-${at}`,
          event_time: at,
          notificatio_details: {
            id: `${mobile}-${at}`,
            push_notification_content: JSON.stringify({
              title: data.title ?? '',
              message: text,
              cta: { actionLink: data.actionLink ?? pageOf(data) },
            }),
          },
        })),
    });
  });
}

/** The application lists only messages that lead somewhere. */
const pageOf = ({ appointmentId, orderId }: Record<string, string>) =>
  appointmentId ? 'vudovuderovozi://Consult' : orderId ? 'vudovuderovozi://Test' : '';

export function deliveryRoutes(app: Hono) {
  app.get('/serviceability/pincode/:pincode', (c) => c.json(serviceability(c.req.param('pincode'))));
  app.get('/tat/availability', (c) => {
    const { sku, pincode } = c.req.query();
    const product = productOf(sku);
    // An unknown product is answered like one that is sold out, with `errorCode` 0.
    const exist = product !== undefined && deliveryOf(product, pincode).exists;
    return c.json({ errorCode: 0, response: [{ sku, exist }] });
  });
  app.get('/tat/noncarttat', (c) => {
    const pin = c.req.query('pin');
    if (!isServed(pin))
      return c.json({ errorCode: 1, errorMsg: 'Pin code is not served', response: { pin } });
    return c.json({ errorCode: 0, response: { tat: tatText(prescriptionArrival(pin)), pin } });
  });
  for (const version of ['/tat/v3/tat', '/tat/v2/tat', '/tat/tat'])
    app.post(version, async (c) => {
      const wanted = await c.req.json<Wanted>();
      // Checked before grouping, because `storeOf` would put a fallback store in place of an
      // unknown pin code.
      if (!isServed(String(wanted.pincode ?? '')))
        return c.json({ errorCode: 1, errorMsg: 'Pin code is not served', response: [] });
      return c.json({ errorCode: 0, response: deliveryGroups(wanted) });
    });
  app.post('/stores/TAT/Velora/GetStoreInventory', async (c) => {
    const { itemdetails = [] } = await c.req.json<{ itemdetails?: { ItemId: string }[] }>();
    return c.json({
      itemDetails: itemdetails.map(({ ItemId }) => {
        const product = productOf(ItemId);
        // Stock is asked without a pin code, so the quantity is the same for every region. It is
        // 50 or 0, not a real count: id 1032 would get 0, as 1032 % 41 is 7.
        return { itemId: ItemId, mrp: product?.price ?? 0, qty: product && isInStock(product) ? 50 : 0 };
      }),
    });
  });
  notificationRoutes(app);
}
