/*
 * Plays the clinical document screens in a real stack, from taking photos to deleting, and checks
 * the outcome by asking the back end again. Start stays at the bottom of the stack and lends its
 * navigation, client and whose to the helpers through app. Connection trouble is played by
 * replacing the global fetch, which is put back after each test. A test has to call start first,
 * since app is empty until then.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import { stackRules } from '@/app/navigation/stackRules';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Text } from '@/components/ui/Text';
import { saveRecord } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { SAVE_CLINICAL_DOCUMENTS } from '@/graphql/documents/records/writing';
import { subscribe } from '@/platform/bus';
import { disturb, showTo } from '../../../../jest/showScreen';
import { bill, prescription } from '../form/kinds/documents';
import { useWhose, whomToAskFor } from '../whose';
import { ClinicalDocumentPreview } from './capture/ClinicalDocumentPreview';
import { deleteDocument } from './changes';
import { askForDocuments } from './documents';
import { AddClinicalDocumentDetails } from './edit/AddClinicalDocumentDetails';
import { ClinicalDocumentListing } from './list/ClinicalDocumentListing';
import { ClinicalDocumentImageReview } from './review/ClinicalDocumentImageReview';
import { digitisedScreen } from './review/digitised';
import { passTime } from '../../../../jest/passTime';

// The content of a file is its own address in base64, so a stored page can be recognised by its
// text: "first" goes out as "Zmlyc3Q=".
jest.mock('@/platform/files', () => ({ readBase64: async (uri: string) => btoa(uri) }));
/**
 * Jest lifts the mocks above the imports and lets them refer to outer variables whose names begin
 * with mock. Each photo takes the next entry, and the list is not refilled between tests.
 */
const mockPhotos = ['first', 'second', 'third'];
jest.mock('@/platform/photos', () => ({
  askForCamera: async () => true,
  takePhoto: async () => [{ uri: mockPhotos.shift(), name: '', type: 'image/jpeg', size: 9 }],
  shrinkPhoto: async (photo: object) => photo,
}));
/**
 * Alerts are counted and not shown. A call is how these tests notice that the user was told of a
 * failure.
 */
const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
// The void keeps the hook from returning the mock, as Jest expects a hook to return nothing or a
// promise.
beforeEach(() => void told.mockClear());

const Stack = createNativeStackNavigator();
const useApp = () => ({
  navigation: useNavigation<NavigationProp<ParamListBase>>(),
  client: useClient(),
  whose: useWhose(true),
});
let app: ReturnType<typeof useApp>;

function Start() {
  const current = useApp();
  // Without a list of dependencies this runs after every render of Start, so app follows changes
  // of the client and the family.
  useEffect(() => {
    app = current;
  });
  return <Text>start</Text>;
}

const Screens = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={stackRules}>
    <Stack.Screen name="Start" component={Start} />
    <Stack.Screen name="ClinicalDocumentPreview" component={ClinicalDocumentPreview} />
    <Stack.Screen name="ClinicalDocumentListing" component={ClinicalDocumentListing} />
    <Stack.Screen name="ClinicalDocumentImageReview" component={ClinicalDocumentImageReview} />
    <Stack.Screen name="AddClinicalDocumentDetails" component={AddClinicalDocumentDetails} />
  </Stack.Navigator>
);

async function start(mobile: string) {
  await showTo(mobile, Screens);
  await screen.findByText('start');
}
const open = (name: string, params: object) => act(async () => app.navigation.navigate(name, params));
const press = async (name: string) => fireEvent.press(await screen.findByTestId(`button-${name}`));
const documents = () => askForDocuments(app.client, app.whose);

/**
 * The real fetch is remembered here, before any test replaces it. The replacements below call it
 * too.
 */
const send = globalThis.fetch;
const reconnect = () => void (globalThis.fetch = send);
afterEach(reconnect);

