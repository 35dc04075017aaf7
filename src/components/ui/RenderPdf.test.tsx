/*
 * Runs `RenderPdf` inside a real navigator, since it reads its route, with saving and opening of
 * files mocked. One test follows a failed document through its retry, the other the overlay from a
 * failed download to the opened file.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { openFile, saveFile } from '@/platform/files';
import { RenderPdf, type RenderPdfProps } from './RenderPdf';
import { UIElementsProvider } from './UIElements';

jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), openFile: jest.fn(async () => {}) }));

const Stack = createNativeStackNavigator();
const uri = 'https://files.test/7';

/**
 * The parameters arrive through the route, as none are given as props; `uri` comes first so that a
 * test may replace it.
 */
const show = (params: Partial<RenderPdfProps>) =>
  render(
    <UIElementsProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="RenderPdf" component={RenderPdf} initialParams={{ uri, ...params }} />
        </Stack.Navigator>
      </NavigationContainer>
    </UIElementsProvider>,
  );

test('a document that could not be drawn is loaded anew when the connection is back', async () => {
  await show({});
  screen.getByText('Document');
  await fireEvent(await screen.findByTestId('PdfDom'), 'failed');
  await screen.findByText('This document could not be opened.');
  // News makes the failed try ask for a retry, which mounts a new one and so draws the document
  // again.
  tellNews();
  expect(await screen.findByTestId('PdfDom')).toBeOnTheScreen();
});

test('downloads under a name that leads nowhere else, opens it and closes', async () => {
  const setDisplayPdf = jest.fn();
  await show({ isPopup: true, title: '../Lipid profile.pdf', setDisplayPdf });
  // The first save fails, so this alert is the one about the error, and dismissing it must not
  // close the overlay.
  jest.mocked(saveFile).mockRejectedValueOnce(new Error('No connection'));
  await userEvent.press(screen.getByTestId('button-download'));
  await userEvent.press(await screen.findByText('OK, GOT IT'));
  expect(setDisplayPdf).not.toHaveBeenCalled();

  // The empty `type` shows that the one handed to `openFile` is worked out from the name.
  const saved = { uri: 'file:///7', name: 'Lipid profile.pdf', type: '', size: 1 };
  jest.mocked(saveFile).mockResolvedValueOnce(saved);
  await userEvent.press(screen.getByTestId('button-download'));
  await screen.findByText('Downloaded : Lipid profile.pdf');
  expect(saveFile).toHaveBeenLastCalledWith(uri, 'Lipid profile.pdf');
  await userEvent.press(screen.getByText('OK, GOT IT'));
  expect(openFile).toHaveBeenCalledWith({ ...saved, type: 'application/pdf' });
  expect(setDisplayPdf).toHaveBeenCalled();
});
