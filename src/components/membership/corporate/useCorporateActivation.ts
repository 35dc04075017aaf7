/*
 * Leads through the two steps of a corporate activation. `verify` checks the address and has a
 * code sent, which opens the second step; `submit` checks the code, activates the plan, notes it
 * in the store and offers the way to the membership page. Both steps share the address and one
 * activation object.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { useSaving } from '@/helpers/useSaving';
import { isOtpValid, isSatisfyingEmailRegex } from '@/helpers/validation';
import { useAllCurrentPatients } from '@/providers/patients';
import { setVerifyCorporateEmailOtpAndSubscribe } from '@/store/orvanaMembership/slice';
import { createActivation, sendCode } from './activation';
import { ALERTS } from './texts';

/** Gives the user the package of their employer, once they have shown that the work address is theirs. */
export function useCorporateActivation() {
  const client = useClient();
  const dispatch = useDispatch();
  const navigation = useNavigation<StackNavigation>();
  const { currentPatient: patient } = useAllCurrentPatients();
  const { showVelAlert, hideVelAlert } = useUIElements();
  // Made once, by the state's initializer. A new object on each render would forget an attempt
  // whose answer was lost.
  const [activation] = useState(createActivation);
  const [email, setEmail] = useState('');
  const [otp, setOtp] = useState('');
  const [isCodeSent, setIsCodeSent] = useState(false);

  const notify = (title: string, description?: string | null) =>
    showVelAlert({ title, description: description ?? '', unDismissable: true, onPressOk: hideVelAlert });
  // Each step has its own failure alert, hence two of these.
  const sending = useSaving(() => notify(ALERTS.ERROR, ALERTS.NOT_ABLE_TO_SEND_OTP));
  const activating = useSaving(() => notify(ALERTS.ERROR, ALERTS.UNABLE_TO_VALIDATE_OTP));
  const mobile_number = patient?.mobileNumber ?? '';

  function verify() {
    if (!isSatisfyingEmailRegex(email)) return notify(ALERTS.WARNING, ALERTS.INVALID_EMAIL);
    void sending.run('ActivateCorporateMembership_verifyEmail', async () => {
      const { success, message } = await sendCode(client, mobile_number, email);
      if (success) {
        // Only a code that was really sent replaces the earlier attempt. If sending fails, the old
        // one can still be settled.
        activation.forget();
        setIsCodeSent(true);
      }
      notify(success ? ALERTS.SUCCESS : ALERTS.WARNING, message);
    });
  }

  function submit() {
    if (!isOtpValid(otp)) return notify(ALERTS.WARNING, ALERTS.INVALID_OTP);
    void activating.run('ActivateCorporateMembership_verifyOtp', async () => {
      const { refusal } = await activation.activate(client, { mobile_number, email, otp });
      // Compared with undefined because a refusal without a message is an empty string, which is
      // falsy but still a refusal.
      if (refusal !== undefined) return notify(ALERTS.WARNING, refusal);
      dispatch(setVerifyCorporateEmailOtpAndSubscribe('true'));
      // Doesn't use `notify`, since OK has to open the package here, not just close the alert.
      showVelAlert({ title: ALERTS.SUCCESS, description: ALERTS.ACTIVATION_MESSAGE, onPressOk: showPackage });
    });
  }

  function showPackage() {
    hideVelAlert();
    // With the stack replaced, going back from the membership page leads to the tabs and not to
    // the used form.
    navigation.reset({ index: 1, routes: [{ name: AppRoutes.TabBar }, { name: AppRoutes.MyMembership }] });
  }

  return {
    email,
    setEmail,
    otp,
    setOtp,
    isCodeSent,
    changeEmail: () => setIsCodeSent(false),
    isBusy: sending.isBusy || activating.isBusy,
    verify,
    submit,
    goBack: () => navigation.goBack(),
  };
}
