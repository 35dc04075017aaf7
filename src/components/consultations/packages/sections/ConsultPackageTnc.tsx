/*
 * Shows a heading with an arrow that opens and closes the terms of a package. The terms start
 * closed and are drawn only while open, so their HTML costs nothing until someone asks for it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

const TITLE = 'Terms and Conditions';

/** The terms of a package, which open by the arrow. */
export function ConsultPackageTnc({ tncText }: { tncText?: string | null }) {
  const { width } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  // The arrow points right by itself: turned by 90 degrees it points down while closed, by 270
  // degrees up while open. Screen readers cannot see that turn and learn the state from
  // aria-expanded, so both must follow isOpen.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.title}>{TITLE}</Text>
        <Touchable
          {...generateTestID('button-terms')}
          accessibilityLabel={TITLE}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          <ArrowRight style={{ transform: [{ rotate: isOpen ? '270deg' : '90deg' }] }} />
        </Touchable>
      </View>
      {isOpen && !!tncText && <HtmlText html={tncText} contentWidth={width - 72} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, gap: 10 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansBold(13), flexShrink: 1, lineHeight: 17, color: colors.SHERPA_BLUE },
});
