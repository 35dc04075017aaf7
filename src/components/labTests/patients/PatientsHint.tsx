/*
 * Tells the user two limits of the order: how many patients it may have, and the one gender its
 * tests are for, if there is one. Both sentences are templates from the string tables, filled in
 * at each render from the props.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { onlyGenderOf } from '@/helpers/labTests/itemRules';

type PatientsHintProps = {
  /** How many patients an order may have; 0 says nothing of it. */
  most: number;
  cartItems: readonly DiagnosticsCartItem[];
};

/** For how many and for whom the tests may be. */
export function PatientsHint({ most, cartItems }: PatientsHintProps) {
  // Built even when most is 0, but drawn only above 0. The comparison matters: "most &&" would
  // yield the number 0 itself, which React Native cannot draw outside a Text.
  const text = diagnosticsCartPage.subHeadingMultipleUHID.replace('{{patientCount}}', String(most));
  // Undefined when there is no single gender, and then the notice gets no content.
  const gender = onlyGenderOf(cartItems)?.toLowerCase();
  return (
    <View style={styles.texts}>
      {most > 0 && <Text style={styles.text}>{text}</Text>}
      <InfoMessage
        isCard={false}
        content={gender && diagnostics.skuGenderGeneralMsg.replace('{{gender}}', gender)}
        containerStyle={styles.notice}
        textStyle={styles.noticeText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 10 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  notice: { borderRadius: 6 },
  noticeText: { fontSize: 12, opacity: 1 },
});
