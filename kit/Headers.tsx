import { View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { MyAccountIcon } from '@/components/ui/MyAccountIcon';
import { VeloraLogo } from '@/components/ui/VeloraLogo';
import { Section } from './Section';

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
      </View>
      <MyAccountIcon />
      <VeloraLogo />
    </Section>
  );
}
