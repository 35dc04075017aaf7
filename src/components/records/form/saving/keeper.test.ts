/*
 * Checks, with a client that only notes what it is sent, that the numbers of stored files are
 * worked out anew after each deletion.
 */
import type { VeloraClient } from '@/graphql/client/client';
import { storedFiles } from '../../files';
import { emptyEntry } from '../entry';
import { bill } from '../kinds/documents';
import { createKeeper } from './keeper';

test('a stored file is deleted by the number that it has on record', async () => {
  const sent: unknown[] = [];
  const client = {
    async mutate({ variables }: { variables: { deleteMultipleHealthRecordFilesInput: object } }) {
      sent.push(variables.deleteMultipleHealthRecordFilesInput);
      return { data: { deleteMultipleHealthRecordFiles: { status: true } } };
    },
  } as unknown as VeloraClient;
  const files = storedFiles([{ index: 1 }, { index: 2 }, { index: 3 }]);
  const keeper = createKeeper(bill, { id: '7', files });
  const keep = (...kept: typeof files) =>
    keeper.dropFiles(
      { client, whose: { family: [], isAll: false } },
      { date: '', entry: { ...emptyEntry, files: kept } },
    );
  // The second file goes first, by its index 2. The keeper then holds the first and third files,
  // and the third now takes position 1, whose number in the list of places is again 2.
  await keep(files[0]!, files[2]!);
  // The third has moved up to the place of the second.
  await keep(files[0]!);
  expect(sent).toMatchObject([{ fileIndexArray: [2] }, { fileIndexArray: [2] }]);
});
