/*
 * Shows the terms, and lets the user go on to the list of bookings only with the box ticked.
 * Pressing the button without a tick shows an error, which ticking the box takes away. With a
 * tick, the agreement is stored and the navigation follows, with the parameters this screen was
 * given. The two flags for the tick and the error live only as long as the screen does.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { InputCheckBox } from '@/components/ui/InputCheckBox';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { vaccineBooking } from '@/config/strings/vaccination';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { Bullet } from '../Bullet';
import type { BookedVaccineParams } from './params';

/**
 * For display only: an address that ends in '/terms?isMobile=true' is shown ending in '/terms'.
 * The link below opens the address as it is configured. Text without that ending stays unchanged.
 */
const plain = (address: string) => address.replace('?isMobile=true', '');

/** What an employee agrees to before the employer's vaccinations are open to them. Asked once. */
export function VaccineTermsAndConditions() {
  const { params } = useRoute<RouteProp<{ Terms: BookedVaccineParams | undefined }>>();
  const navigation = useNavigation<Navigation>();
  const [isAgreed, setAgreed] = useState(false);
  const [isErrorShown, setErrorShown] = useState(false);
  const { VELORA_TERMS_CONDITIONS: terms, VELORA_PRIVACY_POLICY: privacy } = AppConfig.Configuration;

  async function proceed() {
    // Stored first: without it the list of bookings leads straight back to the terms.
    await storage.set(StorageKeys.hasAgreedVaccineTnC, 'yes');
    // The parameters may be undefined, which spreads to nothing. comingFrom stands after them, so
    // it replaces one that was passed in.
    navigation.navigate(AppRoutes.BookedVaccineScreen, {
      ...params,
      comingFrom: AppRoutes.VaccineTermsAndConditions,
    });
  }
  // The button stays active without a tick, so that a press can explain what is lacking. If
  // storing fails, proceed stops before it navigates: the user stays here, the error is logged,
  // and the button can be pressed again.
  const tryToProceed = () => {
    if (!isAgreed) return setErrorShown(true);
    return void proceed().catch((error: unknown) =>
      CommonBugFender('VaccineTermsAndConditions_proceed', error),
    );
  };

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={() => navigation.goBack()}
        title={vaccineBooking.tnc_header_text}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <SectionName leftText={vaccineBooking.tnc_heading} isInside />
        <Text style={styles.text}>{vaccineBooking.tnc_subheading}</Text>
        <View style={styles.card}>
          {vaccineBooking.tnc_content.map((statement) => (
            <Bullet key={statement}>{statement}</Bullet>
          ))}
          <Text style={styles.text}>{`All ${vaccineBooking.tnc_header_text}`}</Text>
          <Text style={styles.text}>{`(${plain(terms)}) and`}</Text>
          <Text style={styles.text}>Privacy policy</Text>
          <Text style={styles.text}>{`(${plain(privacy)})`}</Text>
        </View>
      </ScrollView>
      <View style={[styles.footer, isErrorShown && styles.withError]}>
        <View style={styles.agreement}>
          <InputCheckBox
            checked={isAgreed}
            accessibilityLabel="I agree to the Terms and Conditions of Velorahub"
            onClick={() => {
              // Both lines see isAgreed as it was before the press. The error therefore goes away
              // when the box is being ticked, and removing the tick does not bring it back until
              // the next attempt to proceed.
              setAgreed(!isAgreed);
              if (!isAgreed) setErrorShown(false);
            }}
          />
          <Text style={styles.consent}>
            I agree to the{' '}
            <Text
              role="link"
              onPress={() => navigation.navigate(AppRoutes.CommonWebView, { url: terms, isGoBack: true })}
              style={styles.link}
            >
              Terms and Conditions
            </Text>{' '}
            of Velorahub
          </Text>
        </View>
        <Button title={vaccineBooking.proceed.toUpperCase()} onPress={tryToProceed} />
        {isErrorShown && (
          <Text role="alert" style={styles.error}>
            {vaccineBooking.tnc_error}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * withError comes after footer in the style array and wins where they overlap: the gap shrinks
 * from 10 to 6 and the vertical padding from 16 to 8, while the horizontal padding stays at 16.
 * The minimum height of 130 is set only while the error is shown.
 */
const styles = StyleSheet.create({
  page: { gap: 8, padding: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  card: { ...viewStyles.cardViewStyle, gap: 12, marginTop: 8, padding: 16 },
  footer: { gap: 10, padding: 16, backgroundColor: colors.WHITE },
  withError: { gap: 6, minHeight: 130, paddingVertical: 8 },
  agreement: { flexDirection: 'row', alignItems: 'center' },
  consent: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { textDecorationLine: 'underline' },
  error: { ...fonts.IBMPlexSansMedium(11), lineHeight: 14, color: colors.DEEP_RED },
});
