/*
 * Renders both text fields and drives them by press, typing, focus and blur. Fields are found by
 * the test ID that `fieldProps` builds from the placeholder, or from the label where there is no
 * placeholder.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FloatingLabelInputComponent } from './FloatingLabelInputComponent';
import { TextInputComponent } from './TextInputComponent';
import { colors } from './theme';

test('a field that takes no typing opens what it stands for', async () => {
  const open = jest.fn();
  const type = jest.fn();
  await render(
    <TextInputComponent
      placeholder="Date"
      editable={false}
      onChangeText={type}
      onPressNonEditableTextInput={open}
    />,
  );
  await fireEvent.press(screen.getByTestId('textInput-Date'));
  await userEvent.type(screen.getByTestId('textInput-Date'), '1');
  // Counted after the press and the typing, so the attempt to type must not open anything a second
  // time.
  expect(open).toHaveBeenCalledTimes(1);
  expect(type).not.toHaveBeenCalled();
});

test('a screen reader hears what belongs into the field', async () => {
  await render(<TextInputComponent label="Email" placeholder="name@email.com" />);
  // The two prefer different texts: the test ID takes the placeholder first, the accessible name
  // the label.
  expect(screen.getByTestId('textInput-name@email.com')).toHaveAccessibleName('Email');
});

test('further properties set limits but never the return key', async () => {
  await render(
    <TextInputComponent
      placeholder="Pincode"
      keyboardType="numeric"
      maxLength={10}
      textInputprops={{ maxLength: 6, returnKeyType: 'search' }}
    />,
  );
  // `textInputprops` is spread after `maxLength`, so 6 beats 10, but before the return key, which
  // follows from the numeric keyboard.
  expect(screen.getByTestId('textInput-Pincode').props).toMatchObject({
    maxLength: 6,
    returnKeyType: 'done',
  });
});

describe('a floating label', () => {
  // Functions, because the style has to be looked up afresh after every event and rerender.
  const label = () => StyleSheet.flatten(screen.getByTestId('Name').props.style);
  const field = () => screen.getByTestId('textInput-Name');

  test('rises for the focus and for text, and comes down when the field is left empty', async () => {
    const { rerender } = await render(<FloatingLabelInputComponent label="Name" value="" />);
    expect(label().top).toBe(12);
    await fireEvent(field(), 'focus', {});
    expect(label()).toMatchObject({ top: 0, color: colors.APP_GREEN });
    await rerender(<FloatingLabelInputComponent label="Name" value="Asha" />);
    await fireEvent(field(), 'blur', {});
    // The text alone now holds the label up; only the colour shows that the focus has gone.
    expect(label()).toMatchObject({ top: 0, color: colors.LIGHT_BLUE });
    await fireEvent(field(), 'focus', {});
    await rerender(<FloatingLabelInputComponent label="Name" value="" />);
    // Emptied under the focus, the label stays up until the blur brings it back to 12.
    expect(label().top).toBe(0);
    await fireEvent(field(), 'blur', {});
    expect(label().top).toBe(12);
  });

  test('shows an error in red even with the focus', async () => {
    await render(<FloatingLabelInputComponent label="Name" value="1" inputError errorMsg="Letters only" />);
    await fireEvent(field(), 'focus', {});
    expect(label().color).toBe(colors.REMOVE_RED);
    expect(StyleSheet.flatten(field().props.style).borderColor).toBe(colors.REMOVE_RED);
    expect(screen.getByText('Letters only')).toBeOnTheScreen();
  });
});
