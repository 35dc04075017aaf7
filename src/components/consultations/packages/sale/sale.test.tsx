/*
 * Walks through the sale of packages on rendered screens, from the list to the checkout, and
 * checks the choice of a plan on bare data. The screen tests start with show, which mounts a
 * navigator for one mobile number. Opened stands in for the screens at the end of the way, and its
 * recorded calls tell where the user was led and with which parameters. contentAnswers replaces
 * the answers about packages where a test needs a failure.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import type { ConsultPlan } from '@/api/contentTypes';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { showAlert } from '@/platform/alerts';
import { subscribe } from '@/platform/bus';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { opened, Opened } from '../../../../../jest/opened';
import { ConsultPackageDetail } from './detail/ConsultPackageDetail';
import { onSale } from './detail/model';
import { ConsultPackageList } from './list/ConsultPackageList';
import { PackageCard } from './list/PackageCard';

// Jest lifts this call above the imports, so the screens already get the mocked alert when they
// load.
jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));

const Stack = createNativeStackNavigator();

/**
 * The first screen in the stack is the one that opens. Without a planId that is the list; with one
 * the list is left out, and the detail page opens directly with the given parameters.
 */
const show = (mobile: string, planId?: string, isOneTap?: boolean) =>
  showTo(mobile, () => (
    <ConsultDataProvider>
      <Stack.Navigator>
        {!planId && <Stack.Screen name={AppRoutes.ConsultPackageList} component={ConsultPackageList} />}
        <Stack.Screen
          name={AppRoutes.ConsultPackageDetail}
          component={ConsultPackageDetail}
          initialParams={{ planId, isOneTap }}
        />
        <Stack.Screen name={AppRoutes.PackageCheckout} component={Opened} />
        <Stack.Screen name={AppRoutes.EditProfile} component={Opened} />
      </Stack.Navigator>
    </ConsultDataProvider>
  ));

/** Answers the content service's next requests in its place. */
function contentAnswers(answer: () => Promise<Response>) {
  // Kept before the spy is set: read inside the mock, globalThis.fetch would be the spy itself,
  // and any other address would call it without end.
  const send = globalThis.fetch;
  const spy = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, init) =>
      /getpackages|getplandetail/.test(String(address)) ? answer() : send(address, init),
    );
  // The caller must run this after its checks, to bring the earlier fetch back.
  return () => spy.mockRestore();
}

test('the way from the list to the checkout takes the chosen plan along', async () => {
  await show('9829101001');
  await userEvent.press(await screen.findByLabelText('VIEW DETAILS: Family Doctor Package'));
  await userEvent.press(await screen.findByTestId('button-plan-10 consultations'));
  // The plan and what it brings.
  expect(screen.getAllByText('10 consultations')).toHaveLength(2);
  await userEvent.press(screen.getByTestId('button-PROCEED TO PAY'));
  await screen.findByText('Opened');
  // Read only after 'Opened' is on the screen, because the call is recorded when that screen is
  // drawn. The index in it counts from 0, so 1 is the second plan.
  const [name, params] = opened.mock.lastCall!;
  expect(name).toBe(AppRoutes.PackageCheckout);
  expect(params).toMatchObject({
    selectedPlanIndex: 1,
    packageDetailData: { Packagedata: { PackageCMSIdentifier: 'family-doctor' } },
  });
});

test('a package starts at the price of its first plan', async () => {
  // The dearer plan stands first on purpose: a card that looked for the lowest price would show
  // ₹999 and fail.
  const plans = [{ PackagePlanFinalPrice: 1999 }, { PackagePlanFinalPrice: 999 }];
  await render(
    <PackageCard offered={{ PackageIdentifier: 'p', PackagePlanDetails: plans }} onPress={() => {}} />,
  );
  expect(screen.getByText('₹1999')).toBeOnTheScreen();
});

