/*
 * Exercises useRecordList inside a small mounted component, covering deletion, reloading and loads
 * that fail. After each render the component copies the hook's result to `current`, from which the
 * tests read entries and call `remove` or `reload` within `act`. Alerts are caught by a spy that
 * is cleared before each test, so the counts of alerts belong to one test alone. Faults are set
 * with `disturb` for a named operation, and the function it returns is called before the calls
 * that should succeed.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import { Text } from '@/components/ui/Text';
import { getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import { useAllCurrentPatients } from '@/providers/patients';
import { disturb, showTo } from '../../../jest/showScreen';
import { useRecordList } from './useRecordList';

const told = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => void told.mockClear());

let current: ReturnType<typeof useRecords>;

function useRecords(allProfileClick: boolean) {
  const list = useRecordList({
    screen: 'BillScreen',
    allProfileClick,
    // Fetches two kinds and joins them, bills first, with a missing list counting as empty. It
    // does not look at an error code, so a failure has to come from the call beneath it.
    async ask(client, { patientId, allProfile, mobileNumber }) {
      const kinds = ['MEDICALBILL' as const, 'MEDICALINSURANCE' as const];
      // As a tuple this can be spread into separate positional arguments with their types intact.
      const whose = [allProfile, mobileNumber] as const;
      const data = await getPatientLumyxMedicalRecordsApi(client, patientId, kinds, '', ...whose);
      const { medicalBills, medicalInsurances } = data.getPatientLumyxMedicalRecords_V3 ?? {};
      return [...(medicalBills?.response ?? []), ...(medicalInsurances?.response ?? [])];
    },
    idOf: ({ id }) => id,
  });
  return { ...list, ...useAllCurrentPatients() };
}

async function open(mobile: string, allProfileClick = false) {
  function List() {
    const list = useRecords(allProfileClick);
    // Without a dependency list the effect runs after each render, so `current` is never older
    // than what shows. Tests must read it anew after an `act`, since an object kept from before
    // holds the old entries.
    useEffect(() => {
      current = list;
    });
    return <Text>{list.isLoading ? 'loading' : 'loaded'}</Text>;
  }
  await showTo(mobile, List);
  await screen.findByText('loaded');
}

/**
 * Looks the record up among the entries showing now, so the source must be present. The `act` lets
 * the state changes that follow a deletion settle before the result is returned.
 */
async function remove(source: string, type: 'MEDICALBILL' | 'MEDICALINSURANCE') {
  const record = current.entries.find((one) => one.source === source)!;
  let isGone: boolean | undefined;
  await act(async () => {
    isGone = await current.remove(record, type);
  });
  return isGone;
}

test('a deleted record is gone, also when the answer is lost; a refused deletion is said', async () => {
  await open('9805100005', true);
  const count = current.entries.length;
  expect(await remove('Hospital', 'MEDICALBILL')).toBe(false);
  expect(told).toHaveBeenCalledTimes(1);
  // A refusal leaves the list whole, because an id is hidden only once the deletion counts as
  // done.
  expect(current.entries).toHaveLength(count);

  // The deletion happens but its answer never arrives. The list is then asked for again, and since
  // the id is missing there, the result is true and no second alert appears.
  const reconnect = disturb('mutation deletePatientLumyxMedicalRecord', 'lostAnswer');
  expect(await remove('self', 'MEDICALINSURANCE')).toBe(true);
  reconnect();
  await waitFor(() => expect(current.entries).toHaveLength(count - 1));
  expect(told).toHaveBeenCalledTimes(1);
});

test('after a deletion the list loads again, and what is deleted stays gone when that fails', async () => {
  await open('9805100006', true);
  const count = current.entries.length;
  // Only the query is disturbed, so the deletion succeeds and the reload after it fails. The
  // earlier answer is still held, and the deleted id is filtered out of it, which gives `count -
  // 1`.
  const reconnect = disturb('getPatientLumyxMedicalRecords_V3', 'noConnection');
  expect(await remove('self', 'MEDICALINSURANCE')).toBe(true);
  await waitFor(() => expect(current.hasFailed).toBe(true));
  expect(current.entries).toHaveLength(count - 1);
  reconnect();
});

const failed = { medicalBills: { response: [], errorCode: 500 } };

test.each([
  ['9800000442', 'noConnection' as const],
  ['9800000449', () => ({ data: { getPatientLumyxMedicalRecords_V3: failed } })],
])(
  'a list that cannot be loaded says so, and shows no records of somebody else (%s)',
  async (mobile, fault) => {
    await open(mobile);
    // Without records at the start, the empty list expected later would prove nothing.
    expect(current.entries.length).toBeGreaterThan(0);
    const reconnect = disturb('getPatientLumyxMedicalRecords_V3', fault);
    const relative = current.allCurrentPatients.find(({ id }) => id !== current.whose.chosen?.id)!;
    // Another profile changes the key of the load, so the entries of the former one must not
    // remain when the new load fails.
    await act(async () => current.setCurrentPHRPatientId(relative.id));
    await waitFor(() => expect(current).toMatchObject({ hasFailed: true, entries: [] }));
    expect(told).toHaveBeenCalledTimes(1);
    reconnect();
    await act(async () => current.reload());
    await waitFor(() => expect(current).toMatchObject({ hasFailed: false, isLoading: false }));
  },
);
