/*
 * Binds the shared smiley row to the four pictures and rating values used for lab test orders, and
 * passes the status and the change handler straight through.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Diag_Good } from '@/components/ui/icons/Diag_Good';
import { Diag_Good_Selected } from '@/components/ui/icons/Diag_Good_Selected';
import { Diag_Great } from '@/components/ui/icons/Diag_Great';
import { Diag_Great_Selected } from '@/components/ui/icons/Diag_Great_Selected';
import { Diag_Okay } from '@/components/ui/icons/Diag_Okay';
import { Diag_Okay_Selected } from '@/components/ui/icons/Diag_Okay_Selected';
import { Diag_Poor } from '@/components/ui/icons/Diag_Poor';
import { Diag_Poor_Selected } from '@/components/ui/icons/Diag_Poor_Selected';
import { RatingSmilyView, type Rating, type RatingFace } from '@/components/ui/RatingSmilyView';

/**
 * Each entry ties a rating value to its plain and its selected picture. The value is what
 * onStatusChange hands back, so it must be a member of Rating.
 */
const faces: readonly RatingFace[] = [
  { rating: 'POOR', Face: Diag_Poor, SelectedFace: Diag_Poor_Selected },
  { rating: 'OKAY', Face: Diag_Okay, SelectedFace: Diag_Okay_Selected },
  { rating: 'GOOD', Face: Diag_Good, SelectedFace: Diag_Good_Selected },
  { rating: 'GREAT', Face: Diag_Great, SelectedFace: Diag_Great_Selected },
];

/**
 * The status may be left out, as the pop-up does: there the first press ends the question, so no
 * choice has to be shown.
 */
type DiagRatingSmilyViewProps = {
  status?: Rating;
  onStatusChange: (rating: Rating) => void;
  style?: StyleProp<ViewStyle>;
};

/** How an order of lab tests went as a whole. */
export const DiagRatingSmilyView = ({ style, ...props }: DiagRatingSmilyViewProps) => (
  <RatingSmilyView {...props} faces={faces} style={[styles.row, style]} />
);

/**
 * The caller's style follows row in the array and wins where both set the same key; otherwise the
 * 80% width and the margin stay.
 */
const styles = StyleSheet.create({
  row: { width: '80%', marginHorizontal: 40 },
});