/** Loses the connection once the next document has arrived. */
function cutAfterSaving() {
  let isCut = false;
  globalThis.fetch = async (address, init) => {
    // Once cut, requests do not even leave the phone.
    const answer = isCut ? undefined : await send(address, init);
    // Set after the answer has come: the document has reached the back end, but its own answer is
    // lost as well. The app cannot tell this from a document that did not arrive.
    isCut ||= String(init?.body).includes('mutation saveClinicalDocuments');
    if (isCut || !answer) throw new TypeError('Network request failed');
    return answer;
  };
}

/** Keeps the documents from coming until the returned function is called, which tells how often they were asked for. */
function holdList() {
  const { promise, resolve } = Promise.withResolvers<void>();
  let count = 0;
  globalThis.fetch = async (address, init) => {
    // Other requests pass straight through, so a deletion can finish while the list is waiting.
    if (String(init?.body).includes('getClinicalDocuments')) {
      count++;
      await promise;
    }
    return send(address, init);
  };
  // The count is read before the waiting requests go on, so it tells how many were asked for up to
  // this call.
  return () => {
    resolve();
    return count;
  };
}

test('a document holds the photos that were kept, and is added once however often it is tried', async () => {
  const asked = jest.fn();
  const forget = subscribe(PubSubTypes.Navigation, asked);
  await start('9800013101');
  const before = await documents();
  await open('ClinicalDocumentPreview', { allProfileClick: true });
  await press('Take A Photo');
  await press('keepPhoto');
  // OK on an empty name must leave the popup open, which is why the field can be found again two
  // lines below.
  await fireEvent.changeText(await screen.findByTestId('textInput-fileName'), '');
  await press('OK');
  await fireEvent.changeText(screen.getByTestId('textInput-fileName'), 'Discharge');
  await press('OK');
  await press('CLICK MORE PHOTOS');
  await press('Take A Photo');
  // The second photo is taken and dropped, so it must be missing from the stored pages at the end.
  await press('removePhoto');

  cutAfterSaving();
  await press('SAVE');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  reconnect();
  // Nothing was navigated to after the failure: the user is still on the page, with the pages to
  // try again.
  expect(asked).not.toHaveBeenCalled();
  passTime();
  await press('CLICK MORE PHOTOS');
  await press('Take A Photo');
  await press('keepPhoto');
  await press('OK');
  // The document has two pages now, while the lost attempt stored one. The keeper has to replace
  // that one and not add a second document.
  await press('SAVE');
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(1));
  expect(asked.mock.calls[0]).toMatchObject([
    { name: 'ClinicalDocumentListing', params: { allProfileClick: true } },
  ]);
  forget();

  const known = before.map(({ id }) => id);
  // Comparing by id leaves just what this test has added. The match below is with a list of one,
  // so a leftover of the first attempt would fail it.
  const added = (await documents()).filter(({ id }) => !known.includes(id));
  // Nobody's records had been chosen.
  expect(added).toMatchObject([{ uhid: null }]);
  const files = added[0]!.fileInfoList!.map(async ({ file_Url }) => (await fetch(file_Url!)).text());
  // The order counts as well: the third photo follows the first.
  expect(await Promise.all(files)).toEqual(['first', 'third']);
});

