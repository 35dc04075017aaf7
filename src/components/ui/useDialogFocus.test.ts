/*
 * Checks with plain objects in place of native views which of them TalkBack may read while dialogs
 * open and close.
 */
import { renderHook } from '@testing-library/react-native';
import { useDialogFocus } from './useDialogFocus';

/**
 * The parent's children are the very array that each view joins, so a view sees siblings drawn
 * after it too.
 */
function drawn(children: object[] = []) {
  const view = {
    read: 'auto',
    parentElement: { children },
    setNativeProps: (props: { importantForAccessibility: string }) => {
      view.read = props.importantForAccessibility;
    },
  };
  children.push(view);
  return view;
}

const open = (dialog: object) =>
  renderHook(() => useDialogFocus({ current: dialog } as unknown as Parameters<typeof useDialogFocus>[0]));

test('TalkBack reads the front dialog alone, and the page again after the last one', async () => {
  const screen: object[] = [];
  const [page, first, second] = [drawn(screen), drawn(screen), drawn(screen)];
  const read = () => [page, first, second].map((view) => view.read === 'auto');

  const below = await open(first);
  expect(read()).toEqual([false, true, false]);
  const above = await open(second);
  expect(read()).toEqual([false, false, true]);
  await above.unmount();
  // The second dialog had hidden only the first, as the page was hidden already. Closing it
  // therefore gives back the first alone, and the page waits for the first to close.
  expect(read()).toEqual([false, true, true]);
  await below.unmount();
  expect(read()).toEqual([true, true, true]);
});
