/*
 * Shows a box over a darkened screen that tells a member which coupon code to use and offers a
 * button to go on. It keeps no state of its own: the parent holds the visible flag and has to
 * change it in answer to the callbacks. The overlay and the cross in the heading share onDismiss,
 * while the button calls onProceed alone.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CopyIcon } from '@/components/ui/icons/CopyIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { sectionText } from '../sections/sectionText';
import { PopupHead } from './PopupHead';

/**
 * Both the sentence and the framed box below read this constant, so the two can't show different
 * codes.
 */
export const BENEFIT_COUPON = 'ORVANABENEFITS';

/**
 * While visible is false the component returns false, which React draws as nothing, so no overlay
 * is mounted. PROCEED doesn't call onDismiss; a parent that wants the box gone at that point
 * clears visible in onProceed.
 */
type OrvanaBenefitCouponDialogProps = { visible: boolean; onDismiss: () => void; onProceed: () => void };

/** Names the coupon with which members consult for free. */
export const OrvanaBenefitCouponDialog = ({
  visible,
  onDismiss,
  onProceed,
}: OrvanaBenefitCouponDialogProps) =>
  visible && (
    <Overlay darkness={0.8} name="Free Consult" onClose={onDismiss}>
      <View style={styles.card}>
        <PopupHead heading="Free Consult " onClose={onDismiss} />
        <View style={styles.line} />
        <Text style={sectionText.body}>
          {`Use coupon ‘${BENEFIT_COUPON}’ to avail your free consultations. You can also find it in your coupon tray.`}
        </Text>
        <View style={styles.coupon}>
          <Text selectable style={sectionText.heading}>
            {BENEFIT_COUPON}
          </Text>
          <View style={styles.copy}>
            <CopyIcon style={styles.icon} />
            <Text style={sectionText.body}> COPY </Text>
          </View>
        </View>
        <Button title="PROCEED" onPress={onProceed} />
        <Text style={sectionText.body}>This coupon is applicable to select doctors only.</Text>
      </View>
    </Overlay>
  );

const styles = StyleSheet.create({
  card: { gap: 14, width: '88.88%', padding: 20, borderRadius: 10, backgroundColor: colors.WHITE },
  line: { ...viewStyles.shadowStyle, height: 1, backgroundColor: colors.LIGHT_BORDER_COLOR },
  coupon: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  copy: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  icon: { width: 16, height: 16 },
});
