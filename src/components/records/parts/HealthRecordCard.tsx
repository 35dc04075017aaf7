/*
 * Lays out one record as a card: a tappable surface with up to three lines of text and a source, a
 * corner with the date or menu, and optional actions and name tag. The card holds no state of its
 * own; flags from the list decide which parts appear, and callbacks get the item back. The corner,
 * the actions and the tag are siblings of the surface, not children, so their controls are not
 * nested inside the large touch target. The text margins have to leave room for the corner, which
 * is why hasMenu goes to both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HospitalUploadPhrIcon } from '@/components/ui/icons/HospitalUploadPhrIcon';
import { SelfUploadPhrIcon } from '@/components/ui/icons/SelfUploadPhrIcon';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';
import { sourceText, tagName, type ShownRecord } from './cardTexts';
import { RecordActions } from './RecordActions';
import { RecordCorner } from './RecordCorner';
import { TagView } from './TagView';

/**
 * The item type is generic so that a list gets its own type back in its callbacks; the card itself
 * needs no more than ShownRecord.
 */
type HealthRecordCardProps<Item> = {
  /** Handed to every callback as it is. */
  item: Item;
  /** The title. */
  prescriptionName?: string;
  /** Below the title. */
  doctorName?: string;
  /** Above the title. */
  familyMember?: string;
  /**
   * Passed on to RecordCorner, for which the texts keep space at the right.
   */
  dateText?: string;
  /** The user may upload records to this list: it names who did, and offers no orders. */
  selfUpload?: boolean;
  /**
   * With selfUpload this goes through sourceText together with the item; otherwise it is shown as
   * it stands.
   */
  sourceName?: string;
  /** The user may change this record. */
  showUpdateDeleteOption?: boolean;
  /**
   * Wins over showUpdateDeleteOption where the menu is concerned, but does not change the source
   * icon.
   */
  hideUpdateDeleteOption?: boolean;
  editDeleteData?: MaterialMenuOption[];
  /** The word for the record in the question before it is deleted. */
  deleteRecordText?: string;
  /**
   * Lets the top view appear, and drops the source row unless there is a sourceName.
   */
  healthConditionCard?: boolean;
  /**
   * Ignored unless healthConditionCard is set as well.
   */
  healthCondtionCardTopView?: ReactNode;
  /** A small title, and a dashed line below it. */
  isTestReport?: boolean;
  /** The list shows the records of the whole family, so each card names whose it is. */
  allProfileSelected?: boolean;
  /**
   * Appears as a tag only together with allProfileSelected, and only if it is not empty.
   */
  firstName?: string | null;
  /**
   * Has an effect only without selfUpload, since the actions are not drawn otherwise.
   */
  showFollowUp?: boolean;
  onHealthCardPress: (item: Item) => void;
  /**
   * This and the callbacks below are optional: if one is missing, its control does nothing when
   * used.
   */
  onEditPress?: (item: Item) => void;
  onDeletePress?: (item: Item) => void;
  onFollowUpPress?: (item: Item) => void;
  onOrderTestAndMedicinePress?: (item: Item) => void;
};

/** A record in a list. */
export function HealthRecordCard<Item extends ShownRecord>(props: HealthRecordCardProps<Item>) {
  const { item, selfUpload, sourceName, firstName, isTestReport } = props;
  const isEnlarged = useIsEnlarged();
  // Both flags are needed: in a list open to uploads, a record that the user may not change still
  // gets the hospital icon.
  const isOwn = selfUpload && props.showUpdateDeleteOption;
  // Boolean turns missing flags into a plain false. With show set and hide missing the menu is
  // there; with both set it is not.
  const hasMenu = Boolean(props.showUpdateDeleteOption && !props.hideUpdateDeleteOption);
  const SourceIcon = isOwn ? SelfUploadPhrIcon : HospitalUploadPhrIcon;
  // At normal size the texts keep clear of the corner by a right margin, 112 beside a menu or 84
  // beside a date. When enlarged they use the full width, and a top padding of 44 moves them below
  // the corner instead.
  return (
    <View style={styles.card}>
      <Touchable
        {...generateTestID('button-deletePopup')}
        opacity={0.5}
        onPress={() => props.onHealthCardPress(item)}
        style={[styles.surface, isEnlarged && styles.belowCorner]}
      >
        {props.healthConditionCard && props.healthCondtionCardTopView}
        <View style={[styles.texts, !isEnlarged && (hasMenu ? styles.besideMenu : styles.besideDate)]}>
          <Line text={props.familyMember} style={styles.small} />
          <Line text={props.prescriptionName} style={[styles.title, isTestReport && styles.smallTitle]} />
          <Line text={props.doctorName} style={styles.small} />
        </View>
        {isTestReport && <View style={styles.dashes} />}
        {(!props.healthConditionCard || !!sourceName) && (
          <View style={styles.source}>
            <SourceIcon />
            <Text
              {...generateTestID(common.clicnical_document_text)}
              numberOfLines={1}
              style={styles.sourceText}
            >
              {selfUpload ? sourceText(item, sourceName) : sourceName}
            </Text>
          </View>
        )}
      </Touchable>
      <RecordCorner
        dateText={props.dateText}
        hasMenu={hasMenu}
        options={props.editDeleteData}
        deleteRecordText={props.deleteRecordText}
        editPause={isTestReport ? 200 : 0}
        onEdit={() => props.onEditPress?.(item)}
        onDelete={() => props.onDeletePress?.(item)}
      />
      {!selfUpload && (
        <RecordActions
          showFollowUp={props.showFollowUp}
          onFollowUp={() => props.onFollowUpPress?.(item)}
          onOrder={() => props.onOrderTestAndMedicinePress?.(item)}
        />
      )}
      {props.allProfileSelected && !!firstName && (
        <View style={styles.tag}>
          <TagView shortName={tagName(firstName)} />
        </View>
      )}
    </View>
  );
}

type LineProps = { text?: string; style: React.ComponentProps<typeof Text>['style'] };

/**
 * The double negation yields false and not an empty string, so no bare string ends up in a View
 * outside a Text. A missing line leaves no gap behind.
 */
const Line = ({ text, style }: LineProps) =>
  !!text && (
    <Text numberOfLines={1} style={style}>
      {text}
    </Text>
  );

/**
 * The tag reaches 12 above the card's edge and lets touches through, so it does not block what
 * lies beneath it. smallTitle changes only font and line height, and so has to come after title in
 * the style list.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginVertical: 12 },
  surface: { padding: 16, gap: 10 },
  belowCorner: { paddingTop: 44 },
  texts: { minHeight: 24, justifyContent: 'center', gap: 2 },
  besideMenu: { marginRight: 112 },
  besideDate: { marginRight: 84 },
  small: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  smallTitle: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20 },
  dashes: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: 'rgba(2, 71, 91, 0.3)' },
  source: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sourceText: { ...fonts.IBMPlexSansRegular(12), flex: 1, color: colors.SHERPA_BLUE },
  tag: { position: 'absolute', top: -12, right: 16, pointerEvents: 'none' },
});
