import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { useBackPress } from '@/components/ui/useBackPress';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import type { Whose } from '../../whose';
import { tellSaved } from '../events';
import type { AddRecordParams } from '../params';
import type { Section } from '../sections';
import { filingOf, newOwnerOf, type Picked } from './filing';
import { createKeeper } from './keeper';

export type SavingOptions = {
  /** Names the form where failures are recorded. */
  screen?: string;
  tellFailure?: () => void;
};

/** Saves what the form holds, one record after the other. */
export function useSaveRecord(
  params: AddRecordParams,
  whose: Whose,
  start: Section[],
  { screen = 'AddRecord', tellFailure = () => handleGraphQlError() }: SavingOptions = {},
) {
  const { selectedRecord, selectedRecordID, documentID, testSequence } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { isBusy, run } = useSaving(tellFailure);

  const [keepers] = useState(() =>
    start.map(({ kind, stored }) => {
      const known = selectedRecord ? kind.identify(selectedRecord) : {};
      return createKeeper(kind, {
        id: selectedRecordID ?? known.id,
        documentId: documentID ?? known.documentId,
        uhid: params.editRecord ?? known.uhid,
        files: stored.files,
      });
    }),
  );

  const goBack = () => navigation.goBack();
  useBackPress(true, goBack);

  /** Resolves with whether it worked. */
  async function attempt(operation: string, step: () => Promise<void>) {
    let hasWorked = false;
    await run(`${screen}_${operation}_PHR`, async () => {
      await step();
      hasWorked = true;
    });
    return hasWorked;
  }

  async function saveSection(section: Section, date: string, picked: Picked) {
    const { kind, stored } = section;
    const asking = { client, whose };
    const keeper = keepers[start.findIndex((one) => one.kind === kind)]!;
    const wanted = { date, entry: section.entry, owner: newOwnerOf(whose, params, picked) };
    return (
      (await attempt(kind.operation, () => keeper.lookUp(asking, wanted))) &&
      (await attempt('DELETE_MULTIPLE_HEALTH_RECORD_FILES', () => keeper.dropFiles(asking, wanted))) &&
      (await attempt(kind.operation, () =>
        keeper.save(asking, wanted, (held) => ({
          stored,
          testSequence,
          ...filingOf(whose, params, picked, held),
        })),
      ))
    );
  }

  async function saveAll(sections: Section[], date: string, picked: Picked) {
    for (const section of sections)
      if (section.isAnswered && !(await saveSection(section, date, picked))) return false;
    return true;
  }

  async function save(date: string, sections: Section[], picked: Picked) {
    if (!(await saveAll(sections, date, picked))) return;
    const [{ kind }] = start as [Section];
    tellSaved(Boolean(selectedRecord), whose, params.editRecord, kind);
    params.onRecordAdded?.();
    // A user who has left the page meanwhile stays where they are.
    if (navigation.isFocused()) goBack();
  }

  return { isBusy, save, goBack };
}
