/*
 * Shows text fields, pickers, menus and radio items as controlled components, whose values live in
 * the state of Inputs. Several controls share one value on purpose of comparison: what is typed or
 * chosen in one is passed to the others on the next render. The two fields that cannot be edited
 * open the same DatePicker, which hands its result back to both.
 */
import { useState } from 'react';
import { DatePicker } from '@/components/ui/DatePicker';
import { DropDown } from '@/components/ui/DropDown';
import { FloatingLabelInputComponent } from '@/components/ui/FloatingLabelInputComponent';
import { BlueTick } from '@/components/ui/icons/BlueTick';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { RadioSelectionItem } from '@/components/ui/RadioSelectionItem';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { Section } from './Section';

const relations = ['Self', 'Mother', 'Father', 'Daughter', 'Son', 'Other'].map((value) => ({
  key: value,
  value,
}));
/**
 * The entries differ in shape: two have no relation, and one name is long enough to strain the
 * layout. The last is an ordinary option here, so choosing it sets `person` to 'new' and the field
 * reads '+add Member'.
 */
const family = [
  { key: 'ALL', value: 'All' },
  { key: '1', value: 'Asha Rao', relation: 'Self', isPrimary: true },
  { key: '2', value: 'Somebody with a very long name indeed', relation: 'Grandmother', isPrimary: true },
  { key: 'new', value: '+add Member' },
];

export function Inputs() {
  const [text, setText] = useState('');
  // Shared by the first menu and the radio items, and holding the text itself. The radio items
  // cover just the first two relations, so choosing 'Father' in the menu leaves both of them
  // unselected.
  const [relation, setRelation] = useState('Mother');
  // Holds the key, not the name, because the field looks the name up in `family`: '1' gives 'Asha
  // Rao'. A key that is not in the list would leave the field without a value.
  const [person, setPerson] = useState('1');
  // Months count from zero, so this is 17 May 1990, 9:30 local time. The fields show it as 'Thu
  // May 17 1990' and, from the first five characters of the time text, '09:30'.
  const [date, setDate] = useState(new Date(1990, 4, 17, 9, 30));
  // Tells both whether the picker is open and what it picks: undefined means closed, and 'time'
  // switches it from date to time.
  const [picking, setPicking] = useState<'date' | 'time'>();
  return (
    <Section title="Inputs and pickers">
      <TextInputComponent
        label="Name"
        placeholder="First name"
        value={text}
        onChangeText={setText}
        showDrPrefix
      />
      <TextInputComponent
        label="Date of birth"
        value={date.toDateString()}
        editable={false}
        onPressNonEditableTextInput={() => setPicking('date')}
        icon={<DropdownGreen />}
      />
      <TextInputComponent
        label="Time"
        value={date.toTimeString().slice(0, 5)}
        editable={false}
        onPressNonEditableTextInput={() => setPicking('time')}
      />
      <DatePicker
        isDateTimePickerVisible={Boolean(picking)}
        time={picking === 'time'}
        date={date}
        handleDatePicked={(picked) => {
          // Date and time are parts of one Date, so the picked value replaces both, whichever
          // field opened the picker.
          setDate(picked);
          // Visibility follows from `picking`, so without this the picker would still be told to
          // be visible after a choice.
          setPicking(undefined);
        }}
        hideDateTimePicker={() => setPicking(undefined)}
      />
      <FloatingLabelInputComponent label="First Name *" value={text} onChangeText={setText} />
      <FloatingLabelInputComponent label="Filled" value="Asha" icon={<BlueTick />} />
      <FloatingLabelInputComponent
        label="Email"
        value="asha@"
        inputError
        errorMsg="Enter a valid e-mail address"
      />
      <MaterialMenu
        options={relations}
        selectedText={relation}
        selectedTextStyle={{ color: '#00b38e' }}
        onPress={(option) => setRelation(option.value)}
      >
        <TextInputComponent label="Relation" value={relation} editable={false} icon={<DropdownGreen />} />
      </MaterialMenu>
      <MaterialMenu
        options={family}
        showProfilePic
        isFromHealthRecordsHome
        selectedText={person}
        onPress={(option) => setPerson(option.key)}
      >
        <TextInputComponent
          label="Profile"
          value={family.find(({ key }) => key === person)?.value}
          editable={false}
          icon={<DropdownGreen />}
        />
      </MaterialMenu>
      <DropDown options={[{ optionText: 'Camera' }, { optionText: 'Gallery', icon: <BlueTick /> }]} />
      {relations.slice(0, 2).map(({ value }) => (
        <RadioSelectionItem
          key={value}
          title={value}
          showMultiLine
          subtitle="Who is this to you?"
          isSelected={value === relation}
          showEditIcon
          onPress={() => setRelation(value)}
        />
      ))}
    </Section>
  );
}
