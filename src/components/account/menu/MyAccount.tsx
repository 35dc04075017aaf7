/*
 * Puts the account page together: a header, the person or a sign-up form, the menu, two cards of
 * links, the logout entry and the version. The hooks do the work: useMyAccount supplies the
 * profile and the states of checking and being offline, useMenu turns the profile into entries,
 * and useSignOut carries out the logout. Pressing Logout only opens a question; signOut runs after
 * CONFIRM. One spinner covers both checking and signing out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Header } from '@/components/ui/Header';
import { Afternoon } from '@/components/ui/icons/Afternoon';
import { VelorahubIcon } from '@/components/ui/icons/VelorahubIcon';
import { VeloraPharmacyLogo } from '@/components/ui/icons/VeloraPharmacyLogo';
import { ListCard } from '@/components/ui/ListCard';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { PopUpButton } from '@/components/ui/PopUpButton';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { TabHeader } from '@/components/ui/TabHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { aboutVeloraList, aboutVeloraPharmacyList } from '@/config/strings/aboutPages';
import { publish } from '@/platform/bus';
import { AboutCard } from './AboutCard';
import { Identity } from './Identity';
import { versionLine } from './model';
import { useMenu } from './useMenu';
import { useMyAccount } from './useMyAccount';
import { useSignOut } from './useSignOut';

/** Who is signed in, and everything that belongs to them. */
export function MyAccount() {
  // A profile with a uhid decides both the header and the top of the page. Without one, also while
  // profile is still empty, the plain header and the sign-up form appear, and the back arrow
  // publishes on the bus.
  const { profile, editProfile, updateLabel, isChecking, isOffline, closeOffline } = useMyAccount();
  // Each title is the React key of its entry, so the menu must not hold the same title twice.
  const menu = useMenu(profile);
  const { isSigningOut, signOut } = useSignOut();
  const [isAsking, setIsAsking] = useState(false);
  // True once the page is scrolled by more than 1: an offset of 0 or 1 leaves the header flat, 2
  // gives it a shadow and a background. Only the header shown with a uhid uses it.
  const [isScrolled, setIsScrolled] = useState(false);
  const version = versionLine(updateLabel);
  const stopAsking = () => setIsAsking(false);

  return (
    <View style={viewStyles.container}>
      {profile?.uhid ? (
        <TabHeader
          isBack
          screenAsSource="My Account"
          containerStyle={[styles.header, isScrolled && styles.raised]}
        />
      ) : (
        <Header leftIcon="backArrow" onPressLeftIcon={() => publish(PubSubTypes.Back)} />
      )}
      <ScrollView
        bounces={false}
        scrollEventThrottle={20}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 1)}
      >
        {profile?.uhid ? (
          <Identity profile={profile} onPressEdit={editProfile} />
        ) : (
          <SignUpForm navSrc="My Account screen" />
        )}
        {menu.map(({ title, icon, onPress }) => (
          <ListCard key={title} title={title} leftIcon={icon} onPress={onPress} />
        ))}
        <AboutCard title="About Velorahub" icon={<VelorahubIcon />} pages={aboutVeloraList} />
        <AboutCard
          title="About Velora Pharmacy"
          icon={<VeloraPharmacyLogo resizeMode="contain" />}
          pages={aboutVeloraPharmacyList}
        />
        <ListCard title="Logout" leftIcon={<Afternoon />} onPress={() => setIsAsking(true)} />
        <View style={styles.version}>
          <Text style={styles.versionText}>{version}</Text>
        </View>
      </ScrollView>
      {isAsking && (
        <BottomPopUp
          title="Hi :)"
          description="Are you sure you want to log out?"
          showCloseIcon
          onCloseIconPress={stopAsking}
        >
          <PopUpButton
            title="CONFIRM"
            onPress={() => {
              // Closes the question first, so that the spinner of the running sign-out is not
              // shown together with it.
              stopAsking();
              signOut();
            }}
          />
        </BottomPopUp>
      )}
      {isOffline && <NoInterNetPopup onClickClose={closeOffline} />}
      <Spinner visible={isChecking || isSigningOut} />
    </View>
  );
}

/**
 * The header is taken out of the flow and lies over the scrolling content. That is why raised has
 * to give it a background: without one, the content passing below would show through.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  raised: { ...viewStyles.shadowStyle, backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  version: { height: 92, alignItems: 'center', justifyContent: 'center' },
  versionText: { ...fonts.IBMPlexSansBold(13), textAlign: 'center', color: colors.SHERPA_BLUE },
});
