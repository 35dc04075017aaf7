/*
 * Offers a free call by a doctor and, once that option is chosen, lets the user pick the family
 * member it is for. The wording comes from the app configuration, the family from the patients
 * provider and the name in the closing warning from the cart in the store. Choosing a patient is
 * reported to the parent, which passes the chosen id back; nothing is stored here. Adding a member
 * leaves for the profile screen instead.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { DoctorConsultIcon } from '@/components/ui/icons/DoctorConsultIcon';
import { FreeShippingIcon } from '@/components/ui/icons/FreeShippingIcon';
import { OldPrice } from '@/components/ui/OldPrice';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { optionStyles } from './optionStyles';
import { PatientChip } from './PatientChip';
import { PrescriptionOption } from './PrescriptionOption';

/**
 * `patientId` and `onSelectPatient` are collected as `choice` and passed untouched to the list of
 * patients.
 */
type ConsultOptionProps = {
  title: string;
  checked: boolean;
  patientId?: string;
  onPress: () => void;
  onSelectPatient: (patient: Patient) => void;
};

/** The option that a doctor calls and prescribes, with the choice for whom of the family. */
export function ConsultOption({ title, checked, onPress, ...choice }: ConsultOptionProps) {
  // Read on each render rather than once at load, so a configuration that changes in the meantime
  // shows at the next render. An empty header falls back to the title from the parent.
  const { prescriptionOptionHeader, prescriptionMessage } = AppConfig.Configuration.FREE_CONSULT_MESSAGE;
  return (
    <PrescriptionOption
      title={prescriptionOptionHeader || title}
      checked={checked}
      onPress={onPress}
      leftIcon={<DoctorConsultIcon />}
      subtitle={
        <>
          <View style={styles.message}>
            <Text style={[optionStyles.text, styles.fill]}>{prescriptionMessage}</Text>
            <Text style={optionStyles.text}>
              <OldPrice>{pharmacyStrings.freeAmount}</OldPrice>
              <Text style={styles.free}> FREE </Text>
            </Text>
          </View>
          {checked && <Patients {...choice} />}
        </>
      }
    />
  );
}

/**
 * The family list can hold an entry that is no person but stands for adding one. It is known by
 * its name in any letter case, so "+ADD MEMBER" and "+Add Member" both match; an entry without a
 * first name does not.
 */
const isPlaceholder = ({ firstName }: Patient) => firstName?.toLowerCase() === '+add member';

/**
 * Mounted only while the option is checked, so the store and the family are not read for an option
 * that is not chosen.
 */
function Patients({ patientId, onSelectPatient }: Pick<ConsultOptionProps, 'patientId' | 'onSelectPatient'>) {
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { consultProfile } = useSelector(pharmacyCartSelector);
  // Opens the profile form for a new person, with the mobile number of the current patient handed
  // over.
  const addMember = () =>
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      mobileNumber: currentPatient?.mobileNumber,
    });

  // The list ends up with one way to add a member in either case. A family of a patient and the
  // placeholder shows the placeholder as a button; a family of one patient without it gets an
  // extra button at the end; an empty family gets none. The name in the warning follows the
  // profile in the cart, not `patientId`, and falls back to the current patient.
  return (
    <>
      <Text style={optionStyles.text}>You are buying medicines for:</Text>
      <View style={optionStyles.divider} />
      <View role="radiogroup" accessibilityLabel="You are buying medicines for" style={styles.patients}>
        {family.map((patient) =>
          isPlaceholder(patient) ? (
            <PatientChip
              key={patient.id}
              name={pharmacyStrings.addPatient}
              testID="button-+Add Patient Name"
              onPress={addMember}
            />
          ) : (
            <PatientChip
              key={patient.id}
              name={patient.firstName ?? ''}
              testID={`button-${patient.firstName}`}
              isChosen={patient.id === patientId}
              onPress={() => onSelectPatient(patient)}
            />
          ),
        )}
        {family.length > 0 && !family.some(isPlaceholder) && (
          <PatientChip name="+Add Member" testID="button-+Add Member" onPress={addMember} />
        )}
      </View>
      <View style={styles.message}>
        <FreeShippingIcon style={styles.icon} />
        <Text style={optionStyles.text}>
          Please make sure the medicine ordered is for{' '}
          <Text style={optionStyles.bold}>{consultProfile?.firstName ?? currentPatient?.firstName}</Text>{' '}
          only, else order will not be delivered.
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  message: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  free: { ...fonts.IBMPlexSansBold(13), color: colors.APP_GREEN },
  patients: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
});
