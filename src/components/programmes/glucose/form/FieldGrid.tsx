/*
 * Lays out the fields of a reading as a grid of boxes and lets one of them be open at a time.
 * Pressing a box stores its id in openId, which opens either the popover with that field's options
 * or the shared date picker below the grid. The choice goes to the form, which owns the values,
 * and the grid then closes the field. Which fields appear, wait or offer which options is worked
 * out from the values on each render.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { DatePicker } from '@/components/ui/DatePicker';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import type { GlucoseField } from '@/config/tables/glucoseQuestions';
import { DropDownOptionList } from './DropDownOptionList';
import { FieldBox } from './FieldBox';
import { Field, fieldsShown, isOpenTo, optionsOf, textOf } from './model';
import type { ReadingForm } from './useReadingForm';

type FieldGridProps = { fields: readonly GlucoseField[]; form: ReadingForm };

/** How the reading came about: fields that open a list of options or the wheels of a date. */
export function FieldGrid({ fields, form }: FieldGridProps) {
  const { values, notice } = form;
  // Sizes the popover: in a window 400 wide the side space is 24 and the card 344.
  const { width } = useWindowDimensions();
  const isEnlarged = useIsEnlarged();
  const [openId, setOpenId] = useState<number>();
  const close = () => setOpenId(undefined);
  // One picker serves both DAY and TIME, and openId tells which of them it is picking.
  const isPicking = openId === Field.DAY || openId === Field.TIME;

  return (
    <View style={styles.grid}>
      {fieldsShown(fields, values).map((field) => {
        const { id, heading } = field;
        const options = optionsOf(field, values);
        const text = textOf(values, id);
        const isOpen = openId === id;
        const box = (
          <FieldBox
            id={id}
            heading={heading}
            text={text}
            isOpen={isOpen}
            isDisabled={!isOpenTo(values, id) || (openId !== undefined && !isOpen && !isPicking)}
            isMissing={Boolean(notice) && !text}
            onPress={() => {
              // The notice also turns empty boxes red, so opening any field takes those marks away
              // until the next failed submit.
              form.clearNotice();
              setOpenId(id);
            }}
          />
        );
        return (
          <View key={id} style={isEnlarged ? styles.wholeRow : styles.cell}>
            {options.length ? (
              <AnchoredPopover anchor={box} isOpen={isOpen} onClose={close} sideSpace={width * 0.06}>
                <DropDownOptionList
                  options={options}
                  selectedOption={text}
                  mealDetailText={values.description}
                  textInputValue={form.describe}
                  cardContainer={{ width: width * 0.86 }}
                  onPressOption={({ value }) => {
                    form.choose(id, value);
                    // The choice is told a moment after the tap, when another field may be open.
                    setOpenId((last) => (last === id ? undefined : last));
                  }}
                />
              </AnchoredPopover>
            ) : (
              box
            )}
          </View>
        );
      })}
      <DatePicker
        isDateTimePickerVisible={isPicking}
        time={openId === Field.TIME}
        // A time that lies ahead is taken as now.
        shouldShowFutureTime={openId === Field.TIME}
        handleDatePicked={(picked) => {
          // The picker is visible only while openId is DAY or TIME, which the assertion relies on.
          // The id has to be read before close empties it.
          form.pick(openId!, picked);
          close();
        }}
        hideDateTimePicker={close}
      />
    </View>
  );
}

/**
 * Two cells take 96% of a row and space-between puts the rest between them: 350 wide gives two of
 * 168 with 14 between.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
  cell: { width: '48%' },
  wholeRow: { width: '100%' },
});
