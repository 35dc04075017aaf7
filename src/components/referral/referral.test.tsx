/*
 * Runs the referral pages against a test backend and checks what the user sees, what is copied or
 * opened and which events are posted. Failures are brought about with disturb, whose result is
 * called to end them, so one test covers both the failed attempt and the retry. The tests share
 * one store, which is set back before each of them, and spies are removed afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { getStringAsync } from 'expo-clipboard';
import { Alert, Linking } from 'react-native';
import { applyReferralConfig } from '@/app/startup/remoteConfigReferral';
import { AppRoutes } from '@/common/routes';
import { resetReferralSlice, setRefererFAQsData } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { disturb } from '../../../jest/showScreen';
import { showWidget, toldBy, whereItLed } from '../../../jest/showWidget';
import { ShareReferLink } from './invite/ShareReferLink';
import { rewardExpiryOf } from './invite/useShareReferLink';
import { YourRewardsScreen } from './rewards/YourRewardsScreen';
import { RefererFAQ } from './terms/RefererFAQ';

/**
 * Waits for the button to appear, so it can be used straight after a page is shown or while an
 * answer is still on its way.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

beforeEach(() => {
  // The reset has to come first: the configuration then fills a clean slice, and a link or
  // campaign from an earlier test cannot satisfy the next one.
  store.dispatch(resetReferralSlice());
  applyReferralConfig();
});
afterEach(() => jest.restoreAllMocks());

test('whoever comes by a link copies one that credits them, and nothing is copied without one', async () => {
  const mobile = '9829000411';
  // With the campaign out of reach, the link made on opening the page fails silently. The press
  // then tries once more, and that second failure is what raises the alert.
  const restore = disturb('getCampaignInfo', 'noConnection');
  await showWidget(mobile, ShareReferLink, [AppRoutes.YourRewardsScreen], undefined, {
    comingFrom: 'deeplink',
  });
  const tell = jest.spyOn(Alert, 'alert');
  await press('Copy Referral Link');
  await waitFor(() => expect(tell.mock.calls[0]?.[1]).toMatch(/^Your referral link is not ready/));
  expect(screen.queryByText('Link Copied')).toBeNull();
  // The page is not opened again: a press finds no link in the store and makes one, so the retry
  // needs nothing but the button.
  restore();
  await press('Copy Referral Link');
  await screen.findByText('Link Copied');
  // The copied text is the message, a line break and then the link. Taking the last line works
  // even if the message itself has several lines.
  const link = new URL((await getStringAsync()).split('\n').at(-1)!);
  expect(Object.fromEntries(link.searchParams)).toMatchObject({
    linkToUse: 'ForReferrarInstall',
    referrerId: expect.stringMatching(/./),
    campaignId: expect.stringMatching(/./),
    rewardId: expect.stringMatching(/./),
  });
  await toldBy(mobile, 'Referal Link Share', {
    'Page name': 'Referral page',
    'Nav src': 'Copy Link',
  });
  // The note goes away by itself once its timer has run out.
  await waitFor(() => expect(screen.queryByText('Link Copied')).toBeNull());
  await press('Check Rewards');
  expect((await whereItLed())?.[0]).toBe(AppRoutes.YourRewardsScreen);
});

/**
 * Meets the conditions for a live reward except the date, so each row below changes just what it
 * is about.
 */
const referee = { name: 'Asha', rewardValue: 50, rewardType: 'HC', rewardEligibility: true };
test.each([
  ['29 days ago', 29, {}, true],
  ['30 days ago', 30, {}, false],
  ['without a claim', 1, { rewardEligibility: false }, false],
  ['without a name', 1, { name: null }, false],
])('the reward of somebody who joined %s', (_, days, change, isLive) => {
  // Counted back from the present, so the rows stay true whenever they run. For 30 days the expiry
  // falls on the moment computed here, which is not after the later check.
  const registrationDate = dayjs().subtract(days, 'day').toISOString();
  expect(rewardExpiryOf({ ...referee, ...change, registrationDate }) !== undefined).toBe(isLive);
});

test('says when rewards cannot be loaded, and shows them after a refresh', async () => {
  const mobile = '9829000412';
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const restore = disturb('getReferralRewardDetails', 'noConnection');
  await showWidget(mobile, YourRewardsScreen);
  await waitFor(() => expect(tell.mock.lastCall?.[0]).toBe('Uh oh.. :('));
  restore();
  await press('Refresh');
  await screen.findByText('Kavya Iyer');
  screen.getByText('Earned HC : 100');
  // The value 100 and the type HC, joined without a space.
  screen.getByText('100HC');
  await fireEvent.press(screen.getByRole('tab', { name: 'Pending' }));
  screen.getByText(/^Signed up \d+ \w+, \d{4} Purchase is Pending\.$/);
  screen.getByText('Not eligible for reward, Max limit reached. Read TnC');
});

test('who has invited nobody is led to do so, with a link', async () => {
  // Opens no other app, and resolves so that the callback which posts the event gets to run.
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const mobile = '9729000413';
  await showWidget(mobile, YourRewardsScreen);
  await screen.findByText('Asha Rao');
  await fireEvent.press(screen.getByRole('tab', { name: 'Pending' }));
  await press('Refer Your Friend');
  await toldBy(mobile, 'Refer & Earn CTA Clicked', { 'Nav src': 'Whatsapp' });
  // The event is posted after openURL has resolved, so once it has been seen the first call is
  // there to read.
  expect(new URL(open.mock.calls[0]![0]).searchParams.get('text')).toContain('linkToUse=ForReferrarInstall');
});

test('one answer shows at a time, also where the numbers of the questions are texts', async () => {
  // One id is a text and the other a number, which the types forbid; the cast lets both reach the
  // store as a configuration might deliver them.
  store.dispatch(
    setRefererFAQsData([
      { id: '2', question: 'Two?', answer: 'Yes, two.' },
      { id: 1, question: 'One?', answer: 'Yes, one.' },
    ] as never),
  );
  await showWidget('9829000414', RefererFAQ);
  await press('Two?');
  screen.getByText('Yes, two.');
  await press('One?');
  screen.getByText('Yes, one.');
  expect(screen.queryByText('Yes, two.')).toBeNull();
  // A second press on the open question closes it again.
  await press('One?');
  expect(screen.queryByText('Yes, one.')).toBeNull();
});
