/*
 * Shows a band with the helpline text and number, and on a tap records the call and opens the
 * dialler. The number comes from the shared app data and is brought to a plain string once. That
 * one string then decides what is shown, whether a tap does anything, what is reported and what is
 * dialled.
 */
import { Linking, StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackageList as texts } from '@/config/strings/consultPackages';
import { useConfiguration } from '@/config/useConfiguration';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUserType } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';

/** The least number of digits that can be called. */
const SHORTEST = 8;

/** Says whom to call with questions about a package, and calls there. */
export function CustomerSupportDialer() {
  const { oneTapExotelCustomerSupport: support } = useAppCommonData();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const { iOS_Version, Android_Version } = useConfiguration();
  // Anything but a string becomes an empty string, so the length check and the display need no
  // further test for a missing contact.
  const number = typeof support?.contact === 'string' ? support.contact : '';
  const isIos = osName === 'ios';

  function call() {
    // This check comes before the event, so a tap that cannot lead to a call is not reported.
    // Seven characters stop here, eight go on.
    if (number.length < SHORTEST) return;
    postCleverTapEvent(CleverTapEventName.CONSULT_PACKAGE_HELPLINE, {
      'CT Version': isIos ? iOS_Version : Android_Version,
      Nav_source: 'Package Details',
      CT_source: 'Mobile',
      User_Type: getUserType(family),
      'Helpline number used': number,
    });
    // On iOS the telprompt scheme asks the user before it calls. A rejected attempt to open the
    // dialler is swallowed, so the tap then has no visible effect, though the event has already
    // been posted.
    void Linking.openURL(`${isIos ? 'telprompt' : 'tel'}:${number}`).catch(() => {});
  }

  // The band stays visible without a number: the text stands alone and a tap ends at the length
  // check.
  return (
    <Touchable
      {...generateTestID('button-packageHelpline')}
      accessibilityLabel={undefined}
      onPress={call}
      style={styles.band}
    >
      <Text style={styles.text}>
        {texts.packageHelpline}
        {!!number && <Text style={styles.number}>{number}</Text>}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {
    justifyContent: 'center',
    minHeight: 44,
    marginVertical: 16,
    paddingHorizontal: 20,
    paddingVertical: 8,
    backgroundColor: 'rgba(0, 179, 142, 0.3)',
  },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, textAlign: 'center', color: colors.SHERPA_BLUE },
  number: { ...fonts.IBMPlexSansSemiBold(13), color: colors.TEXT_LIGHT_BLUE },
});
