/*
 * Renders the content of a sheet in which the user picks one member of the family: titles, an
 * optional link for adding a member, the list of patients and a DONE button. The choice itself is
 * kept by the parent: a row reports through onSelect, the parent passes the new patient back as
 * selected, and DONE hands that patient to onPressDone. The isForOrder flag switches on what
 * concerns an order, namely the failure banner, the gender note, the marks on the rows and the
 * checks in patientRows.
 */
import { StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle } from 'react-native';
import type { RouteName } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { News } from '@/components/ui/News';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { PatientRow } from './PatientRow';
import { patientRows, type OrderedItem } from './patientRows';

export type PatientListOverlayProps = {
  /** Selected when the sheet opens. Without one the user cannot leave by a tap beside the sheet. */
  patientSelected?: Patient | null;
  /**
   * Gets the patient held in selected when DONE is pressed; a tap on a row alone does not lead
   * here.
   */
  onPressDone: (patient: Patient) => void;
  onPressAddNewProfile?: () => void;
  onPressClose?: () => void;
  onPressAndroidBack?: () => void;
  showCloseIcon?: boolean;
  onCloseIconPress?: () => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** An empty text hides it. */
  subTitle?: string;
  /**
   * Hides the link for adding a member; when left out, the link is shown.
   */
  isAddMemberOptionDisable?: boolean;
  /** With the list of orders, patients who may not have the tests cannot be chosen. */
  source?: RouteName;
  /**
   * Lifts the age check as well as the gender check, so no row of an order is disabled.
   */
  removeAllSwitchRestrictions?: boolean;
  /**
   * Without items an order still refuses patients who are too young; only the comparison of
   * genders falls away.
   */
  skuItem?: readonly OrderedItem[];
  /**
   * Has an effect only together with isForOrder.
   */
  showGenderSkuMsg?: boolean;
  skuGender?: string;
  /** What became of the change of patient: "success" or "fail". */
  responseMessage?: string;
  refetchResult?: () => void;
  onCloseError?: () => void;
};

/**
 * Fixed height of the list outside an order, and its least height within one.
 */
const LIST_HEIGHT = 180;

type PatientSheetProps = PatientListOverlayProps & {
  isForOrder: boolean;
  /**
   * While this is undefined, no row counts as selected and DONE stays disabled.
   */
  selected?: Patient;
  onSelect: (patient: Patient) => void;
};

export function PatientSheet(props: PatientSheetProps) {
  // The default fills in only for undefined, so an empty subTitle stays empty and hides the line.
  // The title uses || instead, so an empty title is replaced by the standard text.
  const { isForOrder, selected, subTitle = diagnostics.patientTestOrderMsg } = props;
  const title = props.title || diagnostics.selectPatientNameText;
  const { allCurrentPatients } = useAllCurrentPatients();
  const { height } = useWindowDimensions();
  const rows = patientRows(allCurrentPatients, {
    isForOrder,
    isUnrestricted: props.removeAllSwitchRestrictions,
    items: props.skuItem,
  });
  // With an empty skuGender and a patientSelected of gender "FEMALE" this gives "female". If
  // neither is known, the placeholder in the note is replaced by an empty text.
  const gender = props.skuGender || props.patientSelected?.gender?.toLowerCase();

  // For an order the list may grow with the window: at a height of 920 it stops at 920 / 2.3 = 400
  // and scrolls beyond that. Rows are compared with the selection by id, so a patient object that
  // was loaded anew still counts as the same choice.
  return (
    <>
      {isForOrder && props.responseMessage === 'fail' && (
        <News role="alert" style={styles.failure}>
          <Text style={styles.failureText}>{diagnostics.patientSwitchError}</Text>
          <Touchable
            {...generateTestID('button-errorView')}
            accessibilityLabel="Close the message"
            onPress={props.onCloseError}
          >
            <Text style={styles.failureText}>X</Text>
          </Touchable>
        </News>
      )}
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <Text
            {...generateTestID('patientNameText')}
            role="heading"
            aria-level={2}
            style={[styles.title, props.titleStyle]}
          >
            {title}
          </Text>
          {!props.isAddMemberOptionDisable && (
            <Touchable
              {...generateTestID('addMemberText')}
              accessibilityLabel="Add member"
              onPress={props.onPressAddNewProfile}
            >
              <Text style={styles.link}>{diagnostics.addMemberText}</Text>
            </Touchable>
          )}
        </View>
        {!!subTitle && (
          <Text testID={diagnostics.patientTestOrderMsg} style={styles.subTitle}>
            {subTitle}
          </Text>
        )}
        {isForOrder && props.showGenderSkuMsg && (
          <InfoMessage
            isCard={false}
            containerStyle={styles.note}
            content={diagnostics.switchUhidMsg.replace('{{gender}}', gender ?? '')}
          />
        )}
        <ScrollView
          style={[
            styles.list,
            isForOrder ? { minHeight: LIST_HEIGHT, maxHeight: height / 2.3 } : styles.listCard,
          ]}
        >
          {rows.map((row) => (
            <PatientRow
              key={row.patient.id}
              row={row}
              hasMark={isForOrder}
              isSelected={row.patient.id === selected?.id}
              onSelect={props.onSelect}
            />
          ))}
        </ScrollView>
        <Button
          title="DONE"
          disabled={!selected?.id}
          onPress={() => selected && props.onPressDone(selected)}
        />
      </View>
    </>
  );
}

/**
 * Both content and list may shrink, so when room is short the list gives up height and the titles
 * and DONE keep theirs.
 */
const styles = StyleSheet.create({
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    backgroundColor: colors.FAILURE_STATUS_TEXT,
  },
  failureText: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, lineHeight: 18, color: colors.WHITE },
  content: { flexShrink: 1, padding: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { ...fonts.IBMPlexSansMedium(17), flexShrink: 1, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  subTitle: { ...fonts.IBMPlexSansRegular(12), marginTop: 6, lineHeight: 18, color: colors.SHERPA_BLUE },
  note: { marginTop: 12 },
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 12 },
  listCard: { ...viewStyles.cardViewStyle, height: LIST_HEIGHT },
});
