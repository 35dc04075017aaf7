/*
 * Draws a card with a logo, a short text, a grid of symptoms and a button, and leads from it to
 * the symptom checker in a web view. The content lives in the shared consult data: loadSymptoms
 * fetches it after mounting and writes it there, and the card draws nothing until it is present. A
 * tap on a symptom and a tap on the button both end in open, which builds the link, posts the
 * event, tells the parent and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { lazy, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ahead } from '@/common/ahead';
import type { Navigation } from '@/common/navigation';
import type { AskVeloraContent } from '@/api/staticFiles';
import { ifKnown } from '@/helpers/text';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';
import { postSymptomCheckerClicked } from './events';
import { loadSymptoms } from './restoreCards';
import { SymptomGrid, type Symptom } from './SymptomGrid';

// Home shows the card before the player of animations is there.
const fetchAnimation = () => ahead(() => import('@/platform/animation'));
/**
 * React.lazy needs an object with a default export, so the named Animation is put under that key.
 * Until it arrives, the Suspense around the logo draws nothing while the rest of the card already
 * stands.
 */
const Animation = lazy(async () => ({ default: (await fetchAnimation()).Animation }));

/**
 * The logo's room, from which logoWidth derives a width: a square source gets 60, one of 200 by
 * 100 would need 120 and is held to 100, and missing sizes give NaN, which falls back to 100.
 */
const LOGO = { width: 100, height: 60 };

/** The animation fills its room and keeps its form. */
const logoWidth = ({ w, h }: Record<string, unknown>) =>
  Math.min(LOGO.width, (LOGO.height * Number(w)) / Number(h) || LOGO.width);

type AskVeloraProps = {
  screenName: string;
  /** The operator's switch decides whether this page has the card. */
  isHideFromConfig?: boolean;
  onItemClick?: () => void;
};

/** The way into the symptom checker, at its start or with one of the common symptoms. */
export function AskVelora({ screenName, isHideFromConfig, onItemClick }: AskVeloraProps) {
  const navigation = useNavigation<Navigation>();
  const { askVeloraLogoData: logo } = useAppCommonData();
  const { askVeloraContent, setAskVeloraContent, otherConsultPackages } = useConsultData();
  const { currentPatient: patient, allCurrentPatients: profiles } = useAllCurrentPatients();

  // The void keeps the promise from being returned to React, which would take it for a cleanup
  // function. loadSymptoms catches its own failures, so no rejection is left open.
  useEffect(() => void loadSymptoms({ setAskVeloraContent }), [setAskVeloraContent]);

  const content = askVeloraContent as AskVeloraContent | null;
  // With isHideFromConfig set, only an exact true shows the card, so a missing switch hides it.
  // Without it the switch is ignored. The return must stay below the hooks, whose order may not
  // change between renders.
  if (!content || (isHideFromConfig && content.showSymptomCheckerOnApp !== true)) return null;
  const { subText, helperText, symptoms = [] } = content.entryPoints ?? {};

  // The button calls this through an arrow function without an argument; handed over directly, the
  // press event would be taken for a symptom.
  function open(symptom?: Symptom) {
    const chosen = ifKnown`&symptomId=${symptom?.id}` + ifKnown`&symptomName=${symptom?.name}`;
    // Only the link gets the name without blanks, "HomeScreen" for "Home Screen"; the event keeps
    // it as given.
    const source = screenName.replaceAll(' ', '');
    const link = `${AppConfig.Configuration.SYMPTOM_CHECKER}${chosen}&source=${source}`;
    postSymptomCheckerClicked(
      { link, screenName, symptom: symptom?.name },
      {
        patient,
        profiles,
        isMember: holdsMembership(store.getState()),
        hasPackages: Boolean(otherConsultPackages && otherConsultPackages.length),
      },
    );
    onItemClick?.();
    navigation.navigate(AppRoutes.CommonWebView, { url: link, isAskVelora: true });
  }

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {logo && (
          <View style={[styles.logo, { width: logoWidth(logo) }]}>
            <Suspense>
              <Animation source={logo as never} size={Math.max(LOGO.height, logoWidth(logo))} />
            </Suspense>
          </View>
        )}
        <Text style={styles.subText}>{subText}</Text>
      </View>
      <SymptomGrid symptoms={symptoms} onPress={open} />
      <Button title={helperText} onPress={() => open()} />
    </View>
  );
}

export { AskVelora as AskVeloraComponent };

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, minHeight: LOGO.height },
  logo: { alignItems: 'center', justifyContent: 'center', height: LOGO.height },
  subText: {
    ...fonts.IBMPlexSansSemiBold(15),
    flex: 1,
    minWidth: 120,
    lineHeight: 21,
    color: colors.LIGHT_BLUE,
  },
});
