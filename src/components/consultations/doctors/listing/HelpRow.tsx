/*
 * Offers help with a booking through a form, a telephone call, both or neither, as two flags in
 * the app's common data decide. The same data may bring its own number and button title, with
 * configured ones as a fallback. Either way the facts of the listing go along: as attributes for
 * the form, or in an event for the call.
 */
import { useNavigation } from '@react-navigation/native';
import { Linking, StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { OrangeCall } from '@/components/ui/icons/OrangeCall';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { askVelora } from '@/config/strings/consultations';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { aboutListing, postHelpLinePressed, type Facts } from './events';

/** Help with a booking, as far as the operator offers it: a form and a telephone number. */
export function HelpRow({ facts }: { facts: Facts }) {
  const navigation = useNavigation<Navigation>();
  const { displayQuickBookAskVelora, displayAskVeloraNumber, ...help } = useAppCommonData();
  const { Ask_Velora_Number } = useConfiguration();
  // Stands below the hooks, because React needs the same hooks in each render even when the flags
  // change.
  if (!displayQuickBookAskVelora && !displayAskVeloraNumber) return null;

  // The same value is shown, read out and dialled.
  const number = help.askVeloraMobileNumber || Ask_Velora_Number;
  // The event is posted first, so it counts the press even if no call comes about. Where the
  // device cannot open a tel: link, the rejection is swallowed and the user sees nothing.
  function call() {
    postHelpLinePressed(facts);
    void Linking.openURL(`tel:${number}`).catch(() => {});
  }

  return (
    <View style={styles.row}>
      {displayQuickBookAskVelora && (
        <Button
          title={help.quickBookCTA || askVelora.quickBook}
          onPress={() =>
            navigation.navigate(AppRoutes.AskVeloraQuickBook, { ctAttributes: aboutListing(facts) })
          }
          style={styles.quickBook}
        />
      )}
      {displayAskVeloraNumber && (
        <Touchable
          {...generateTestID('button-askVeloraNumber')}
          accessibilityLabel={`Call ${number}`}
          onPress={call}
          style={styles.call}
        >
          <OrangeCall style={styles.icon} />
          <Text style={styles.number}>{number}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The automatic left margin keeps the number at the right end even without the form button, and
 * flexShrink lets a long title give way to it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 16,
    rowGap: 8,
    paddingHorizontal: 20,
    paddingVertical: 8,
    backgroundColor: colors.WHITE,
  },
  quickBook: { flexShrink: 1, width: 'auto', height: 36, paddingHorizontal: 20 },
  call: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  icon: { width: 20, height: 20 },
  number: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
});
