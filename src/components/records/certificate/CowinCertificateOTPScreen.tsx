/*
 * Takes a phone number, asks the registry to send a code to it and moves on to the page where the
 * code is entered. The typed number lives in local state; useRegistry runs the request and
 * provides the busy flag. The id that comes back travels with the number as route parameters,
 * because the next page needs both to go on.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useRegistry } from '@/components/shared/registry/useRegistry';
import { GrayEditIcon } from '@/components/ui/icons/GrayEditIcon';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { isValidText } from '@/helpers/validation';
import { showAlert } from '@/platform/alerts';
import { publish } from '@/platform/bus';
import { requestCode, type CodeParams } from './registry';
import { RegistryPage } from './RegistryPage';

/**
 * Counts the digits without the country prefix. The field's limit, the button and the check in
 * submit all use it, so they stay in step.
 */
const LENGTH = 10;
const LABEL = 'Enter Phone Number';

/** Asks for the number that the government's registry knows. */
export function CowinCertificateOTPScreen() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ Number: Pick<CodeParams, 'onPressBack'> | undefined }>>();
  const { isBusy, ask } = useRegistry();
  const [number, setNumber] = useState('');

  // Calls the opener's callback and then publishes a Back message on the bus; it does not touch
  // the navigation object itself.
  function goBack() {
    params?.onPressBack?.();
    publish(PubSubTypes.Back);
  }
  // Active only while this page is in front, so a back press on the code page above it is not
  // handled here as well.
  useBackPress(useIsFocused(), goBack);

  // Also runs from the keyboard's submit key, which the disabled button does not hold back, so the
  // number is checked again. An empty field gets the first alert, 9 digits get the second, and 10
  // digits go through.
  function submit() {
    if (!number) return showAlert('OOPS!', 'Please provide your number');
    if (number.length !== LENGTH) return showAlert('Warning!!', 'Phone number must contain 10 numbers');
    // The prefix makes 13 characters of the 10 digits. The code page receives this full form and
    // masks its first 8 characters.
    const phoneNo = `+91${number}`;
    // The last function runs with the id that the request yields, so the code page opens only
    // after a code was requested. The opener's callback is not passed along: going back from the
    // code page simply returns here.
    return ask(
      'CowinCertificateOTPScreen_GET_OTP_COWIN_PHR',
      (client) => requestCode(client, phoneNo),
      (taxationID) =>
        navigation.navigate(AppRoutes.CowinCertificateGetOTP, { phoneNo, taxationID } satisfies CodeParams),
    );
  }

  // The button opens at 10 digits, and since the field takes no more than that, reaching the limit
  // means the number is complete. Rejected text leaves the number as it was.
  return (
    <RegistryPage
      title="Download CoWin Certificate"
      lead="An OTP will be sent to this number"
      canSubmit={number.length >= LENGTH}
      isBusy={isBusy}
      onSubmit={submit}
      onBack={goBack}
    >
      <TextInputComponent
        label={LABEL}
        placeholder={LABEL}
        keyboardType="numeric"
        maxLength={LENGTH}
        value={number}
        onChangeText={(text) => isValidText(text) && setNumber(text)}
        onSubmitEditing={submit}
        icon={
          <View style={styles.icon}>
            <GrayEditIcon />
          </View>
        }
      />
      <Text style={styles.note}>{common.cowinPhoneAlertMessage}</Text>
    </RegistryPage>
  );
}

const styles = StyleSheet.create({
  // A tap on the pencil falls through to the field below it.
  icon: { pointerEvents: 'none' },
  note: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
});
