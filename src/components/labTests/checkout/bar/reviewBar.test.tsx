/*
 * Checks the parts of the checkout bar through what a user reads and presses, and visitText
 * directly as a plain function. One slot and one order, both at fixed times, feed the visit cases.
 * The helpers showBar and showPlan render a component with plain defaults, so that a test names
 * just the props it is about. Rendering and presses are awaited before the screen is queried.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { HealthCreditsCard } from './HealthCreditsCard';
import { OrvanaPlanCard, type OrvanaPlanCardProps } from './OrvanaPlanCard';
import { ReviewOrderBottomBar, type ReviewOrderBottomBarProps } from './ReviewOrderBottomBar';
import { TestPremiumSlotOverlay } from './TestPremiumSlotOverlay';
import { visitText } from './visitText';

const nothing = () => {};
/**
 * dayjs reads a bare date as local midnight, so the day stays the 26th in whatever time zone the
 * tests run.
 */
const date = dayjs('2026-12-26').valueOf();
const slot = { date, slotStartTime: '09:30 AM' };
/**
 * Written as local time and stored as UTC; the table below expects the local 06:15 pm back.
 */
const order = { slotDateTimeInUTC: dayjs('2026-12-27T18:15').toISOString() };

// The calls to visitText run while the table is built, so an error thrown there fails the whole
// file and not one row. In the last row the order wins over the slot: the 27th is told, and 18:15
// plus 45 minutes gives 07:00 pm.
test.each([
  [visitText(slot, undefined, 30), '26th Dec | 09:30 am - 10:00 am'],
  [visitText(slot, undefined), '26th Dec | 09:30 am'],
  [visitText({ date }, undefined, 30), '26th Dec | No slot selected'],
  [visitText(slot, order, 45), '27th Dec | 06:15 pm - 07:00 pm'],
])('tells the visit: %s', (shown, expected) => expect(shown).toBe(expected));

/**
 * The spread comes last, so that a test's own props win over the defaults. No slot and no order
 * are among the defaults; a test that needs a visit has to pass one.
 */
const showBar = (more: Partial<ReviewOrderBottomBarProps>) =>
  render(
    <SafeAreaProvider>
      <ReviewOrderBottomBar
        phleboMin={45}
        showReportTat=""
        infoMessage=""
        priceToShow={1234.5}
        disableProceedToPay={false}
        onPressProceedtoPay={nothing}
        onPressChangeAddress={nothing}
        {...more}
      />
    </SafeAreaProvider>,
  );

// The last column is the whole text of the edit link, or null where there must be none because the
// visit of a placed order stays.
test.each<[string, Partial<ReviewOrderBottomBarProps>, string, string | null]>([
  ['a new booking', { selectedTimeSlot: slot }, 'MAKE PAYMENT', 'EDIT SLOT/ADDRESS'],
  ['a second sample', { selectedTimeSlot: slot, isResampleFlow: true }, 'PLACE ORDER', 'EDIT SLOT'],
  [
    'tests added to an order that is paid in cash',
    { modifyOrderDetails: order, isModifyCOD: true },
    'PLACE ORDER (COD)',
    null,
  ],
])('leads on from %s', async (_, props, button, edit) => {
  await showBar(props);
  expect(screen.getByTestId(`button-${button}`)).toBeEnabled();
  // The pattern finds a link by its beginning, and the comparison then asks for the exact words;
  // "EDIT SLOT" must not pass for "EDIT SLOT/ADDRESS".
  expect(screen.queryByText(/^EDIT/)?.props.children ?? null).toBe(edit);
  expect(screen.getByTestId('priceToShow')).toHaveTextContent('₹1234.50');
});

test('tells what the settings have to say of the address', async () => {
  // The prop carries a key, not the sentence: the bar has to look up the words that the next line
  // expects.
  await showBar({ infoMessage: 'unserviceableMessage', disableProceedToPay: true });
  expect(screen.getByText('Sorry, we are not serviceable in this location.')).toBeOnTheScreen();
  expect(screen.getByTestId('button-MAKE PAYMENT')).toBeDisabled();
});

test('asks before a slot costs extra', async () => {
  const onGoBack = jest.fn();
  const onClose = jest.fn();
  await render(
    <SafeAreaProvider>
      <TestPremiumSlotOverlay
        heading="Confirm Your Appointment"
        slotDetails={{ selectedDate: new Date(date), slotStartTime: '09:30 AM', distanceCharges: 75.5 }}
        onGoBack={onGoBack}
        onClose={onClose}
      />
    </SafeAreaProvider>,
  );
  expect(screen.getByTestId('selectedDate')).toHaveTextContent('26 Dec 2026 , 09:30 am');
  // The charge is told as it was given, 75.5, while the bar above pads its price to 1234.50.
  expect(screen.getByText(/Additional charge of ₹75.5 will be levied/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('button-testPremiumOverlay'));
  // A press on the overlay itself must not count as consent; CONFIRM is what calls onClose.
  expect(onClose).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('button-CONFIRM'));
  expect(onClose).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByTestId('button-testPremiumSlot'));
  // The count covers all three presses, so a call from the overlay or from CONFIRM on top of this
  // one would fail here.
  expect(onGoBack).toHaveBeenCalledTimes(1);
});

/**
 * By default there is neither a saving nor a cashback, which is the case of the general
 * advertising line below.
 */
const showPlan = (more: Partial<OrvanaPlanCardProps>) =>
  render(
    <OrvanaPlanCard
      heading1="Buy Orvana Membership"
      upperLeftText="You can"
      upperMiddleText="save"
      upperRightText="on this order"
      orvanaSaving={0}
      totalOrvanaCashback={0}
      effectivePriceText="Effective price would be"
      toPayPrice={480}
      defaultPlanPrice={399}
      defaultPlanMonths={6}
      isPlanPreselected={false}
      rightText="VIEW PLANS"
      onTogglePlans={nothing}
      onPressViewPlan={nothing}
      {...more}
    />,
  );

test.each<[Partial<OrvanaPlanCardProps>, string[]]>([
  [{ orvanaSaving: 120 }, ['You can save ₹120 on this order', 'Effective price would be ₹480']],
  [{ totalOrvanaCashback: 50 }, ['You can save']],
  [{}, ['Extra 15% off on lab tests and cashback on medicine orders']],
])('tells what membership brings: %o', async (props, lines) => {
  await showPlan(props);
  for (const line of lines) expect(screen.getByText(line)).toBeOnTheScreen();
  // The effective price is the second line where there is one, so the length of the list tells how
  // often it may appear: two lines give 1, a single line gives 0. Cashback alone therefore brings
  // no effective price.
  expect(screen.queryAllByText(/^Effective price/)).toHaveLength(lines.length - 1);
});

test('offers one plan with a tap only where it is known', async () => {
  await showPlan({ isPlanPreselected: true });
  expect(screen.getByTestId('button-plansCTA')).toBeSelected();
  expect(screen.getByText('₹399 for 6 months')).toBeOnTheScreen();
  // A price of 0 means that the plan isn't known. The second render replaces what screen looks at,
  // so the button of the first one can't be found by mistake.
  await showPlan({ defaultPlanPrice: 0 });
  expect(screen.queryByTestId('button-plansCTA')).toBeNull();
});

test('tells of health credits only who has some', async () => {
  await render(<HealthCreditsCard availableHC={0} />);
  // With no credits the card must render nothing at all, not an empty box.
  expect(screen.toJSON()).toBeNull();
  await render(<HealthCreditsCard availableHC={250} />);
  expect(screen.getByText('Available Health Credits : ₹250')).toBeOnTheScreen();
});
