/*
 * Changes documents that are already stored, by deleting them or giving them another type. Both
 * hand settle a way to send the change, a way to ask for the documents, and a test that finds the
 * wished result among them.
 */
import { deletePatientLumyxMedicalRecords, saveRecord } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { settle } from '@/helpers/settle';
import { sendDeletion } from '../useRecordList';
import { ownerOf, type Whose } from '../whose';
import { askForDocuments, uhidToSend, type ClinicalDocument } from './documents';
import { storedType } from './types';

type Stored = { id: string; uhid?: string | null };

export const deleteDocument = (client: VeloraClient, whose: Whose, { id, uhid }: Stored) =>
  settle<ClinicalDocument[], boolean>({
    // The owner is looked up from the document's uhid, and an empty string goes out if there is
    // none.
    send: () =>
      sendDeletion(() =>
        deletePatientLumyxMedicalRecords(
          client,
          id,
          ownerOf(whose, { uhid })?.id ?? '',
          'CLINICAL_DOCUMENTS',
          '',
          true,
          '',
          whose.mobileNumber,
        ),
      ),
    ask: () => askForDocuments(client, whose),
    // Gives true once the id is gone, and undefined rather than false while it is still there.
    // With a and b held, deleting b gives undefined; with only a held, or nothing, it gives true.
    resultIn: (held) => held.every((document) => document.id !== id) || undefined,
    isEnding: true,
  });

/** Says what a document is. Its files and its owner stay. */
export const changeType = (client: VeloraClient, whose: Whose, { id, uhid }: Stored, type: string) =>
  settle<ClinicalDocument[], unknown>({
    async send() {
      // The mutation is loaded when it is first needed.
      const { SAVE_CLINICAL_DOCUMENTS } = await import('@/graphql/documents/records/writing');
      return saveRecord(client, SAVE_CLINICAL_DOCUMENTS, {
        addClinicalDocumentInput: {
          id,
          mobileNumber: whose.mobileNumber,
          uhid: uhidToSend(uhid),
          lastmodifieddate: '0',
          uploadedVia: 'PHR',
          fileType: type,
          fileInfoList: [],
          source: 'hubself',
        },
      });
    },
    ask: () => askForDocuments(client, whose),
    // Both types pass through storedType, so two spellings that it maps to the same value count as
    // equal.
    resultIn: (held) =>
      held.find((document) => document.id === id && storedType(document.fileType ?? '') === storedType(type)),
  });
