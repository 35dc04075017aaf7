/*
 * Lets the user type a pincode and hands it to the caller. The text lives here until it is
 * applied, by the button or by the keyboard's submit key; going back hands over nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PincodeInputProps = { onPressApply: (text: string) => void; onPressBack: () => void };

export function PincodeInput({ onPressApply, onPressBack }: PincodeInputProps) {
  // Holds digits only, at most six: whatever else is typed or pasted is dropped before it is
  // stored, so "56-00" becomes "5600".
  const [text, setText] = useState('');
  // Hands over the text as it stands, which may be empty or shorter than six digits.
  // `onPressApply` therefore has to check the length itself.
  const apply = () => onPressApply(text);
  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Touchable {...generateTestID('button-back')} accessibilityLabel="Back" onPress={onPressBack}>
          <BackArrow />
        </Touchable>
        <Text style={styles.title}>Enter a pincode</Text>
      </View>
      <TextInputComponent
        value={text}
        onChangeText={(typed) => setText(typed.replace(/\D/g, ''))}
        maxLength={6}
        keyboardType="numeric"
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- it is opened to type the pin code
        autoFocus
        textInputprops={{ accessibilityLabel: 'Pincode', onSubmitEditing: apply }}
      />
      <Button title="APPLY" onPress={apply} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(17), color: colors.SHERPA_BLUE },
  button: { marginTop: 20 },
});
