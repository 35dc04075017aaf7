/*
 * Shows a single vaccination that the caller hands over in the route params; nothing is fetched
 * here, so the page is as current as the entry it was given. With a record, Details turns its
 * fields into text and puts a placeholder where one is missing, and without a record the no-data
 * component takes its place. The header arrow and the back press go through the same `goBack`. The
 * certificate button below works in either case, as it passes nothing on from the record.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { RoundGreenTickIcon } from '@/components/ui/icons/RoundGreenTickIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { storedDayRead } from '@/helpers/days';
import { PhrNoDataComponent } from '../parts/PhrNoDataComponent';
import { doseOf, isOwn, NOTHING, type VaccinationEntry, type VaccinationRecord } from './vaccinations';

/**
 * Both fields are optional: the page may be opened without an entry, and a caller passes
 * `onPressBack` only if it has something to do on return.
 */
export type VaccinationDoseParams = { data?: VaccinationEntry; onPressBack?: () => void };

/** One vaccination, from which the government's certificate can be had. */
export function VaccinationDoseScreen() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ Dose: VaccinationDoseParams | undefined }>>();
  const { bottom } = useSafeAreaInsets();
  // The list's entry wraps the record in its own `data`. If the params or the entry are absent,
  // this is undefined and the page shows that there is no data.
  const record = params?.data?.data;

  // The caller's function runs first, while this page is still on the stack, and the page is left
  // afterwards.
  function goBack() {
    params?.onPressBack?.();
    navigation.goBack();
  }
  // The stack keeps this page mounted beneath the certificate page, so focus is passed along to
  // tell whether this page is the one in front.
  useBackPress(useIsFocused(), goBack);

  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={goBack} title="VACCINATION DETAILS" />
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.content}>
        {record ? <Details record={record} /> : <PhrNoDataComponent />}
      </ScrollView>
      <StickyBottomComponent defaultBG position={false} style={{ marginBottom: bottom }}>
        <Button
          title="DOWNLOAD COWIN CERTIFICATE"
          onPress={() => navigation.navigate(AppRoutes.CowinCertificateOTPScreen)}
        />
      </StickyBottomComponent>
    </View>
  );
}

function Details({ record }: { record: VaccinationRecord }) {
  // May be missing, so it is tested before it is formatted: 2024-02-29 reads "On Feb 29, 2024",
  // and no date gives the placeholder.
  const { dateOfImmunization: date } = record;
  const dose = doseOf(record.batchno).value;
  // `||` and not `??`, so that an empty name is replaced as well as a null one.
  const vaccine = record.vaccineName || NOTHING;
  // The fallback applies to the joined text, not to the place alone. "Lotus Clinic" on an own
  // record gives "Lotus Clinic ● Self upload"; no place on a record that is not own gives an empty
  // text and so the placeholder. The inner `??` keeps the word "null" out of the text.
  const place = `${record.vaccine_location ?? ''}${isOwn(record) ? ' ● Self upload' : ''}` || NOTHING;
  return (
    <View style={styles.card}>
      <View style={styles.dose}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {dose}
        </Text>
        <RoundGreenTickIcon style={styles.tick} />
      </View>
      <Text style={styles.vaccine}>{vaccine}</Text>
      <Text style={styles.place}>{place}</Text>
      <Fact
        label="Vaccination Date"
        text={date ? `On ${storedDayRead(date).format('MMM D, YYYY')}` : NOTHING}
      />
      <Fact label="Registration ID" text={record.registrationId || NOTHING} />
    </View>
  );
}

/**
 * Expects finished text, so callers put in the placeholder themselves.
 */
const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 20 },
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  dose: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  tick: { width: 20, height: 20 },
  vaccine: { ...fonts.IBMPlexSansMedium(16), marginTop: 8, color: colors.SHERPA_BLUE },
  place: { ...fonts.IBMPlexSansRegular(14), marginTop: 4, color: colors.SHERPA_BLUE },
  fact: {
    marginTop: 16,
    paddingTop: 12,
    gap: 4,
    borderTopWidth: 0.5,
    borderTopColor: 'rgba(2, 71, 91, 0.3)',
  },
  label: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), color: colors.SHERPA_BLUE },
});