test('a document of a relative can be told to be a bill and stays theirs, and is deleted at a tap', async () => {
  await start('9800013102');
  const relative = app.whose.family[1]!;
  // The document is put straight into the back end, as this test is about changing it and not
  // about taking photos.
  await saveRecord(app.client, SAVE_CLINICAL_DOCUMENTS, {
    addClinicalDocumentInput: {
      mobileNumber: app.whose.mobileNumber,
      uhid: relative.uhid,
      documentName: 'Pharmacy',
      fileInfoList: [{ fileName: 'a.pdf', mimeType: 'application/pdf', content: 'YQ==' }],
    },
  });
  const stored = async () => (await documents()).find(({ documentName }) => documentName === 'Pharmacy');
  await open('ClinicalDocumentListing', { allProfileClick: true });
  await screen.findByText('Past 7 days');
  await fireEvent.press(await screen.findByText('Pharmacy'));
  await press('edit');
  await press('Bills');
  await press('EDIT RECORD');
  await screen.findByText('Bill');
  // The empty object stands for one page with any content: changing the type sends no files, yet
  // the page must still be there, and so must the owner.
  expect(await stored()).toMatchObject({ uhid: relative.uhid, fileType: 'Bill', fileInfoList: [{}] });

  await press('filter');
  await press('Test Report');
  await press('APPLY');
  // The document is a bill now, so the filter for test reports must hide it.
  expect(screen.queryByText('Pharmacy')).toBeNull();
  await press('filter');
  await press('Bills');
  await press('APPLY');
  await fireEvent.press(await screen.findByText('Pharmacy'));

  // The back end answers but refuses. The user must be told once, and the document must stay open.
  const refusal = { data: { deletePatientLumyxMedicalRecord: { status: false } } };
  const accept = disturb('mutation deletePatientLumyxMedicalRecord', () => refusal);
  await press('delete');
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  accept();
  expect(screen.getByText('UPLOADED DOCUMENTS')).toBeOnTheScreen();
  // Holding the list back makes the moment visible in which the document is closed and the listing
  // is still loading.
  const letListCome = holdList();
  await press('delete');
  await waitFor(() => expect(screen.queryByText('UPLOADED DOCUMENTS')).toBeNull());
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // One request for the documents had gone out by then, and this call also lets it through.
  expect(letListCome()).toBe(1);
  await screen.findByText('Camp at the office');
  expect(screen.queryByText('Pharmacy')).toBeNull();
  // The back end is asked as well, since a list without the document could merely be hiding it.
  expect(await stored()).toBeUndefined();
});

test('a document that was deleted on another phone meanwhile is gone at a tap, too', async () => {
  await start('9800013104');
  await open('ClinicalDocumentListing', { allProfileClick: true });
  await fireEvent.press(await screen.findByText('Travel insurance'));
  const { id } = (await documents()).find(({ documentName }) => documentName === 'Travel insurance')!;
  // Deletes behind the back of the open screen, which goes on showing the document.
  await deleteDocument(app.client, app.whose, { id });
  await press('delete');
  await waitFor(() => expect(screen.queryByText('UPLOADED DOCUMENTS')).toBeNull());
  // The wished result was there already, so the tap must close the document without an alert.
  expect(told).not.toHaveBeenCalled();
});

test('what a document has become is looked for among the records of its type', async () => {
  await start('9800013103');
  const { client, whose } = app;
  for (const [type, kind] of [
    ['Bill', bill],
    ['Prescription', prescription],
  ] as const) {
    // The first record of each kind lends its document id, and the screen found for that id must
    // receive the very same record.
    const [record] = await kind.ask(client, whomToAskFor(whose));
    const fileTypeId = kind.identify(record!).documentId!;
    const [, params] = await digitisedScreen(client, whose, { documentType: type, fileTypeId });
    expect(params).toMatchObject({ data: record });
  }
  // Only the name of the screen is looked at here, not its parameters.
  const reportScreen = async (documentType: string, source: string) =>
    (await digitisedScreen(client, whose, { documentType, source, fileTypeId: '7' }))[0];
  expect(await reportScreen('LabTest', 'HubSelf')).toBe('SelfReportDetailsScreen');
  expect(await reportScreen('LabTest', 'Hospital')).toBe('TestReportViewScreen');
  // A source of one's own is not enough for the other screen: a bill still opens the general one.
  expect(await reportScreen('Bill', 'self')).toBe('TestReportViewScreen');

  const [camp] = await documents();
  // The fileTypeId handed over is out of date on purpose. The document chosen by selectedID must
  // be looked up again and its present fileTypeId used.
  const [, current] = await digitisedScreen(client, whose, { selectedID: camp!.id, fileTypeId: 'earlier' });
  expect(current).toMatchObject({ healthrecordId: camp!.fileTypeId });
});
