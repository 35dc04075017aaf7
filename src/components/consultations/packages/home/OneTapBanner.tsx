import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { ConsultPackageSummary } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { packageBanner } from '../sections/packageBanner';

/** The banner of one-tap consultations, with a doctor who is there at once. */
export function OneTapBanner({ oneTapPackage }: { oneTapPackage: ConsultPackageSummary }) {
  const navigation = useNavigation<Navigation>();
  const { PackageIdentifier: planId = '', PackageName: name, PackMobileBanner: address } = oneTapPackage;
  const picture = packageBanner(address);
  if (!picture) return null;
  return (
    <Touchable
      {...generateTestID('button-oneTapBanner')}
      accessibilityLabel={name || 'Talk to a doctor now'}
      opacity={0.7}
      onPress={() => navigation.navigate(AppRoutes.ConsultPackageDetail, { planId, isOneTap: true })}
      style={styles.banner}
    >
      {/* A tap opens the package and does not reach the player of a film. */}
      <View style={styles.picture}>{picture}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { overflow: 'hidden', marginHorizontal: 16, borderRadius: 5 },
  picture: { pointerEvents: 'none' },
});
