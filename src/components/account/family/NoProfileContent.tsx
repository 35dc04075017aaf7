import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { EmptyState } from '@/components/ui/EmptyState';

/** Stands in place of a list of profiles while the user has none that is complete. */
export const NoProfileContent = () => (
  <EmptyState
    title="No Profile Found"
    text="Please create your profile to access all features of Velorahub app."
    note={
      <View style={styles.form}>
        <SignUpForm
          navSrc="Manage Profile"
          noHeading
          addProfileBtn
          btnText="CREATE PROFILE"
          btnStyle={styles.trigger}
        />
      </View>
    }
  />
);

const styles = StyleSheet.create({ form: { alignSelf: 'stretch', marginTop: 8 }, trigger: { padding: 0 } });
