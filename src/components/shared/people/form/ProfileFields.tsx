/*
 * Lays out the inputs for a person and binds each of them to the state that `useProfileForm`
 * returns. Values come down from `state.form`, and changes go back through its functions, so
 * nothing is stored here. The names, the e-mail address and the gender have handlers of their own
 * because these filter the text or clear an error; the date and the relation are merged in with
 * `change`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingLabelInputComponent } from '@/components/ui/FloatingLabelInputComponent';
import { DropdownBlue } from '@/components/ui/icons/DropdownBlue';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { colors } from '@/components/ui/theme';
import { registerationScreenData as texts } from '@/config/strings/signUp';
import { DateOfBirth } from './DateOfBirth';
import { GenderButtons } from './GenderButtons';
import { LabelledValue } from './LabelledValue';
import { offeredRelations } from './model';
import { relationOf } from './relations';
import type { ProfileFormState } from './useProfileForm';

type ProfileFieldsProps = {
  /**
   * The caller creates the state and passes it in, so that its own save button can submit the same
   * form.
   */
  state: ProfileFormState;
  genderTestId: (title: string) => string;
  /** Further fields of the screen. */
  children?: ReactNode;
};

/**
 * Limits both names and the e-mail address, in characters.
 */
const LONGEST = 50;

/** Everything that is asked of a new person. */
export function ProfileFields({ state, genderTestId, children }: ProfileFieldsProps) {
  // There is one problem at a time, so an error appears either at the e-mail address or at the
  // gender, not at both. Problems with the names or the date carry no `at` and therefore show
  // nothing here; `submit` reports them in an alert.
  const { form, problem } = state;
  // Stays undefined for problems found elsewhere, so that the e-mail field is not marked for them.
  const emailError = problem?.at === 'email' ? problem.text : undefined;
  return (
    <View style={styles.fields}>
      <FloatingLabelInputComponent
        label={texts.firstName}
        value={form.firstName}
        onChangeText={state.typeFirstName}
        maxLength={LONGEST}
        textInputprops={{ autoComplete: 'given-name' }}
      />
      <FloatingLabelInputComponent
        label={texts.lastName}
        value={form.lastName}
        onChangeText={state.typeLastName}
        maxLength={LONGEST}
        conatinerstyles={styles.next}
        textInputprops={{ autoComplete: 'family-name' }}
      />
      <DateOfBirth day={form.dateOfBirth} onPick={(dateOfBirth) => state.change({ dateOfBirth })} />
      <GenderButtons
        chosen={form.gender}
        error={problem?.at === 'gender' ? problem.text : undefined}
        onChoose={state.chooseGender}
        testIdOf={genderTestId}
      />
      {!state.isOwnProfile && (
        <MaterialMenu
          options={offeredRelations(form).map(({ key, title }) => ({ key, value: title }))}
          selectedText={form.relation?.key}
          selectedTextStyle={{ color: colors.APP_GREEN }}
          onPress={({ key }) => state.change({ relation: relationOf(key) })}
        >
          <LabelledValue
            label={texts.profileCreatedFor}
            value={form.relation?.title ?? ''}
            icon={<DropdownBlue />}
          />
        </MaterialMenu>
      )}
      <FloatingLabelInputComponent
        label={texts.Email}
        value={form.email}
        onChangeText={state.typeEmail}
        maxLength={LONGEST}
        autoCapitalize="none"
        keyboardType="email-address"
        inputError={Boolean(emailError)}
        errorMsg={emailError}
        conatinerstyles={styles.next}
        textInputprops={{ autoComplete: 'email' }}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 20, paddingBottom: 24 },
  next: { marginTop: 12 },
});
