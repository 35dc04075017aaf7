/*
 * Lists the packages a user holds as cards, each with a banner, the number of booked consultations
 * and, if known, the last day of validity. A press on a card opens the package's own screen with
 * the ids of that package. Cards are keyed by subscription id, or by their position where that is
 * missing. Consult shows this only when there is at least one package, so there is no text for an
 * empty list.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackages as texts } from '@/config/strings/consultPackages';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import type { HeldPackage } from './usePackages';

/** The consultation packages that the user has bought. */
export const PackageTab = ({ packages }: { packages: HeldPackage[] }) => (
  <ScrollView contentContainerStyle={styles.content}>
    {packages.map((held, index) => (
      <PackageCard key={held.subscriptionId ?? index} held={held} />
    ))}
  </ScrollView>
);

function PackageCard({ held }: { held: HeldPackage }) {
  const navigation = useNavigation<Navigation>();
  const { packageId, name, booked, validTill, banner, subscriptionId } = held;
  // Plan and sub-plan both get the package id; the subscription id is what tells two purchases of
  // the same package apart.
  const open = () =>
    navigation.navigate(AppRoutes.ConsultPackagePostPurchase, {
      planId: packageId,
      subPlanId: packageId,
      subscriptionId,
      // A function passed as a param, which the opened screen can call. It goes back by means of
      // the navigation object of the screen that holds this card.
      onSubscriptionCancelled: () => navigation.goBack(),
    });
  // The picture fills the banner and comes before the name, so the name is drawn over it. Without
  // a picture the banner's own colour remains. The double negation turns an empty date into false:
  // React Native fails on a bare string outside a Text. The stored day is read first and then
  // formatted, as in 5 Mar 2025.
  return (
    <Touchable {...generateTestID('button-package')} onPress={open} style={styles.card}>
      <View style={styles.banner}>
        <CachedImage source={{ uri: banner ?? '' }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <Text style={styles.name}>{name}</Text>
      </View>
      <View style={styles.facts}>
        <Fact name={texts.bookedConsult} value={String(booked)} />
        {!!validTill && (
          <Fact name={texts.validTill} value={dateFormatterDDMM(storedDayRead(validTill), 'D MMM YYYY')} />
        )}
      </View>
      <Text style={[viewStyles.yellowTextStyle, styles.more]}>{texts.viewPackage}</Text>
    </Touchable>
  );
}

/**
 * The value is a string, so the caller converts the count, and 0 booked consultations show as "0".
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <View>
    <Text style={styles.label}>{name}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * Clipping the overflow makes the picture follow the banner's rounded corners. The facts have no
 * padding below, because the link under them brings 16 of its own.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: viewStyles.cardViewStyle,
  banner: {
    justifyContent: 'flex-end',
    height: 110,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.AQUA_BLUE,
  },
  // The dark background keeps the name readable on any picture.
  name: {
    ...fonts.IBMPlexSansSemiBold(16),
    paddingVertical: 8,
    paddingHorizontal: 16,
    color: colors.WHITE,
    backgroundColor: colors.MODAL_BG_GRAY,
  },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, padding: 16, paddingBottom: 0 },
  label: { ...fonts.IBMPlexSansMedium(12), color: colors.TEXT_LIGHT_BLUE },
  value: { ...fonts.IBMPlexSansSemiBold(14), marginTop: 2, color: colors.SHERPA_BLUE },
  more: { alignSelf: 'flex-end', padding: 16 },
});
