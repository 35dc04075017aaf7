/*
 * Lists the steps that the configuration holds under Consult_Package_TnC, each beside an icon,
 * below a heading. It takes no props, so the steps are the same for whichever package is shown.
 * Without steps only the heading is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { HowDoesItWorkIcon } from '@/components/ui/icons/HowDoesItWorkIcon';
import { OnlineConsult } from '@/components/ui/icons/OnlineConsult';
import { SingleUserPackageIcon } from '@/components/ui/icons/SingleUserPackageIcon';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { consultPackages } from '@/config/strings/consultPackages';
import { useConfiguration } from '@/config/useConfiguration';

/** The way from a package to a doctor, step by step. */
export function ConsultPackageHowItWorks() {
  const { Consult_Package_TnC: steps } = useConfiguration();
  // The icons alternate by position: steps 0 and 2 get the faded one, steps 1 and 3 the other. The
  // key joins index and text, so two steps with the same words still differ.
  return (
    <View style={styles.card}>
      <SectionHeader
        leftImage={<HowDoesItWorkIcon style={styles.sign} />}
        leftText={consultPackages.infoTitle}
        isInside
        style={styles.title}
      />
      {(steps ?? []).map((step, index) => (
        <View key={`${index} ${step}`} style={styles.row}>
          {index % 2 ? <OnlineConsult style={styles.icon} /> : <SingleUserPackageIcon style={styles.faded} />}
          <Text style={styles.step}>{step}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Shared by both icons, so that the texts of all rows begin at the same distance.
 */
const icon = { width: 20, height: 20 };

const styles = StyleSheet.create({
  card: viewStyles.pageCard,
  sign: { width: 24, height: 24 },
  title: { justifyContent: 'flex-start', marginBottom: 12 },
  row: { flexDirection: 'row', gap: 12, marginBottom: 12 },
  icon,
  faded: { ...icon, opacity: 0.6 },
  step: { ...fonts.IBMPlexSansRegular(13), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
});
