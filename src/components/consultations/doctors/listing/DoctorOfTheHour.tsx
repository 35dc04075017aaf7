/*
 * Shows a single doctor in a coloured band by giving the record to a DoctorCard and turning its
 * presses into the same actions that the rows of the list use. ListContent puts it at the top,
 * with or without rows below it.
 */
import { StyleSheet, View } from 'react-native';
import { FamilyDoctorIcon } from '@/components/ui/icons/FamilyDoctorIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { offeredMode, type DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { DoctorCard } from '../card/DoctorCard';
import type { CardInList } from './DoctorRow';

/**
 * This doctor stands apart from the rows and has no rowId, so open gets undefined in its place and
 * consult gets none.
 */
type DoctorOfTheHourProps = CardInList & {
  doctor: DoctorRecord;
  /** The list is empty: not even this doctor is in it. */
  isAlone: boolean;
};

/** A band with the doctor whom the operator recommends. */
export function DoctorOfTheHour({ doctor, isAlone, params, actions, ...applied }: DoctorOfTheHourProps) {
  // The record's own title wins; a missing or empty one gives way to the fixed text.
  const title = doctor.availabilityTitle?.DOCTOR_OF_HOUR || 'Doctor of the Hour!';
  return (
    <View testID="doctorOfTheHour" style={[styles.band, isAlone && styles.alone]}>
      <View style={styles.heading}>
        <FamilyDoctorIcon style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
      </View>
      <DoctorCard
        {...applied}
        rowData={doctor}
        isPlatinumDoctor
        availableModes={offeredMode(doctor)}
        callSaveSearch={params.callSaveSearch}
        onPress={(_, isOnline) => actions.open(doctor, undefined, isOnline)}
        onPressConsultNowOrBookAppointment={(kind) => actions.consult(doctor, kind)}
        onPressRequest={() => actions.request(doctor)}
        onPlanSelected={actions.showPlanAdded}
      />
    </View>
  );
}

/**
 * With no rows below, alone keeps the band at least 340 high.
 */
const styles = StyleSheet.create({
  band: { paddingTop: 12, paddingBottom: 8, backgroundColor: colors.LIGHT_BLUE_TWO },
  alone: { minHeight: 340 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  icon: { width: 28, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
});
