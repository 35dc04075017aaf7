/*
 * Shows the day and the time of the prick as two buttons that share one picker. A press notes
 * which part is being picked, and that opens the picker in the matching mode. The moment itself
 * belongs to the parent: the picked date goes out through onPick, and the texts follow from the
 * prickedAt that comes back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DatePicker } from '@/components/ui/DatePicker';
import { ChevronBottomIcon } from '@/components/ui/icons/ChevronBottomIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { digitalTherapeutics } from '@/config/strings/glucose';
import { generateTestID } from '@/helpers/testId';
import { prickTexts } from '../time';

type Part = 'day' | 'time';
/**
 * The callback gets a full Date for either part, so the receiver has to decide which half of it
 * counts.
 */
type PrickFieldsProps = { prickedAt: number; onPick: (part: Part, picked: Date) => void };

/** The day and the time of the prick. */
export function PrickFields({ prickedAt, onPick }: PrickFieldsProps) {
  // Undefined means that the picker is closed, so no second flag is needed that could disagree.
  const [picking, setPicking] = useState<Part>();
  const { date, time } = prickTexts(prickedAt);
  // The const assertion keeps 'day' and 'time' as literal types; as plain strings they would not
  // fit setPicking.
  const fields = [
    ['day', digitalTherapeutics.dateTxt, date],
    ['time', digitalTherapeutics.timeTxt, time],
  ] as const;
  return (
    <View style={styles.fields}>
      {fields.map(([part, label, text]) => (
        <Touchable
          key={part}
          {...generateTestID(`button-${label}`)}
          onPress={() => setPicking(part)}
          style={styles.field}
        >
          <Text style={styles.label}>{label}</Text>
          <View style={styles.row}>
            <Text style={styles.text}>{text}</Text>
            <ChevronBottomIcon style={styles.arrow} />
          </View>
        </Touchable>
      ))}
      <DatePicker
        isDateTimePickerVisible={Boolean(picking)}
        time={picking === 'time'}
        // A time that lies ahead is taken as now.
        shouldShowFutureTime={picking === 'time'}
        handleDatePicked={(picked) => {
          // Closing first does no harm to the next line, as picking keeps its value for the whole
          // of this render.
          setPicking(undefined);
          // The picker is visible only while a part is set, hence the assertion.
          onPick(picking!, picked);
        }}
        hideDateTimePicker={() => setPicking(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: 16 },
  field: { flex: 1, gap: 4, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.Grey4 },
  label: { ...fonts.IBMPlexSansRegular(12), color: colors.Grey1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.Grey1 },
  arrow: { width: 16, height: 16 },
});
