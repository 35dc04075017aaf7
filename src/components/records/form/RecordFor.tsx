import { StyleSheet, View } from 'react-native';
import { optionOf } from '@/components/shared/people/menu/model';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { phrDetails } from '@/config/strings/records';
import { capitalizeWords, fullName } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { ownerOf, type Whose } from '../whose';
import { FieldLabel } from './fields/FieldLabel';
import type { Picked } from './saving/filing';

const LABEL = 'Record for';
const FAMILY = { key: 'ALL', value: 'Whole family' };

type RecordForProps = {
  whose: Whose;
  picked: Picked;
  /** The hospital ID of the owner of the record that is edited. */
  ownerUhid?: string | null;
  onPick: (picked: Picked) => void;
};

const nameOf = (patient?: Patient) => capitalizeWords(fullName(patient).toLowerCase());

function captionOf({ whose, picked, ownerUhid }: RecordForProps) {
  const owner = picked ?? whose.family.find(({ uhid }) => uhid && uhid === ownerUhid) ?? 'ALL';
  return owner === 'ALL' ? FAMILY.value : nameOf(owner);
}

/** Whose the record is. The choice is told to the caller and changes nothing else. */
export function RecordFor(props: RecordForProps) {
  const { whose, picked, ownerUhid, onPick } = props;
  const { family, chosen, isAll } = whose;
  const owner = picked && picked !== 'ALL' ? picked : ownerOf(whose, { uhid: ownerUhid });
  if (!isAll || !chosen?.uhid)
    return (
      <>
        <FieldLabel label={LABEL} />
        <View style={styles.row}>
          <Text style={styles.name}>{nameOf(owner) || phrDetails.allProfile}</Text>
        </View>
      </>
    );
  const people = family.filter((one) => one.uhid && !one.isLinked && nameOf(one));
  return (
    <>
      <FieldLabel label={LABEL} />
      <MaterialMenu
        showProfilePic
        menuContainerStyle={{ minWidth: 220 }}
        options={[...(ownerUhid ? [] : [FAMILY]), ...people.map(optionOf)]}
        selectedText={picked === 'ALL' ? FAMILY.key : picked?.id}
        onPress={({ key }) => onPick(people.find(({ id }) => id === key) ?? 'ALL')}
      >
        <View style={styles.row}>
          <Text accessibilityLabel={`${LABEL}, ${captionOf(props)}`} style={styles.name}>
            {captionOf(props)}
          </Text>
          <DropdownGreen size="sm" />
        </View>
      </MaterialMenu>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  name: { ...fonts.IBMPlexSansMedium(16), flex: 1, color: colors.SHERPA_BLUE },
});
