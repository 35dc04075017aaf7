/*
 * Draws variants of the headers one under another, then the account icon and the logo. TabHeader
 * appears in pairs with the same props, first under whatever context surrounds the page and then
 * inside a value set here, so the effect of a delivery place or a selected patient can be compared
 * with its absence.
 */
import { View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { DeliveryPlaceContext, SelectedPatientContext } from '@/providers/kitContexts';
import { MyAccountIcon } from '@/components/ui/MyAccountIcon';
import { TabHeader } from '@/components/ui/TabHeader';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { Section } from './Section';

/**
 * The side margin of -20 cancels the padding of 20 in Section, so the headers reach both edges;
 * MyAccountIcon and VeloraLogo stand outside that View and keep the padding.
 */
export function Headers() {
  return (
    <Section title="Header, logo">
      <View style={{ gap: 8, marginHorizontal: -20 }}>
        <Header leftIcon="backArrow" title="MY ACCOUNT" />
        <Header leftIcon="logo" showCartIcon showMyAccount />
        <Header leftIcon="close" title="A long title that does not fit" rightIcon="circleHelp" showCartIcon />
        <Header leftText={{ title: 'CANCEL' }} title="ADDRESS" rightText={{ title: 'SAVE' }} />
        <Header leftIcon="homeIcon" title="ORDERS" rightIcon="logo" />
        <Header leftIcon="backArrowWhite" container={{ backgroundColor: '#02475b' }} />
        <TabHeader displayLogo locationVisible showMyAccount />
        <DeliveryPlaceContext value={{ displayName: 'Thiruvananthapuram' }}>
          <TabHeader displayLogo locationVisible showMyAccount />
        </DeliveryPlaceContext>
        <TabHeader isBack onPatientSelect={() => {}} SignUpForm={({ btn }) => btn} />
        <SelectedPatientContext value={{ id: '1', uhid: 'VH.1' }}>
          <TabHeader isBack onPatientSelect={() => {}} SignUpForm={({ btn }) => btn} />
        </SelectedPatientContext>
      </View>
      <MyAccountIcon />
      <VeloraLogo />
    </Section>
  );
}
