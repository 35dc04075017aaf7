/*
 * Lists the tests of a newly taken package: the known ones in full, then the others under a label,
 * cut to the first few until the user asks for all. The link that switches between the two views
 * sits in the row of the last test shown, so it moves down as the list grows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';

const FIRST_SHOWN = 3;

type PackageTestsProps = {
  /** The tests of the package that were in the cart before. */
  known: readonly string[];
  /** The tests that the package has added. */
  others: readonly string[];
};

/**
 * Names are the React keys in both lists, so a name must not occur twice within one of them.
 */
export function PackageTests({ known, others }: PackageTestsProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const shown = isExpanded ? others : others.slice(0, FIRST_SHOWN);
  // Counts from the first three whether the list is open or not, so the link stays for folding it
  // again. Seven others give 4 and " + 4 more"; two give -1 and no link.
  const more = others.length - FIRST_SHOWN;
  return (
    <View style={styles.list}>
      {known.map((name) => (
        <Bullet key={name}>{name}</Bullet>
      ))}
      {others.length > 0 && <Bullet>{diagnosticsCartPage.otherTests}</Bullet>}
      {shown.map((name, index) => (
        <View key={name} style={styles.inner}>
          <Bullet isSmall>{name}</Bullet>
          {more > 0 && index === shown.length - 1 && (
            <Touchable
              {...generateTestID('button-otherTests')}
              aria-expanded={isExpanded}
              onPress={() => setIsExpanded(!isExpanded)}
            >
              <Text style={styles.link}>{isExpanded ? '  Show Less' : ` + ${more} more`}</Text>
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The dot is hidden from screen readers, which then read out the test name alone.
 */
const Bullet = ({ children, isSmall = false }: { children: string; isSmall?: boolean }) => (
  <View style={styles.line}>
    <Text aria-hidden style={[styles.bullet, isSmall && styles.small]}>
      ⬤
    </Text>
    <Text style={styles.text}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 4 },
  inner: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingLeft: 16 },
  line: { flexDirection: 'row', flexShrink: 1, gap: 8 },
  bullet: { fontSize: 6, lineHeight: 18, color: colors.SHERPA_BLUE },
  small: { fontSize: 4 },
  text: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.APP_YELLOW },
});
