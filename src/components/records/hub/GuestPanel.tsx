/*
 * Greets a visitor without a completed profile, names what the health records offer and places the
 * sign-up form below. It keeps no state and takes no props: creating the profile is left entirely
 * to the form, which gets its button text, its style and the name of the page it was opened from.
 */
import { StyleSheet } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { MobileGifIcon } from '@/components/ui/icons/MobileGifIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { phr } from '@/config/strings/records';

/** What stands here for somebody who has not completed a profile. */
export const GuestPanel = () => (
  <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.content}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {common.hi_guest}
    </Text>
    <Text style={styles.text}>{phr.the_following_features}</Text>
    <MobileGifIcon style={styles.picture} resizeMode="contain" />
    <Text style={styles.promise}>{phr.sync_and_track}</Text>
    <SignUpForm
      noHeading
      addProfileBtn
      btnText={common.create_profile}
      btnStyle={styles.trigger}
      navSrc="Health Records Home Page"
    />
  </ScrollView>
);

/**
 * With flexGrow the content fills at least the height of the page and can still scroll when it is
 * taller. The content centres its children, so the trigger needs its own stretch to span the full
 * width.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.WHITE },
  content: { flexGrow: 1, alignItems: 'center', padding: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(24), color: colors.LIGHT_BLUE },
  text: {
    ...fonts.IBMPlexSansMedium(14),
    marginTop: 8,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  picture: { width: 200, height: 220, marginVertical: 20 },
  promise: {
    ...fonts.IBMPlexSansSemiBold(16),
    lineHeight: 24,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  trigger: { alignSelf: 'stretch', paddingHorizontal: 0 },
});
