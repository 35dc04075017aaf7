/*
 * Draws a button that dials the booking desk and, below it, a form with name, email and mobile
 * number that asks for a call back. The state lives in useQuickBook: each field shows its value
 * from lead and hands only its own part to change, and the next render gets new faults and a new
 * isReady from the result. Submit hands over to submit, and the spinner shows for as long as
 * isBusy holds.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { CallIconWhite } from '@/components/ui/icons/CallIconWhite';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { askVelora } from '@/config/strings/consultations';
import { LeadField } from './LeadField';
import { useQuickBook } from './useQuickBook';

/** Lets the booking desk book a consultation: the user calls it, or asks to be called. */
export function AskVeloraQuickBook() {
  // The faults are booleans, so an expression such as faults.email && common.emailError gives
  // either the text or false, and LeadField draws no error line for false. With '981234567' as the
  // number, faults.mobileNumber is true, its message shows and isReady keeps Submit disabled.
  const { lead, faults, change, isReady, isBusy, submit, call, leave } = useQuickBook();
  // The +91 is only drawn in front of the number. The value in lead stays without it, which is
  // also how it is validated and sent.
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title={askVelora.quickBook} onPressLeftIcon={leave} />
      <FormScrollView contentContainerStyle={styles.page}>
        <Button
          title={askVelora.callToBook}
          leftIcon={<CallIconWhite style={styles.phone} />}
          onPress={call}
          style={styles.call}
        />
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text style={styles.or}>or</Text>
          <View style={styles.line} />
        </View>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {askVelora.reqCallBack}
        </Text>
        <LeadField
          label={askVelora.patientName}
          value={lead.patientName}
          onChangeText={(patientName) => change({ patientName })}
          error={faults.patientName && common.nameError}
          textInputprops={{ autoComplete: 'name' }}
        />
        <LeadField
          label={askVelora.emailId}
          value={lead.email}
          onChangeText={(email) => change({ email })}
          keyboardType="email-address"
          autoCapitalize="none"
          error={faults.email && common.emailError}
          textInputprops={{ autoComplete: 'email' }}
        />
        <LeadField
          label={askVelora.mobileNumber}
          value={lead.mobileNumber}
          onChangeText={(mobileNumber) => change({ mobileNumber })}
          keyboardType="number-pad"
          prefix="+91"
          error={faults.mobileNumber && common.numberError}
        />
        <Button title="Submit" disabled={!isReady} onPress={submit} style={styles.submit} />
      </FormScrollView>
      <Spinner visible={isBusy} />
    </View>
  );
}

/**
 * Both lines of the divider have flex 1, so they share equally the width that the word between
 * them leaves.
 */
const styles = StyleSheet.create({
  page: { padding: 20 },
  call: { gap: 10 },
  phone: { width: 18, height: 18 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 20 },
  line: { ...viewStyles.separator, flex: 1 },
  or: { ...fonts.IBMPlexSansMedium(14), color: colors.TEXT_LIGHT_BLUE },
  heading: { ...fonts.IBMPlexSansSemiBold(15), marginBottom: 8, color: colors.SHERPA_BLUE },
  submit: { marginTop: 20 },
});
