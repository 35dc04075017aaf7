import { StyleSheet, View } from 'react-native';
import { HowDoesItWorkIcon } from '@/components/ui/icons/HowDoesItWorkIcon';
import { OnlineConsult } from '@/components/ui/icons/OnlineConsult';
import { SingleUserPackageIcon } from '@/components/ui/icons/SingleUserPackageIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultPackages } from '@/config/strings/consultPackages';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';

/** The way from a package to a doctor, step by step. */
export function ConsultPackageHowItWorks() {
  const { Consult_Package_TnC: steps } = useConfiguration();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <HowDoesItWorkIcon style={styles.sign} />
        <Text
          {...generateTestID(consultPackages.infoTitle)}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {consultPackages.infoTitle}
        </Text>
      </View>
      <Separator style={styles.line} />
      {(steps ?? []).map((step, index) => (
        <View key={`${index} ${step}`} style={styles.row}>
          {index % 2 ? <OnlineConsult style={styles.icon} /> : <SingleUserPackageIcon style={styles.faded} />}
          <Text style={styles.step}>{step}</Text>
        </View>
      ))}
    </View>
  );
}

const icon = { width: 20, height: 20 };

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center' },
  sign: { width: 24, height: 24 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  line: { marginVertical: 12 },
  row: { flexDirection: 'row', gap: 12, marginBottom: 12 },
  icon,
  faded: { ...icon, opacity: 0.6 },
  step: { ...fonts.IBMPlexSansRegular(13), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
});
