/*
 * Draws the form for a card that is not saved. Values, limits and the decision whether payment is
 * possible come from useNewCard, while this component adds the layout and moves the focus from
 * number to name, expiry and CVV. The fields for card data sit together in one view that is handed
 * to hideSectionForUxCam; the checkbox and the button stay outside it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Check } from '@/components/ui/icons/Check';
import { CvvIcon } from '@/components/ui/icons/CvvIcon';
import { UnCheck } from '@/components/ui/icons/UnCheck';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { hideSectionForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import type { NewCardProps } from '../../sections';
import { BrandLogo } from './BrandLogo';
import { CardField, type FieldRef } from './CardField';
import { isPast } from './expiry';
import { payTitle } from './newCard';
import { NumberStatus } from './NumberStatus';
import { useHeldCursor } from './useHeldCursor';
import { useNewCard } from './useNewCard';

/** Pays with a card that is not saved. */
export function NewCard(props: NewCardProps) {
  // isCardValid comes from the parent, while isSupported comes from the form. The number field
  // turns red when either is false, and NumberStatus below it says which.
  const { cardTypes, isCardValid, amount } = props;
  const form = useNewCard(props);
  // Targets for moving the focus onwards. The number field needs none, as it takes the focus
  // itself when the form opens.
  const nameField = useRef<FieldRef>(null);
  const expiryField = useRef<FieldRef>(null);
  const cvvField = useRef<FieldRef>(null);
  // Is given the current number and returns the onChange handler of that field, so it works beside
  // onChangeText, which does the actual update.
  const holdCursor = useHeldCursor(form.number);
  // Worked out anew on each render from the typed text. It reddens the expiry field and shows the
  // message; whether the button works is decided separately by form.canPay.
  const hasExpired = isPast(form.expiry);

  // typeNumber and typeExpiry both store the text and return whether to go on: a truthy result
  // moves the focus to the next field, a falsy one leaves it. The name has no such end, so there
  // the keyboard's submit key moves on, and submitBehavior "submit" keeps the field from losing
  // focus by itself first. The expiry takes 5 characters, enough for "12/30" with its slash.
  return (
    <View style={styles.form}>
      <View ref={hideSectionForUxCam} style={styles.fields}>
        <CardField
          testID="textInput-Card Number"
          placeholder="Card Number"
          value={form.number}
          onChange={holdCursor}
          onChangeText={(text) => form.typeNumber(text) && nameField.current?.focus()}
          maxLength={form.longestNumber}
          keyboardType="numeric"
          autoComplete="cc-number"
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the form is opened to be filled in
          autoFocus
          isWrong={!isCardValid || !form.isSupported}
          icon={<BrandLogo cardTypes={cardTypes} brand={form.brand} />}
        />
        <NumberStatus form={form} isCardValid={isCardValid} />
        <CardField
          ref={nameField}
          testID="textInput-username"
          placeholder="Name on Card"
          value={form.name}
          onChangeText={form.typeName}
          maxLength={50}
          autoComplete="cc-name"
          submitBehavior="submit"
          onSubmitEditing={() => expiryField.current?.focus()}
        />
        <View style={styles.row}>
          <View style={styles.expiry}>
            <CardField
              ref={expiryField}
              testID="textInput-validity"
              placeholder="Exp Date (MM/YY)"
              value={form.expiry}
              onChangeText={(text) => form.typeExpiry(text) && cvvField.current?.focus()}
              maxLength={5}
              keyboardType="numeric"
              autoComplete="cc-exp"
              isWrong={hasExpired}
            />
            {hasExpired && (
              <Text {...generateTestID('CardExpired')} role="alert" style={styles.problem}>
                Card Expired
              </Text>
            )}
          </View>
          <CardField
            ref={cvvField}
            testID="textInput-CVV"
            placeholder="CVV"
            value={form.cvv}
            onChangeText={form.typeCvv}
            maxLength={form.longestCvv}
            keyboardType="numeric"
            autoComplete="cc-csc"
            secureTextEntry
            icon={<CvvIcon resizeMode="contain" />}
            style={styles.cvv}
          />
        </View>
      </View>
      <Touchable
        {...generateTestID('button-saveCard')}
        role="checkbox"
        aria-checked={form.isSaved}
        opacity={0.5}
        onPress={form.toggleSaved}
        style={styles.save}
      >
        {form.isSaved ? <Check /> : <UnCheck />}
        <Text {...generateTestID('saveCardInfo')} style={styles.text}>
          Save this card for faster checkout
        </Text>
      </Touchable>
      <Button title={payTitle(amount, form.bestOffer)} disabled={!form.canPay} onPress={form.pay} />
    </View>
  );
}

/**
 * Expiry and CVV share their row 3 to 2 after the gap: of a row 332 wide, 320 remain, giving 192
 * and 128. Aligning the row to its start keeps the CVV field at the top when the message about
 * expiry makes the left column taller.
 */
const styles = StyleSheet.create({
  form: { gap: 8, paddingHorizontal: 16 },
  fields: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  expiry: { flex: 3 },
  cvv: { flex: 2 },
  problem: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.FAILURE_STATUS_TEXT },
  save: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
