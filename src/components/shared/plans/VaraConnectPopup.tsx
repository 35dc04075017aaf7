/*
 * Shows what will happen during a doctor's call and orders that call once the user proceeds. The
 * state goes from idle to asking while the order is on its way, then to called when it succeeds,
 * and an effect closes the popup shortly after that. A failed order closes the popup at once and
 * puts an alert in its place. The popup never hides itself: it calls onClose, and the caller has
 * to take it off the screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCurrentPatient } from '@/providers/patients';
import { Button } from '@/components/ui/Button';
import { CallConnectIcon } from '@/components/ui/icons/CallConnectIcon';
import { CallRingIcon } from '@/components/ui/icons/CallRingIcon';
import { GroupCallIcon } from '@/components/ui/icons/GroupCallIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { settings } from '@/config/settings';
import { common } from '@/config/strings/common';
import { unsure } from '@/config/strings/lostAnswers';
import { useClient } from '@/graphql/client/context';
import { isUnsure } from '@/helpers/settle';
import { generateTestID } from '@/helpers/testId';
import { orderCall } from './orderCall';

/**
 * In milliseconds: how long the confirmation can be read before the popup closes by itself.
 */
const CLOSES_AFTER = 2000;
/**
 * Used when the order has plainly failed. An error that isUnsure recognises gets other words,
 * because a call might still come.
 */
const NO_CALL = 'We could not connect to the doctor now. Please try later.';

/**
 * The text of a step is also its React key, so no two steps may read the same. The note at the end
 * has no icon, which is why the drawing code checks for one first.
 */
const steps = [
  { Icon: CallConnectIcon, text: `Answer the call from ${settings.phones.callerId}.` },
  { Icon: CallRingIcon, text: 'The same call will connect to the Doctor.' },
  { Icon: GroupCallIcon, text: 'Wait for the Doctor to connect over the call.' },
  { text: '*Note: Your personal phone number will not be shared.' },
];

type VaraConnectPopupProps = {
  onClose: () => void;
  /**
   * Plans may give it as a number or as text; it is turned into a string for the order.
   */
  benefitId: string | number;
  userSubscriptionId: string;
};

/** Has a doctor call the user, as a benefit of a plan. */
export function VaraConnectPopup(props: VaraConnectPopupProps) {
  const { onClose, benefitId, userSubscriptionId } = props;
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  const { height } = useWindowDimensions();
  // Nothing leads back to idle, so another order after a finished or failed one needs a freshly
  // mounted popup.
  const [state, setState] = useState<'idle' | 'asking' | 'called'>('idle');

  // Sends a single order and moves the state along. It deals with its own failures, which is why
  // the button can call it without waiting for the promise.
  async function askForCall() {
    setState('asking');
    // Without a current patient the number goes out as an empty string; the order is sent all the
    // same and its outcome decides what the user sees.
    const order = {
      mobileNumber: patient?.mobileNumber ?? '',
      benefitId: String(benefitId),
      userSubscriptionId,
    };
    try {
      await orderCall(client, order);
    } catch (error) {
      // Closes first, so that the alert does not compete with the popup. The state is left at
      // asking, hence a popup that stayed mounted would keep its buttons disabled.
      onClose();
      showVelAlert({ title: common.uhOh, description: isUnsure(error) ? unsure.doctorCalls : NO_CALL });
      return;
    }
    // Reached only if the order succeeded, since the catch block returns.
    setState('called');
  }

  // Lets the timer call the latest onClose without listing it as a dependency. Otherwise a parent
  // that passes a new function on each render would keep restarting the two seconds.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (state !== 'called') return;
    const timer = setTimeout(() => close(), CLOSES_AFTER);
    // Stops the timer if the popup goes away earlier, so that onClose is not called a second time
    // for a popup already gone.
    return () => clearTimeout(timer);
  }, [state]);

  // Disables both buttons from the first press on: a second press cannot order a second call, and
  // the popup cannot be cancelled by its button while the answer is awaited. Once the state is
  // called, a message replaces the buttons.
  const isBusy = state !== 'idle';
  return (
    <Overlay
      name="Connect to the doctor"
      ignoresTaps
      onClose={onClose}
      darkness={0.31}
      style={[styles.layer, { paddingTop: height * 0.1 }]}
    >
      <View style={styles.card}>
        <Text role="heading" aria-level={1} style={styles.title}>
          Connect to the doctor
        </Text>
        <Text {...generateTestID('connectSteps')} style={styles.text}>
          Please follow the below steps to connect
        </Text>
        <View style={styles.steps}>
          {steps.map(({ Icon, text }) => (
            <View key={text} style={styles.step}>
              {Icon && <Icon resizeMode="contain" style={styles.icon} />}
              <Text style={[styles.text, styles.centred]}>{text}</Text>
            </View>
          ))}
        </View>
        {state === 'called' ? (
          <Text {...generateTestID('callComes')} role="status" style={[styles.title, styles.centred]}>
            You will receive the call shortly.
          </Text>
        ) : (
          <View style={styles.buttons}>
            <Button title="CANCEL" disabled={isBusy} onPress={onClose} style={styles.button} />
            <Button
              title={common.proceedCta}
              disabled={isBusy}
              onPress={() => void askForCall()}
              style={[styles.button, styles.proceed]}
              disabledStyle={styles.waiting}
            />
          </View>
        )}
      </View>
      {state === 'asking' && <Spinner />}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  card: {
    gap: 12,
    marginHorizontal: 20,
    padding: 20,
    borderRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansBold(17), color: colors.LIGHT_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.LIGHT_BLUE },
  centred: { textAlign: 'center' },
  steps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  step: { width: '50%', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 6 },
  icon: { width: 40, height: 40 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: 'auto' },
  proceed: { flex: 2, backgroundColor: colors.BUTTON_ORANGE_NEW },
  waiting: { backgroundColor: colors.BUTTON_ORANGE_DISABLE_NEW },
});
