/*
 * Shows whose record is being made or changed and, where whose.canPick allows it, lets the user
 * choose another profile from a menu. The choice itself belongs to the caller: picked comes in,
 * onPick reports a profile or 'ALL', and the caption is worked out from these and the params. The
 * one state kept here is the last person picked, which steers the order and content of the menu.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAddEntry, optionOf, profilesToPick } from '@/components/shared/people/menu/model';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { LinkedUhidIcon } from '@/components/ui/icons/LinkedUhidIcon';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { phrDetails } from '@/config/strings/records';
import type { Whose } from '../whose';
import { FieldLabel, pencil } from './fields/FieldLabel';
import type { AddRecordParams } from './params';
import type { Picked } from './saving/filing';

/** The entry for all profiles, which also stands for nobody until the user has chosen. */
const ALL = { key: 'ALL', value: 'Select  UHID' };

type RecordForProps = {
  label?: string;
  whose: Whose;
  picked: Picked;
  /** What the form was opened with. */
  params: Pick<AddRecordParams, 'editRecord' | 'documentID'>;
  /** Draws the choice as a field to fill. */
  isField?: boolean;
  onPick: (picked: Picked) => void;
};

/**
 * A picked person wins. Otherwise, without a documentID the caption is 'Select  UHID'; with a
 * documentID and no editRecord it is 'ALL'; with both it is the first name of the family member
 * whose uhid equals editRecord. If no member has that uhid the result is undefined, and the
 * component falls back to ALL.value.
 */
function captionOf({ whose, picked, params: { editRecord, documentID } }: RecordForProps) {
  if (picked && picked !== 'ALL') return picked.firstName;
  if (!documentID) return ALL.value;
  return editRecord ? whose.family.find(({ uhid }) => uhid === editRecord)?.firstName : ALL.key;
}

/** Whose the record is. */
export function RecordFor(props: RecordForProps) {
  const { label = 'Record for', whose, params, isField, onPick } = props;
  const { family, profile, chosen, isAll, canPick } = whose;
  // Stands first in the menu, also once the entry for all has been picked.
  const [lastPicked, setLastPicked] = useState(profile);
  // useState takes profile on the first render alone, so this fallback lets a profile that arrives
  // later still count as selected.
  const selected = lastPicked ?? profile;
  // Without a choice the name is plain text. An empty or missing first name gives way to the
  // caption for all profiles.
  if (!canPick) {
    const name = (isAll ? profile : chosen)?.firstName || phrDetails.allProfile;
    return (
      <>
        <FieldLabel label={label} right={isAll && !isField && pencil} />
        <View style={styles.row}>
          <Text style={styles.name}>{name}</Text>
        </View>
      </>
    );
  }
  // A profile that was linked to another one may still be the chosen one.
  const offered = family.filter(({ id, isLinked }) => !isLinked || id === selected?.id);
  // Entries for adding a profile are dropped, since an option here has to stand for a person the
  // record can belong to.
  const people = profilesToPick(offered, selected).filter((one) => !isAddEntry(one));
  const caption = captionOf(props) || ALL.value;
  return (
    <>
      <FieldLabel label={label} right={!isField && pencil} />
      <MaterialMenu
        showProfilePic
        menuContainerStyle={{ minWidth: 220 }}
        options={[...(params.editRecord ? [] : [ALL]), ...people.map(optionOf)]}
        onPress={({ key }) => {
          // The key 'ALL' finds no person, so lastPicked stays as it was and 'ALL' is reported.
          const person = people.find(({ id }) => id === key);
          if (person) setLastPicked(person);
          onPick(person ?? 'ALL');
        }}
      >
        <View style={[styles.row, isField && styles.field]}>
          <Text accessibilityLabel={`${label}, ${caption}`} style={styles.name}>
            {caption}
          </Text>
          {profile?.isUhidPrimary && <LinkedUhidIcon size="sm" />}
          {isField && <DropdownGreen size="sm" />}
        </View>
      </MaterialMenu>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  field: { paddingHorizontal: 12, borderRadius: 5, backgroundColor: colors.WHITE_GREY },
  name: { ...fonts.IBMPlexSansMedium(16), flexShrink: 1, color: colors.SHERPA_BLUE },
});
