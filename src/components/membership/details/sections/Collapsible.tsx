/*
 * Wraps content in a card that the user can fold away. The open state lives in the card itself, so
 * several cards on a page open and close independently and the parent isn't told.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DownOrange } from '@/components/ui/icons/DownOrange';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type CollapsibleProps = {
  /**
   * Also used for the test id and the accessibility label, so changing the wording changes the id
   * that tests look for.
   */
  heading: string;
  /** Stands before the heading. */
  icon?: ReactNode;
  /**
   * Read just once, as the starting state. Changing it after the card is mounted neither opens nor
   * closes it.
   */
  isOpenAtFirst?: boolean;
  children: ReactNode;
};

/** A card that opens and closes with a tap on its heading. */
export function Collapsible({ heading, icon, isOpenAtFirst = true, children }: CollapsibleProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  // Closed content is unmounted rather than hidden, so state held inside the children is lost on
  // closing.
  return (
    <View style={styles.card}>
      <Touchable
        {...generateTestID(`button-${heading}`)}
        accessibilityLabel={heading}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        {icon}
        <Text style={styles.heading}>{heading}</Text>
        <DownOrange style={!isOpen && styles.up} />
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

/**
 * The arrow is drawn unturned while the card is open and upside down while it is closed.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { ...fonts.IBMPlexSansBold(15), flex: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  up: { transform: [{ rotate: '180deg' }] },
  content: { gap: 10, marginTop: 12 },
});
