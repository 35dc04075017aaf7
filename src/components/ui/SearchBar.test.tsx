/*
 * Covers both forms of the bar: the field, whose cross depends on focus, and the static button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBar } from './SearchBar';

const field = () => screen.getByTestId('textInput-Search tests & packages');

test('offers to empty a text only while it is being written', async () => {
  const clear = jest.fn();
  const focused = jest.fn();
  const change = jest.fn();
  await render(
    <SearchBar
      searchText="CBC"
      onSearchTextChange={change}
      onPressCrossIcon={clear}
      setSearchFocus={focused}
      customCross
    />,
  );
  // There is a text, but without focus no cross.
  expect(screen.queryByText('X')).toBeNull();
  await fireEvent(field(), 'focus');
  await fireEvent.press(screen.getByText('X'));
  expect(clear).toHaveBeenCalledTimes(1);
  await fireEvent.changeText(field(), 'CBC?');
  expect(change).toHaveBeenCalledWith('CBC?');
  // The caller kept `searchText` as it was, so the field still holds the old text: typing only
  // asks for a change.
  expect(field()).toHaveProp('value', 'CBC');
  await fireEvent(field(), 'blur');
  expect(screen.queryByText('X')).toBeNull();
  // One call for each change of focus, in order; pressing the cross adds none.
  expect(focused.mock.calls).toEqual([[true], [false]]);
});

test('a static bar is a button', async () => {
  const open = jest.fn();
  await render(<SearchBar staticBar placeholder="Find a test" onPressSearch={open} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Find a test' }));
  expect(open).toHaveBeenCalledTimes(1);
});
