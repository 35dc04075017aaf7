/*
 * Checks both ways in which a tap opens a file: a picture leads to another route, a PDF to an
 * overlay that can be closed again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/common/routes';
import { showWidget, whereItLed } from '../../../../jest/showWidget';
import { FilePreview } from './FilePreview';

test('a picture opens on a page of its own, a document over the record', async () => {
  // Each address tests the rule for the kind: the first has .pdf only in its query and stays a
  // picture, the second has it in capitals before a query and is a document.
  const [photo, report] = ['https://files.test/7?name=scan.pdf', 'https://files.test/report.PDF?key=1'];
  await showWidget(
    '9800000443',
    () => (
      <>
        <FilePreview url={photo} fileName="scan.jpg" />
        <FilePreview url={report} />
      </>
    ),
    [AppRoutes.ImageSliderScreen],
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Open scan.jpg' }));
  expect(await whereItLed()).toEqual([AppRoutes.ImageSliderScreen, { images: [photo], heading: 'scan.jpg' }]);

  await fireEvent.press(screen.getByRole('button', { name: 'Open Document.pdf' }));
  await fireEvent.press(await screen.findByTestId('button-crossUp'));
  expect(screen.queryByTestId('button-crossUp')).toBeNull();
});
