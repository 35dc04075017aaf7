/*
 * Fills the screen with a heading and a short explanation, and puts the sign-up form's own button
 * in a bar below. The component holds no state and takes no properties: creating the profile is
 * left wholly to SignUpForm, and the caller decides when this gives way to the list.
 */
import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

const title = 'No Profile Found';
const text = 'Please create your profile to access all features of Velorahub app.';

/** Stands in place of a list of profiles while the user has none that is complete. */
export const NoProfileContent = () => (
  <View style={styles.screen}>
    <View style={styles.texts}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
    <StickyBottomComponent position={false} style={styles.bottom}>
      <SignUpForm
        navSrc="Manage Profile"
        noHeading
        addProfileBtn
        btnText="CREATE PROFILE"
        btnStyle={styles.trigger}
      />
    </StickyBottomComponent>
  </View>
);

/**
 * The texts take all the height that the bar leaves, which centres them and keeps the bar at the
 * bottom. The bar is at least 120 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 26, color: colors.SHERPA_BLUE },
  text: {
    ...fonts.IBMPlexSansRegular(14),
    lineHeight: 21,
    marginTop: 8,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  bottom: { minHeight: 120 },
  trigger: { flex: 1, padding: 0 },
});
