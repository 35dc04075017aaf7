/*
 * Draws the member's fields from `state.form` and sends every change back through the functions of
 * `state`, so the card keeps no copy of what was entered. Its only state of its own is whether the
 * date picker is open. The mode decides which fields are open: a press on a fixed one goes to
 * `onPressFixed`, which lets the parent explain it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import { pickerDate, shownDate } from '@/components/shared/people/form/model';
import { relationOf } from '@/components/shared/people/form/relations';
import { DatePicker } from '@/components/ui/DatePicker';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { dayOf } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { GenderChoice } from './GenderChoice';
import { gendersFor, isTooYoung, notes, ONLY_RTPCR } from './model';
import { Photo } from './Photo';
import type { EditProfileState } from './useEditProfile';

type MemberCardProps = {
  state: EditProfileState;
  /**
   * The route's parameters, read here for the names, the age notice and the genders on offer.
   */
  params: EditProfileParams;
  onPressPhoto: () => void;
  /** Called when the user presses a field that cannot be edited. */
  onPressFixed: () => void;
};

export function MemberCard({ state, params, onPressPhoto, onPressFixed }: MemberCardProps) {
  const { form, mode, change } = state;
  const [pickingDate, setPickingDate] = useState(false);
  // Edit mode fixes names, birth date and gender, while photo, relation and email stay open. The
  // present gender goes first as the fixed one; others are offered beside it only when
  // `skuGenderName` is given, and otherwise the list is empty.
  const isEdit = mode === 'edit';
  // In 'modify' the names follow `params.isEdit`, in 'edit' they are locked, and in 'add' they are
  // open. The date field does not use this value: it is locked by `isEdit` alone.
  const canType = mode === 'modify' ? Boolean(params.isEdit) : !isEdit;
  // Serves both ways out of the picker, a chosen date and a cancel.
  const stopPicking = () => {
    setPickingDate(false);
    Keyboard.dismiss();
  };
  // Spread into both name inputs, so that they are locked together. Locked names in 'modify' only
  // look fixed: the press handler is given in 'edit' alone.
  const nameField = {
    editable: canType,
    onPressNonEditableTextInput: isEdit ? onPressFixed : undefined,
    inputStyle: !canType && styles.fixed,
  };
  // 'first' shares the text of 'add'; each other mode looks up its own.
  const note = notes[mode === 'first' ? 'add' : mode];
  // With no date the pattern stands in, on the screen and in the accessibility label, which then
  // reads "Date Of Birth dd/mm/yyyy". The greyed style tests `form.dateOfBirth` instead, since
  // this string is never empty.
  const birthDate = shownDate(form.dateOfBirth) || 'dd/mm/yyyy';

  return (
    <View style={styles.card}>
      <Text numberOfLines={mode === 'modify' ? 3 : 2} style={styles.note}>
        {note}
      </Text>
      <Photo url={state.photo.url} onPressEdit={onPressPhoto} />
      <TextInputComponent
        label="Full Name"
        placeholder={common.firstNamePlaceholder}
        value={form.firstName}
        onChangeText={state.typeFirstName}
        {...nameField}
      />
      <TextInputComponent
        placeholder={common.lastNamePlaceholder}
        value={form.lastName}
        onChangeText={state.typeLastName}
        {...nameField}
      />

      <Text {...generateTestID('Date Of Birth')} style={styles.label}>
        {common.dateOfBirthPlaceholder}
      </Text>
      <Touchable
        {...generateTestID('button-dob')}
        accessibilityLabel={`Date Of Birth ${birthDate}`}
        onPress={() => {
          // A name field may still have the focus, and its keyboard would cover the picker or the
          // pop-up that comes next.
          Keyboard.dismiss();
          if (isEdit) onPressFixed();
          else setPickingDate(true);
        }}
        style={styles.picked}
      >
        <Text style={[styles.value, !form.dateOfBirth && styles.placeholder, isEdit && styles.fixed]}>
          {birthDate}
        </Text>
      </Touchable>
      {isTooYoung(form, params) && (
        <Text role="alert" style={styles.tooYoung}>
          {ONLY_RTPCR}
        </Text>
      )}
      <DatePicker
        isDateTimePickerVisible={pickingDate}
        date={pickerDate(form.dateOfBirth)}
        handleDatePicked={(date) => {
          // Date and flag go into the form in one change, so no render sees the new date without
          // the mark that the user picked it.
          change({ dateOfBirth: dayOf(date), isDatePicked: true });
          stopPicking();
        }}
        hideDateTimePicker={stopPicking}
      />

      <Text style={styles.label}>Gender</Text>
      <GenderChoice
        chosen={form.gender}
        fixed={isEdit ? form.gender : undefined}
        offered={isEdit && !params.skuGenderName ? [] : gendersFor(params.skuGenderName)}
        onChoose={state.chooseGender}
        onPressFixed={onPressFixed}
      />

      <Text {...generateTestID('Relation')} style={styles.label}>
        {common.relationPlaceholder}
      </Text>
      <MaterialMenu
        options={form.relations.map(({ key, title }) => ({ key, value: title }))}
        selectedText={form.relation?.key}
        selectedTextStyle={{ color: colors.APP_GREEN }}
        onPress={({ key }) => {
          // The menu hands back just the key, so the full relation is looked up again. A key
          // without a relation is ignored and the earlier choice stays.
          const relation = relationOf(key);
          if (relation) state.chooseRelation(relation);
        }}
      >
        <View style={[styles.picked, styles.relation]}>
          <Text style={[styles.value, !form.relation && styles.placeholder]}>
            {form.relation?.title ?? common.whoIsThis}
          </Text>
          <DropdownGreen />
        </View>
      </MaterialMenu>

      <TextInputComponent
        label="Email Address"
        placeholder="name@email.com"
        value={form.email}
        onChangeText={(email) => change({ email })}
        autoCapitalize="none"
        keyboardType="email-address"
      />
    </View>
  );
}

/**
 * `picked` gives the date and the relation, which are no text inputs, an underlined row at least
 * 44 high; `relation` adds the arrow at the far end.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, margin: 20, padding: 16 },
  note: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    marginBottom: 16,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  label: { ...fonts.IBMPlexSansMedium(14), marginTop: 12, color: colors.INPUT_TEXT },
  picked: { minHeight: 44, justifyContent: 'center', borderBottomWidth: 2, borderColor: colors.APP_GREEN },
  relation: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: { ...fonts.IBMPlexSansMedium(18), color: colors.SHERPA_BLUE },
  placeholder: { color: colors.placeholderTextColor },
  fixed: { color: colors.TEXT_LIGHT_BLUE },
  tooYoung: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, marginTop: 4, color: colors.REMOVE_RED },
});
