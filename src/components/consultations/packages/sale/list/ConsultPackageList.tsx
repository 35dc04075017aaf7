/*
 * Lists the packages on sale as cards, and a press on one hands it to open from the list's hook.
 * The header stays in place while the body changes between a shimmer, a text for an empty list and
 * the cards. The back key and the header arrow do the same.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderConsultPackageListShimmer } from '@/components/ui/shimmer/packages';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { consultPackageList as texts } from '@/config/strings/consultPackages';
import { goBack } from '../../leaving';
import { PackageCard } from './PackageCard';
import { useConsultPackageList } from './useConsultPackageList';

/** The packages of consultations on sale. */
export function ConsultPackageList() {
  const { packages, open } = useConsultPackageList();
  useBackPress(useIsFocused(), goBack);

  function content() {
    const { state, answer } = packages;
    if (state === 'loading') return renderConsultPackageListShimmer();
    // No longer loading and still no answer, as after a failed load: the body stays blank beneath
    // the header.
    if (!answer) return null;
    // An empty list is an answer of its own and gets a text, unlike the missing answer above.
    if (!answer.length) return <Text style={styles.none}>{texts.noPackages}</Text>;
    return (
      <ScrollView contentContainerStyle={styles.list}>
        {answer.map((offered) => (
          <PackageCard key={offered.PackageIdentifier} offered={offered} onPress={() => open(offered)} />
        ))}
      </ScrollView>
    );
  }

  return (
    <View style={viewStyles.container}>
      <Header title={texts.consultationPackages} leftIcon="backArrow" onPressLeftIcon={goBack} />
      {content()}
    </View>
  );
}

/**
 * The gap separates the cards, so they need no outer margin for it.
 */
const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
  none: { ...fonts.IBMPlexSansMedium(15), padding: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
