import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { inCompleteRegistrationFlow } from '@/config/strings/signUp';
import { generateTestID } from '@/helpers/testId';
import { isReadyToSave } from '../form/model';
import { ProfileFields } from '../form/ProfileFields';
import type { ProfileFormState } from '../form/useProfileForm';
import { CreateProfile, type CreateProfileLook } from './CreateProfile';
import { FormSheet } from './FormSheet';
import { useSignUpForm, type SignUpFormCallbacks } from './useSignUpForm';

export type SignUpFormProps = SignUpFormCallbacks &
  CreateProfileLook & {
    /** Shows the form itself, in place of a trigger that opens it in a sheet. */
    openAsPage?: boolean;
    /** Opens the sheet by itself, shortly after it turns true. */
    open?: boolean;
    /** Where the user came from, for analytics. */
    navSrc?: string;
    /** Title of the sheet. */
    title?: string;
    /** A trigger of the host's own; null for none. */
    btn?: ReactNode;
  };

/** Stands in for patient controls while the user's profile is incomplete, and completes it. */
export function SignUpForm(props: SignUpFormProps) {
  const { navSrc = 'Home screen', title = inCompleteRegistrationFlow.provideDetails, btn } = props;
  const form = useSignUpForm({ ...props, navSrc });
  const content = <FormContent state={form.state} onSave={form.submit} />;

  if (props.openAsPage) {
    return (
      <KeyboardRoom style={styles.page}>
        <View style={styles.band} />
        {content}
      </KeyboardRoom>
    );
  }
  return (
    <>
      {btn && (
        // The host's trigger names itself.
        <Touchable {...generateTestID('Button-signup')} accessibilityLabel={undefined} onPress={form.open}>
          {btn}
        </Touchable>
      )}
      {btn === undefined && (
        <CreateProfile {...props} mobileNumber={form.currentPatient?.mobileNumber} onPress={form.open} />
      )}
      {form.isOpen && (
        <FormSheet title={title} onPressClose={form.close} onDismiss={form.dismiss}>
          {content}
        </FormSheet>
      )}
    </>
  );
}

function FormContent({ state, onSave }: { state: ProfileFormState; onSave: () => void }) {
  return (
    <View style={styles.fill}>
      <ScrollView bounces={false} style={styles.fill}>
        <ProfileFields state={state} genderTestId={() => 'button-GenderOption'} />
      </ScrollView>
      <StickyBottomComponent position={false}>
        <Button
          title="SAVE"
          testID="Save"
          titleID="SAVE"
          disabled={!isReadyToSave(state.form)}
          onPress={onSave}
          style={styles.save}
          disabledStyle={styles.notReady}
        />
      </StickyBottomComponent>
      <Spinner visible={state.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: colors.WHITE },
  band: { height: 40 },
  save: { backgroundColor: colors.BUTTON_ORANGE_NEW },
  notReady: { backgroundColor: colors.BUTTON_ORANGE_DISABLE_NEW },
});
