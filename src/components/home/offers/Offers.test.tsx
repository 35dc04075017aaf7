/*
 * Runs the offer hooks and OffersForYou together and checks what a user sees, what a press does
 * and what stays in the cache. Each test fills `given` and then mounts Shown, which hands that
 * list to the shared app data, where useOffers picks it up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { settings } from '@/config/settings';
import { appGlobalCache } from '@/helpers/cache';
import { DAY } from '@/helpers/dates';
import { showWidget, toldBy, whereItLed } from '../../../../jest/showWidget';
import { OffersForYou } from './OffersForYou';
import type { Offer } from '@/components/shared/offers/types';
import { useOfferCards } from './useOfferCards';
import { useOffers } from './useOffers';

const in_ = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString();
/**
 * `more` is spread last, so a test can replace any default, such as the end or the start.
 */
const offer = (id: number, title: string, more?: Offer): Offer => ({
  offer_id: id,
  start_at: '1700000000',
  // An end so far ahead that a timer cannot run until then.
  expired_at: in_(40 * DAY),
  title: { text: title },
  notch_text: { text: 'Ends in {time_till_expiry}' },
  coupon_code: 'ORVANABENEFITS',
  is_active: true,
  cta: { text: 'SHOP NOW', path: { vertical: 'Pharmacy', param: '' } },
  ...more,
});

let given: Offer[] = [];

/**
 * The list is set in an effect because a provider must not be updated while a child renders.
 */
function Shown() {
  const { setOffersList } = useAppCommonData();
  useEffect(() => setOffersList(given as never), [setOffersList]);
  const offers = useOffers();
  return <OffersForYou {...offers} {...useOfferCards(offers.offersListCache)} />;
}

/**
 * Titles come in the order of the screen, and the anchored pattern keeps other texts out.
 */
const titles = () =>
  screen.queryAllByText(/^(First|Second|Third|Fourth)$/).map(({ props }) => props.children);

test('offers stand in their order until they end, and begin when it is time', async () => {
  given = [
    offer(9, 'First', { offer_image_final: `${settings.localBackend}/nothing.png` }),
    offer(2, 'Second', { expired_at: in_(6000) }),
    offer(1, 'Third'),
    offer(5, 'Fourth', { start_at: Date.now() / 1000 + 600 }),
  ];
  await showWidget('9800300211', Shown);
  // The offer whose picture is missing shows as text.
  await waitFor(() => expect(titles()).toEqual(['First', 'Second', 'Third']));
  // Fourth starts in 600 seconds and has no card, which leaves three. The code ORVANABENEFITS has
  // 14 letters, of which the card shows 12.
  expect(screen.getAllByText('Coupon: ORVANABENEFI')).toHaveLength(3);
  await waitFor(() => expect(titles()).toEqual(['First', 'Third']));
  await waitFor(async () => {
    // Fourth, with id 5, is still kept: an offer that has not begun is only hidden, while one that
    // is over is removed.
    const kept = JSON.parse((await appGlobalCache.get<string>('offersList')) ?? '[]') as Offer[];
    expect(kept.map(({ offer_id }) => offer_id)).toEqual([9, 1, 5]);
  });
});

test('a single offer opens what it is for, and an ended one nothing', async () => {
  const mobile = '9800300212';
  given = [offer(1, 'First')];
  await showWidget(mobile, Shown, [AppRoutes.MEDICINES]);
  await screen.findByText('Ends in 5 Weeks');
  screen.getByText('Coupon: ORVANABENEFI');
  await fireEvent.press(screen.getByText('First'));
  expect(await whereItLed()).toEqual([AppRoutes.MEDICINES, undefined]);
  await toldBy(mobile, 'Homepage Offers for you Activity', {
    'Offer tile sequence': '1',
    'Number of offers': 1,
    Timer: 'Yes',
  });
  await toldBy(mobile, 'Pharmacy Home page viewed');

  // Moves the clock 41 days on, past the end at 40 days, without running the timer that would
  // remove the card. The press itself must therefore notice that the offer has ended.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 41 * DAY);
  await act(async () => {});
  await fireEvent.press(screen.getByText('First'));
  clock.mockRestore();
  expect(screen.queryByText('Elsewhere')).toBeNull();
});

test('the offers of the last time stand in until there are new ones, but for those that are over', async () => {
  // With nothing loaded, useOffers keeps reporting that it loads, so the cached list shows.
  given = [];
  // Encoded twice, since the entry wraps a value that is itself the JSON text useOffers parses.
  const value = JSON.stringify([
    offer(1, 'First', { expired_at: in_(-1000) }),
    offer(2, 'Second'),
    offer(3, 'Third'),
  ]);
  await showWidget('9800300213', Shown, [], {
    'cache/appGlobalCache/offersList': JSON.stringify({ value, savedAt: Date.now() }),
  });
  await waitFor(() => expect(titles()).toEqual(['Second', 'Third']));
});
