/*
 * Introduces clinical documents with a heading, two features and a button that starts adding a
 * document. The page loads nothing and keeps no state; its parameters only say for whom a document
 * is added and what to run on leaving. Adding opens its page in place of all open ones, so this
 * page is not left underneath.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ClinicalDoc } from '@/components/ui/icons/ClinicalDoc';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { StarClinicalDocument } from '@/components/ui/icons/StarClinicalDocument';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { publish } from '@/platform/bus';
import type { DocumentParams } from '../documents';
import { startAdding } from '../navigation';

/**
 * onPressBack lets the opener react when the user leaves; it is not called when the user goes on
 * to add a document.
 */
export type WelcomeParams = DocumentParams & { onPressBack?: () => void };

/** Says what clinical documents are to somebody who has none yet. */
export function ShowWelcomeMessage() {
  // The parameters may be missing altogether, hence the optional access and the fallback to false
  // for allProfileClick.
  const { params } = useRoute<RouteProp<{ Page: WelcomeParams | undefined }>>();
  // Lifts the button above the system area: an inset of 34 gives a margin of 34 + 70 = 104. The
  // button stands outside the ScrollView, so it stays in view while the text scrolls.
  const { bottom } = useSafeAreaInsets();

  // The opener's callback runs before Back is published, so it is called while this page is still
  // open.
  function leave() {
    params?.onPressBack?.();
    publish(PubSubTypes.Back);
  }
  // Passing the focus along ties the handler to the time when this page is in front, with the same
  // effect as the header arrow.
  useBackPress(useIsFocused(), leave);

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={leave}
        title="CLINICAL DOCUMENTS"
        container={styles.header}
      />
      <ScrollView contentContainerStyle={styles.body}>
        <View>
          <Text style={styles.heading}>Welcome to</Text>
          <Text style={[styles.heading, styles.accent]}>Clinical Documents</Text>
        </View>
        <Feature
          Icon={StarClinicalDocument}
          title="All-New Design"
          text="Easy access to uploaded documents linked to your number"
          lines={2}
        />
        <Feature
          Icon={ClinicalDoc}
          title="Smart scan capability"
          text="Find your document auto-digitised as well as stored in the relevant PHR section"
          lines={4}
        />
      </ScrollView>
      <View style={[styles.button, { marginBottom: bottom + 70 }]}>
        <Button title="ADD DOCUMENT" onPress={() => startAdding(params?.allProfileClick ?? false)} />
      </View>
    </View>
  );
}

/**
 * Icon is the component itself, not an element, so that Feature can give it its size. lines is the
 * greatest number of lines for the text.
 */
type FeatureProps = { Icon: ComponentType<IconProps>; title: string; text: string; lines: number };

/**
 * Text beyond lines is cut off, so a longer text or a larger font may need a higher number. The
 * two features allow 2 and 4 lines.
 */
const Feature = ({ Icon, title, text, lines }: FeatureProps) => (
  <View style={styles.feature}>
    <Icon style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={lines} style={styles.text}>
        {text}
      </Text>
    </View>
  </View>
);

/**
 * texts takes the width that the icon leaves, so long sentences wrap beside the icon and do not
 * run off the screen.
 */
const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  body: { padding: 20, gap: 28 },
  heading: { ...fonts.IBMPlexSansBold(28), lineHeight: 36, color: colors.SHERPA_BLUE },
  accent: { color: colors.APP_GREEN },
  feature: { flexDirection: 'row', gap: 16 },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  title: { ...fonts.IBMPlexSansBold(16), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { marginHorizontal: 20 },
});