test('a list that cannot be loaded is told, and is no empty one', async () => {
  const end = contentAnswers(() => Promise.reject(new TypeError('Network request failed')));
  await show('9829101002');
  // The wait has to come first. Before the loading has ended the text of the empty list would be
  // absent anyway, and the next check would prove nothing.
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  expect(screen.queryByText('No packages available !')).toBeNull();
  end();
});

test('a package that is used at once is bought for a chosen patient', async () => {
  const mobile = '9829101003';
  // The awaited show gives a function, and calling that gives the patients of this mobile number.
  const family = await (await show(mobile, 'onetap-doctor', true))();
  await screen.findByTestId('button-plan-1 consultation');
  await userEvent.press(screen.getByTestId('button-Book Appointment'));
  // Takes the last patient with a uhid; the test relies on the family having at least one.
  const patient = family.findLast(({ uhid }) => uhid)!;
  await userEvent.press(await screen.findByTestId(`button-${patient.id}`));
  await userEvent.press(screen.getByTestId('button-Submit'));
  await screen.findByText('Opened');
  expect(opened.mock.lastCall![1]).toMatchObject({ isOneTap: true, oneTapPatient: { id: patient.id } });
  await toldBy(mobile, 'Consult package book one tap clicked', {
    'Package Name': 'onetap-doctor',
    'Plan Price': 299,
    Vertical: 'one-tap',
  });
});

test('the back key closes the choice of a patient also after a member was added', async () => {
  const back = jest.fn();
  // Counts the back requests on the bus, to prove at the end that the page dealt with both presses
  // itself.
  const forget = subscribe(PubSubTypes.Back, back);
  // This is the event that React Native's BackHandler listens to; act applies the state changes
  // before the next check.
  const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await show('9829101005', 'onetap-doctor', true);
  await screen.findByTestId('button-plan-1 consultation');
  await userEvent.press(screen.getByTestId('button-Book Appointment'));
  await userEvent.press(await screen.findByTestId('button-addMember'));
  await screen.findByText('Opened');
  // The first press leaves the screen for the new member and uncovers the choice of a patient; the
  // second must close that choice.
  await pressBack();
  await screen.findByText('Select Patient Name');
  await pressBack();
  expect(screen.queryByText('Select Patient Name')).toBeNull();
  expect(back).not.toHaveBeenCalled();
  forget();
});

test.each([
  ['is not sold', 'any-other', undefined, /^This package is not available/],
  [
    'cannot be loaded',
    'family-doctor',
    () => Promise.reject(new TypeError('x')),
    /^Couldn't load package information/,
  ],
])('a package that %s leads back', async (_, planId, answer, text) => {
  const back = jest.fn();
  const forget = subscribe(PubSubTypes.Back, back);
  // The first case has no answer of its own and asks for an unknown package, so nothing is
  // replaced and end stays undefined.
  const end = answer && contentAnswers(answer);
  await show('9829101004', planId);
  await screen.findByText(text);
  await userEvent.press(screen.getByTestId('button-alert'));
  await waitFor(() => expect(back).toHaveBeenCalledTimes(1));
  end?.();
  forget();
});

const plan = (PlanName: string, more: ConsultPlan = {}): ConsultPlan => ({ PlanName, ...more });
const corporate = plan('corporate', { PlanIsCorporate: true, PlanPreSelected: true });
const preselected = plan('preselected', { PlanPreSelected: true });

// A preselected plan wins over the first one, and the first is the fallback. A corporate plan is
// passed over even when preselected, so a list with nothing else yields no plan.
test.each<[ConsultPlan[], string | undefined]>([
  [[plan('only')], 'only'],
  [[plan('first'), plan('second')], 'first'],
  [[corporate, plan('first'), preselected], 'preselected'],
  [[corporate], undefined],
])('of the plans %j, %s is chosen', (Plandata, name) => {
  const offered = onSale({ Packagedata: {}, Plandata });
  // The index is looked up in the plans that onSale returns, not in the list that was passed in.
  expect(offered?.details.Plandata[offered.selected]?.PlanName).toBe(name);
});
