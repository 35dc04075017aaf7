/*
 * Runs the saving of a form and leaves the page once everything is stored. The first try renews
 * the form from the back end and creates one keeper per section; later tries reuse these keepers,
 * which know what has already gone through. Each answered section is then looked up, freed of
 * removed files and saved, strictly in turn, and the first failure ends the try.
 */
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
import type { Form, Section } from '../sections';
import { filingOf, newOwnerOf, type Picked } from './filing';
import { createKeeper, type Keeper } from './keeper';

export type SavingOptions = {
  /** Names the form where failures are recorded. */
  screen?: string;
  tellFailure?: () => void;
};

/** Saves what the form holds, one record after the other. */
export function useSaveRecord(
  params: AddRecordParams,
  whose: Whose,
  /** Brings the form up to what is stored now. */
  renew: (form: Form) => Promise<Form>,
  { screen = 'AddRecord', tellFailure = () => handleGraphQlError() }: SavingOptions = {},
) {
  const { selectedRecord, selectedRecordID, documentID, testSequence } = params;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { isBusy, run } = useSaving(tellFailure);

  /** Since the first try to save; they know what it has changed. */
  const [keepers, setKeepers] = useState<Keeper[]>();
  // IDs given in the parameters win over those read from the selected record. The files must come
  // from the renewed form, as the keeper takes their numbers for later deletions from them.
  const keeperOf = ({ kind, stored }: Section) => {
    const known = selectedRecord ? kind.identify(selectedRecord) : {};
    return createKeeper(kind, {
      id: selectedRecordID ?? known.id,
      documentId: documentID ?? known.documentId,
      uhid: params.editRecord ?? known.uhid,
      files: stored.files,
    });
  };

  const goBack = () => navigation.goBack();
  useBackPress(true, goBack);

  /** Resolves with whether it worked. */
  async function attempt(operation: string, step: () => Promise<void>) {
    // Turns true only after the step has resolved, so a failure that run has dealt with still
    // tells the caller to stop.
    let hasWorked = false;
    await run(`${screen}_${operation}_PHR`, async () => {
      await step();
      hasWorked = true;
    });
    return hasWorked;
  }

  async function saveSection(section: Section, keeper: Keeper, date: string, picked: Picked) {
    const { kind, stored } = section;
    const asking = { client, whose };
    const wanted = { date, entry: section.entry, owner: newOwnerOf(whose, params, picked) };
    // The order matters: the lookup may find that a lost attempt did create the record, and only
    // then do the deletion and the save get its ID. The save calls filingOf with what the keeper
    // holds at that moment, not with the opening parameters.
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

  async function saveAll({ date, sections }: Form, known: Keeper[], picked: Picked) {
    // Keepers are matched to sections by position, so unanswered sections have one too. Sections
    // saved before a failure stay saved, and their keepers skip them next time if nothing has
    // changed.
    for (const [at, section] of sections.entries())
      if (section.isAnswered && !(await saveSection(section, known[at]!, date, picked))) return false;
    return true;
  }

  async function save(entered: Form, picked: Picked) {
    const [{ kind }] = entered.sections as [Section];
    let form = entered;
    const renewFirst = async () => {
      form = await renew(entered);
    };
    if (!keepers && !(await attempt(kind.operation, renewFirst))) return;
    const known = keepers ?? form.sections.map(keeperOf);
    // Kept before anything is sent, so that a failed try leaves its keepers to the next one. If
    // renewing fails, none are kept and the next press renews again.
    setKeepers(known);
    if (!(await saveAll(form, known, picked))) return;
    tellSaved(Boolean(selectedRecord), whose, params.editRecord, kind);
    params.onRecordAdded?.();
    // A user who has left the page meanwhile stays where they are.
    if (navigation.isFocused()) goBack();
  }

  return { isBusy, hasBegun: Boolean(keepers), save, goBack };
}
