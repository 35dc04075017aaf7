/*
 * Shows one record as a card: a pressable surface with portrait and texts, a corner with date and
 * menu, and a row of buttons. contentOf supplies the record's fields, some used by the card itself
 * and the rest passed on to Artefacts. Which buttons and menu appear depends on the record and the
 * props, and the card keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ConsultationYellow } from '@/components/ui/icons/ConsultationYellow';
import { ConsultRxRed } from '@/components/ui/icons/ConsultRxRed';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';
import { tagName } from '../parts/cardTexts';
import { RecordCorner } from '../parts/RecordCorner';
import { TagView } from '../parts/TagView';
import { Artefacts } from './Artefacts';
import { CardActions } from './CardActions';
import { contentOf, type Consultation } from './model';

type NewPrescriptionCardProps = {
  /** Handed to every callback as it is. */
  item: Consultation;
  editDeleteData: MaterialMenuOption[];
  /** Shown as the title. */
  doctorName: string;
  /**
   * Ready for display; the screen passes an empty text for a record without a date.
   */
  dateText: string;
  /**
   * The exact text 'Self Upload' also selects the portrait, so a translated or reworded source
   * would change the picture. An empty text leaves the line out.
   */
  sourceName: string;
  /** The word for the record in the question before it is deleted. */
  deleteRecordText?: string;
  showOrderMeds: boolean;
  /** The list shows the records of the whole family, so each card names whose it is. */
  allProfileClick: boolean;
  onHealthCardPress: (item: Consultation) => void;
  onEditPress: (item: Consultation) => void;
  onDeletePress: (item: Consultation) => void;
  /**
   * Reachable only if the record enables follow-up and has a doctorId, which the next screen is
   * opened with.
   */
  onFollowUpPress: (item: Consultation) => void;
  onOrderTestAndMedicinePress: (item: Consultation) => void;
};

/** What came of one consultation, or a prescription that the user added. */
export function NewPrescriptionCard({ item, doctorName, sourceName, ...props }: NewPrescriptionCardProps) {
  // A record without main content gives {}, so each of these may be undefined. The title uses the
  // doctorName of the props, which carries the list's fallback, and not the field of the same name
  // left in content.
  const { userName, textOnCard, isModificationAllowed, ...content } = contentOf(item);
  // Normally the title leaves 84 free on its right for the corner. When enlarged, the surface
  // starts 44 down instead, and the title gets the full width.
  const isEnlarged = useIsEnlarged();
  // The corner and the buttons are siblings of the pressable surface, not its children. The area
  // around the buttons therefore needs its own handler to open the record as the surface does.
  return (
    <View style={styles.card}>
      <Touchable
        {...generateTestID('button-deletepopup')}
        opacity={0.5}
        onPress={() => props.onHealthCardPress(item)}
        style={[styles.surface, isEnlarged && styles.belowCorner]}
      >
        <Portrait isOwn={sourceName === 'Self Upload'} photo={content.doctorPhotoUrl} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.title, !isEnlarged && styles.besideCorner]}>
            {doctorName}
          </Text>
          {!!sourceName && <Text style={styles.source}>{sourceName}</Text>}
          {!!textOnCard && (
            <View style={styles.part}>
              <Text numberOfLines={1} style={styles.about}>
                {textOnCard}
              </Text>
            </View>
          )}
          <Artefacts content={content} />
        </View>
      </Touchable>
      <RecordCorner
        dateText={props.dateText}
        hasMenu={Boolean(isModificationAllowed)}
        options={props.editDeleteData}
        deleteRecordText={props.deleteRecordText}
        onEdit={() => props.onEditPress(item)}
        onDelete={() => props.onDeletePress(item)}
      />
      <TouchArea onPress={() => props.onHealthCardPress(item)}>
        <CardActions
          onFollowUp={
            content.isEnableFollowUp && content.doctorId ? () => props.onFollowUpPress(item) : undefined
          }
          onOrder={props.showOrderMeds ? () => props.onOrderTestAndMedicinePress(item) : undefined}
        />
      </TouchArea>
      {props.allProfileClick && !!userName && (
        <View style={styles.tag}>
          <TagView shortName={tagName(userName)} />
        </View>
      )}
    </View>
  );
}

/**
 * The order decides: a self upload keeps its own icon even if the record has a photo, and an empty
 * photo address falls through to the general icon.
 */
function Portrait({ isOwn, photo }: { isOwn: boolean; photo?: string | null }) {
  if (isOwn) return <ConsultRxRed style={styles.portrait} />;
  if (photo) return <CachedImage source={{ uri: photo }} style={[styles.portrait, styles.photo]} />;
  return <ConsultationYellow style={styles.portrait} />;
}

/**
 * The photo's radius of 15 is half the portrait's 30, which makes it round; change them together.
 * The tag sits 12 above the card's edge, within the vertical margin, and lets presses through to
 * what lies under it.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 12 },
  surface: { flexDirection: 'row', gap: 12, padding: 16 },
  portrait: { width: 30, height: 30 },
  photo: { borderRadius: 15 },
  texts: { flex: 1, gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  besideCorner: { marginRight: 84 },
  belowCorner: { paddingTop: 44 },
  source: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  part: { marginTop: 6, paddingTop: 10, borderTopWidth: 0.5, borderTopColor: 'rgba(2, 71, 91, 0.2)' },
  about: {
    ...fonts.IBMPlexSansRegular(12),
    paddingVertical: 4,
    paddingHorizontal: 8,
    lineHeight: 18,
    fontStyle: 'italic',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE_GREY,
  },
  tag: { position: 'absolute', top: -12, right: 16, pointerEvents: 'none' },
});
