import { fireEvent, screen, waitFor } from '@testing-library/react-native';

/** Presses a button as soon as a user can: until a page of the help desk has what it needs, a loader covers it. */
export async function press(name: string | RegExp) {
  const button = await waitFor(() => {
    expect(screen.queryByLabelText('Loading')).toBeNull();
    return screen.getAllByRole('button', { name })[0]!;
  });
  await fireEvent.press(button);
}
