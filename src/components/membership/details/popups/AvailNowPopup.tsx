/*
 * Explains in a popup how much the user has to spend to unlock a partner plan. The whole title row
 * closes it, not just the cross, and PopupCard receives the same onClose. The row's label
 * therefore names both the title and the closing.
 */
import { StyleSheet } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { ExclamationGreen } from '@/components/ui/icons/ExclamationGreen';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { formatPrice } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { shownPlanName } from '../model';
import { sectionText } from '../sections/sectionText';
import { PopupCard } from './PopupCard';

/**
 * The amount passes through formatPrice before it is shown. A missing planName becomes an empty
 * string in shownPlanName, so the sentence still reads, though without a name.
 */
type AvailNowPopupProps = { transactionAmount: number; planName?: string; onClose: () => void };

/** How a plan of the partner bank is unlocked. */
export const AvailNowPopup = ({ transactionAmount, planName, onClose }: AvailNowPopupProps) => (
  <PopupCard name="How To Avail" onClose={onClose}>
    <Touchable
      {...generateTestID('button-closePopup')}
      accessibilityLabel="How To Avail, close"
      onPress={onClose}
      style={styles.head}
    >
      <ExclamationGreen style={styles.icon} />
      <Text style={[sectionText.heading, styles.title]}>How To Avail</Text>
      <CrossPopup style={styles.icon} />
    </Touchable>
    <Text {...generateTestID('availNow')} style={sectionText.body}>
      {`Complete transactions worth ₹.${formatPrice(transactionAmount)} or more on the Velorahub app to unlock ${shownPlanName(planName)} membership\u200B`}
    </Text>
  </PopupCard>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 22, height: 22 },
  title: { flex: 1 },
});
