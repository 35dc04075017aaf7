/*
 * Shows an optional field for a referral code and keeps what is typed in the shared store rather
 * than in local state. Field is a component of its own because useSelector and useDispatch need a
 * Provider above them, which ReferralCode supplies.
 */
import { Provider, useDispatch, useSelector } from 'react-redux';
import { FloatingLabelInputComponent } from '@/components/ui/FloatingLabelInputComponent';
import { useConfiguration } from '@/config/useConfiguration';
import { referralProgramSelector, setAgentReferralCode } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { centred } from './centredField';
import { loginTexts } from './texts';

/** Shows when the operator asks for codes, or when a link brought one. */
export default function ReferralCode() {
  return (
    <Provider store={store}>
      <Field />
    </Provider>
  );
}

function Field() {
  const { agentReferralCode } = useSelector(referralProgramSelector);
  const dispatch = useDispatch();
  const { LOGIN_REFERRAL_SECTION_VISIBLE, LOGIN_REFERRAL_SECTION_EDITABLE } = useConfiguration();

  // A stored code is enough to show the field even when the configuration hides the section.
  // Whether it can be edited is a separate setting, so a code may be shown that the user cannot
  // change.
  if (!LOGIN_REFERRAL_SECTION_VISIBLE && !agentReferralCode) return null;
  return (
    <FloatingLabelInputComponent
      label={loginTexts.referralLabel}
      value={agentReferralCode}
      maxLength={25}
      editable={Boolean(LOGIN_REFERRAL_SECTION_EDITABLE)}
      onChangeText={(code) => dispatch(setAgentReferralCode(code))}
      conatinerstyles={{ marginTop: 16 }}
      labelStyle={centred.label}
      inputStyle={centred.text}
    />
  );
}
