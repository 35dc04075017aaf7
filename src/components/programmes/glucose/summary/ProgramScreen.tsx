/*
 * Lays out the welcome page of the glucose programme: a greeting, the description of the
 * programme, a banner image and a bar at the bottom with a date and the start button. The
 * description is loaded for the current programme patient by useProgramme, and the button runs the
 * callback from useNewReading. The screen holds no state of its own.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { dateFormatterDDMM } from '@/helpers/dates';
import { withQuery } from '@/helpers/links';
import { HeaderView } from '../patient/HeaderView';
import { useNewReading } from '../patient/useNewReading';
import { useProgrammePatient } from '../patient/useProgrammePatient';
import { useProgramme } from './useProgramme';

/** Welcomes a patient to the programme, which begins with a first reading. */
export function ProgramScreen() {
  // The hook renders the screen again when the window changes, so the banner follows a rotation.
  // In a window of 390 by 844 the image measures 350 by 422, while its address asks for an imwidth
  // of 390.
  const { width, height } = useWindowDimensions();
  // Undefined until the load has answered, and also when no programme is found; the text is then
  // simply blank and the rest of the page can already be used.
  const description = useProgramme(useProgrammePatient()?.id);
  const start = useNewReading(AppRoutes.ProgramScreen);
  const { DT_LOG_GLUCOSE_VALUE_BANNER: banner } = AppConfig.Configuration.DT_BANNERS;

  return (
    <View style={viewStyles.newContainer}>
      <HeaderView showProfileSwitch showDiscardPopUp={false} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text style={styles.welcome}>{texts.welcomeProgram}</Text>
        <Text role="heading" aria-level={2} style={styles.title}>
          {texts.diabetesJourney}
        </Text>
        <Text style={styles.description}>{description}</Text>
        <CachedImage
          source={{ uri: withQuery(banner, { imwidth: String(width) }) }}
          resizeMode="contain"
          style={{ width: width - 40, height: height / 2, borderRadius: 10 }}
        />
      </ScrollView>
      <StickyBottomComponent style={styles.bottom}>
        <View>
          <Text style={styles.label}>{texts.programStartDate}</Text>
          <Text style={styles.date}>{dateFormatterDDMM(undefined, 'MMM DD, YYYY')}</Text>
        </View>
        <Button title={texts.startProgram} onPress={start} style={styles.button} />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * The button takes half of the bar but at least 140. In a row 260 wide half would be 130, so it
 * gets 140, and the wrap lets it move below the date where both no longer fit side by side.
 */
const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 90 },
  welcome: { ...fonts.IBMPlexSansRegular(18), color: colors.BlackOlive },
  title: { ...fonts.IBMPlexSansSemiBold(18), color: colors.BlackOlive },
  description: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, marginTop: 16, color: colors.Grey2 },
  label: { ...fonts.IBMPlexSansRegular(12), color: colors.Grey2 },
  date: { ...fonts.IBMPlexSansSemiBold(14), color: colors.BlackOlive },
  bottom: { flexWrap: 'wrap', paddingVertical: 10 },
  button: { width: '50%', minWidth: 140 },
});
