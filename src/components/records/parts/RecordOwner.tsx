import { StyleSheet } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { useAllCurrentPatients } from '@/providers/patients';

type RecordOwnerProps = {
  /** The hospital ID of the profile to which the record belongs. */
  uhid?: string | null;
};

/** Names the owner of a record at the top of its page; nobody where the record belongs to the whole family. */
export function RecordOwner({ uhid }: RecordOwnerProps) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const owner = uhid ? family.findLast((profile) => profile.uhid === uhid) : undefined;
  return <ForPatient patientIds={[owner?.id]} style={styles.line} />;
}

const styles = StyleSheet.create({ line: { marginHorizontal: 20, marginTop: 16 } });
