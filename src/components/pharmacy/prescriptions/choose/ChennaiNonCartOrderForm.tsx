/*
 * Asks for an e-mail address and for consent, then hands both to a callback that the previous
 * screen passed in the route params. The address and the consent live in local state, and the
 * consent alone decides whether the submit button can be pressed. On submit a filled address is
 * checked first; a bad one raises an alert and ends the attempt, while a good or empty one is
 * logged and passed on. Both checkbox rows are drawn by one small component, which is read-only
 * when it gets no press handler.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { isSatisfyingEmailRegex } from '@/helpers/validation';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

/**
 * The literal type `true` says that the callback is reached with consent given; there is no call
 * for a refusal.
 */
export type ChennaiNonCartOrderFormParams = { onSubmitOrder?: (isAgreed: true, email: string) => void };

/**
 * Serves both as the title of the button and as the name in the log, so a new wording changes the
 * logged event too.
 */
const SUBMIT = 'SUBMIT TO CONFIRM ORDER';

/** The last step of an order without a cart, in a region that asks for an e-mail address. */
export function ChennaiNonCartOrderForm() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Form: ChennaiNonCartOrderFormParams | undefined }>>();
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  // The patient's address is read on the first render alone, so a later change of patient does not
  // overwrite what was typed.
  const [email, setEmail] = useState(patient?.emailAddress ?? '');
  // Starts unticked on each visit, which keeps the submit button disabled until the user agrees.
  const [isAgreed, setIsAgreed] = useState(false);

  // Relies on the disabled button for the consent and does not check `isAgreed` again, so another
  // caller would have to check it first.
  function submit() {
    // An empty address skips the check, as it stands for sending the details over SMS. Spaces
    // around an address do not make it invalid.
    if (email && !isSatisfyingEmailRegex(email.trim()))
      return showVelAlert({ title: common.uhOh, description: 'Enter valid email' });
    // Logged after the check, so a rejected address leaves no event; `void` marks that the order
    // does not wait for the log.
    void CommonLogEvent(AppRoutes.ChennaiNonCartOrderForm, SUBMIT);
    // Without params or callback this does nothing. Leaving the screen is up to the callback, as
    // nothing here navigates after a submit.
    return params?.onSubmitOrder?.(true, email);
  }

  return (
    <View style={viewStyles.container}>
      <Header title="CHECKOUT" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <FormScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          {/* In one text: browsers drop a line break at the end of one. */}
          <Text style={styles.text}>
            {`Dear ${patient?.firstName ?? ''},\n\nSUPERB!\n\nYour order request is in process\n\n`}
            {'Just one more step. New Regulation in your region requires your email id.\n\n'}
            Your email id please
          </Text>
          <TextInputComponent
            value={email}
            onChangeText={setEmail}
            placeholder="name@example.com"
            keyboardType="email-address"
            autoCapitalize="none"
          />
          {/* It only tells what an empty field means. */}
          <Tick
            text="Check this box if you don’t have an Email Id & want us to share your order details over SMS."
            isTicked={!email}
          />
          <View style={styles.divider} />
          <Tick
            text="I agree to share my medicine requirements with Velora Pharmacy for home delivery."
            isTicked={isAgreed}
            onPress={() => setIsAgreed(!isAgreed)}
          />
          <View style={styles.divider} />
          <Text style={styles.text}>Payment Mode: Cash on Delivery</Text>
        </View>
      </FormScrollView>
      <StickyBottomComponent position={false}>
        <Button title={SUBMIT} disabled={!isAgreed} onPress={submit} style={styles.button} />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * Leaving out `onPress` makes the row a mere display of `isTicked`.
 */
type TickProps = { text: string; isTicked: boolean; onPress?: () => void };

/**
 * Holds no state: a press reports to the parent, and the tick changes when the parent passes a new
 * `isTicked`. The text is also the accessibility label and part of the test id, so rewording it
 * changes all three.
 */
function Tick({ text, isTicked, onPress }: TickProps) {
  const Box = isTicked ? CheckBoxFilled : CheckBox;
  return (
    <Touchable
      {...generateTestID(`button-${text}`)}
      role="checkbox"
      aria-checked={isTicked}
      accessibilityLabel={text}
      aria-disabled={!onPress}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Box style={styles.tick} />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', gap: 10 },
  tick: { width: 24, height: 24 },
  divider: { height: 1, marginVertical: 8, backgroundColor: 'rgba(2, 71, 91, 0.2)' },
  button: { flex: 1 },
});
