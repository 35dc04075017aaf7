/*
 * Stores a new document so that repeated attempts end in one document and not several. Each keeper
 * shares an addition and the list of documents known before the first sending among all calls of
 * its save function. One document therefore needs one keeper, used again for every retry.
 */
import { FILE_LIMIT } from '@/common/inTime';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { saveRecord } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { createAddition } from '@/helpers/addition';
import { common } from '@/config/strings/common';
import { calendarRead, showDate } from '@/helpers/dates';
import { askWhatIsHeld, SaveError } from '@/helpers/settle';
import { fileInputs, type AttachedFile } from '../../files';
import type { Whose } from '../../whose';
import { deleteDocument } from '../changes';
import { askForDocuments, uhidToSend, type ClinicalDocument } from '../documents';

type Content = { uhid: string; name: string; files: string[] };
type Item = Content & { id: string };

const itemOf = ({ id, uhid, documentName, fileInfoList }: ClinicalDocument): Item => ({
  id,
  uhid: uhidToSend(uhid),
  name: documentName ?? '',
  files: (fileInfoList ?? []).map(({ fileName }) => fileName ?? ''),
});

/**
 * Drops the id, which what is sent does not have yet.
 */
const contentOf = ({ uhid, name, files }: Content): Content => ({ uhid, name, files });

/** Saves one document, however often it is tried. */
export function createDocumentKeeper() {
  const addition = createAddition<Content, Item>();
  let known: Item[] | undefined;

  async function save(
    client: VeloraClient,
    whose: Whose,
    title: string,
    pages: AttachedFile[],
  ): Promise<Item> {
    // The ending goes only if something stands before it: "Scan.pdf" becomes "Scan", while ".pdf"
    // stays as it is.
    const name = title.replace(/(?<=.)\.pdf$/, '');
    const fileInfoList = fileInputs(pages);
    const ask = async () => (await askForDocuments(client, whose)).map(itemOf);
    const uhid = uhidToSend(whose.profile?.uhid);
    const sent = { uhid, name, files: fileInfoList.map(({ fileName }) => fileName) };
    // Asked before the first sending and kept for later attempts. If asking fails, nothing has
    // been sent, hence notSaved, and known stays empty so that the next attempt asks again.
    known ??= await askWhatIsHeld(ask).catch((error: Error) => {
      throw new SaveError('notSaved', error.message);
    });

    async function send(): Promise<Item> {
      const { SAVE_CLINICAL_DOCUMENTS } = await import('@/graphql/documents/records/writing');
      const { data } = await saveRecord(client, SAVE_CLINICAL_DOCUMENTS, {
        addClinicalDocumentInput: {
          id: '',
          createdDate: showDate(calendarRead(), common.year_format),
          lastmodifieddate: '0',
          mobileNumber: whose.mobileNumber,
          uhid,
          uploadedVia: 'PHR',
          fileType: '',
          fileInfoList,
          source: 'hubself',
          documentName: name,
        },
      });
      return { ...sent, id: data.saveClinicalDocuments?.id ?? '' };
    }
    return addition.add({
      sent,
      known,
      ask,
      limit: FILE_LIMIT,
      // Owner, name and file names must all agree, the files in the same order.
      holds: (item, content) => isEqual(contentOf(item), content),
      send,
      // Stored pages cannot be exchanged: what an earlier attempt has left makes room for what there is now.
      async correct(earlier) {
        // The deletion comes first: if it fails, the addition and the known list stay for another
        // try. Both are then reset, so that the nested save starts afresh with a new list.
        await deleteDocument(client, whose, earlier);
        addition.done();
        known = undefined;
        return save(client, whose, title, pages);
      },
    });
  }
  return save;
}
