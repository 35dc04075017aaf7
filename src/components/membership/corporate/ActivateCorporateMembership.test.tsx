/*
 * Plays the corporate activation through the page, first with wrong input and then with lost
 * connections. The helpers find the fields by their placeholders and close each alert after
 * reading it, so the steps must follow the order in which the page shows them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { passTime } from '../../../../jest/passTime';
import { disturb } from '../../../../jest/showScreen';
import { showWidget } from '../../../../jest/showWidget';
import { AppRoutes } from '@/common/routes';
import { store } from '@/store/store';
import { mailedCode } from '../loads/testFrame';
import { ActivateCorporateMembership } from './ActivateCorporateMembership';

const open = (mobile: string) =>
  showWidget(mobile, ActivateCorporateMembership, [AppRoutes.TabBar, AppRoutes.MyMembership]);

const email = () => screen.getByPlaceholderText('Enter your corporate email id');
const otp = () => screen.getByPlaceholderText('Enter OTP sent to your email');
function press(title: string) {
  passTime();
  return fireEvent.press(screen.getByTestId(`button-${title}`));
}

/** What the alert says. It is closed with it. */
async function told(text: string | RegExp) {
  await screen.findByText(text);
  await fireEvent.press(screen.getByText('OK, GOT IT'));
}

test('the package of an employer is activated with the code that the work address got', async () => {
  const mobile = '9700000451';
  await open(mobile);
  // The leading space makes the address fail the page's own check, so no code is requested.
  await fireEvent.changeText(email(), ' me@example.com');
  await press('VERIFY');
  await told('Please recheck your corporate email id.');
  // Well formed, so this one reaches the server and is refused there. The page must then stay at
  // the first step, without a field for the code.
  await fireEvent.changeText(email(), 'me@elsewhere.example');
  await press('VERIFY');
  await told(/does not belong to a company/);
  expect(screen.queryByPlaceholderText('Enter OTP sent to your email')).toBeNull();

  await fireEvent.changeText(email(), 'me@example.com');
  await press('VERIFY');
  await told('An OTP has been sent to your corporate email id.');
  // Five digits are stopped before anything is sent.
  await fireEvent.changeText(otp(), '12345');
  await press('SUBMIT');
  await told('Invalid OTP.Please check ');

  await press('editEmail');
  await press('VERIFY');
  await told('An OTP has been sent to your corporate email id.');
  // Going back to the address hides the code field but keeps what was typed in it.
  expect(otp().props.value).toBe('12345');
  // Read after the second VERIFY, so that it is the latest code.
  await fireEvent.changeText(otp(), await mailedCode(mobile));
  await press('SUBMIT');
  await told(/has been activated. Please click below/);
  // The store holds the text 'true', not a boolean.
  expect(store.getState().orvanaMembership.verifyCorporateEmailOtpAndSubscribe).toBe('true');
  await screen.findByText('Elsewhere');
});

test('a code whose answer was lost has worked all the same; without a connection nothing is claimed', async () => {
  const mobile = '9700000452';
  await open(mobile);
  await fireEvent.changeText(email(), 'me@example.com');
  const reconnect = disturb('VerifyCorporateEmailForSubscriptionActivation', 'noConnection');
  await press('VERIFY');
  await told(/^We are not able to send OTP/);
  reconnect();
  await press('VERIFY');
  await told('An OTP has been sent to your corporate email id.');

  await fireEvent.changeText(otp(), await mailedCode(mobile));
  const arrive = disturb('VerifyCorporateEmailOtpAndActivateSubscription', 'noConnection');
  await press('SUBMIT');
  await told(/^We are unable to validate OTP/);
  arrive();
  // This time the code does its work, but the answer gets lost on the way back.
  const settle = disturb('VerifyCorporateEmailOtpAndActivateSubscription', 'lostAnswer');
  // The first look at the plans finds none, and the second fails. So the page can't tell yet
  // whether the code worked, and has to say that it could not validate it.
  let isAsked = false;
  const answerAgain = disturb('GetAllUserSubscriptionsWithPlanBenefitsV2', () => {
    // Known before the code is sent, and not to be had after it.
    if (isAsked) throw new TypeError('Network request failed');
    isAsked = true;
    return { data: { GetAllUserSubscriptionsWithPlanBenefitsV2: { response: {} } } };
  });
  await press('SUBMIT');
  await told(/^We are unable to validate OTP/);
  settle();
  answerAgain();
  // The same code again: now the plans can be read, and the new one among them proves the earlier
  // attempt.
  await press('SUBMIT');
  expect(await screen.findByText(/has been activated/)).toBeVisible();
});
