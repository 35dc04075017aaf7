/*
 * Shows the current patient's name with a drop-down icon as the trigger of ProfileList, which is
 * asked to save the change of user.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownProfile } from '@/components/ui/icons/DropDownProfile';
import { useCurrentPatient } from '@/providers/patients';
import { ProfileList } from '../menu/ProfileList';
import { ForPatient } from './ForPatient';

/** Names the patient of the whole application, and lets the user go on as another. */
export function PatientSwitch() {
  const patient = useCurrentPatient();
  // Without a current patient there is nobody to name, so no switch is offered.
  if (!patient) return null;
  return (
    <View style={styles.bar}>
      <ProfileList
        saveUserChange
        childView={
          <View style={styles.row}>
            <ForPatient patientIds={[patient.id]} style={styles.name} />
            <DropDownProfile />
          </View>
        }
      />
    </View>
  );
}

/**
 * A long name shrinks to leave room for the icon.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'flex-start', paddingHorizontal: 20, paddingTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  name: { flexShrink: 1 },
});
