/*
 * Holds the state of the form for adding or editing a record and hands the page what it shows and
 * calls. The form starts from the parameters; for a selected record the stored version is asked
 * for again and merged into what is on screen. Changes by the user go through functional updates
 * of one state object, section by section. Saving tidies the sections, checks them and passes them
 * on, and the saving hook can call back to merge with the latest record first.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useAllCurrentPatients } from '@/providers/patients';
import { useFamilyAnew } from '../useFamilyAnew';
import { useNewCounts } from '../useNewCounts';
import { useWhose, whomToAskFor } from '../whose';
import type { Entry } from './entry';
import type { Frame } from './kinds/kinds';
import type { AddRecordParams, RecordType } from './params';
import type { Picked } from './saving/filing';
import { useSaveRecord, type SavingOptions } from './saving/useSaveRecord';
import { problemIn, startOf, withStored, type Form, type Section } from './sections';

type Clinical = { isClinicalDocument?: boolean | null } | null | undefined;

export function useRecordForm(params: AddRecordParams, frame: Frame, options?: SavingOptions) {
  const whose = useWhose(params.allProfileClick);
  const { setCurrentPHRPatientId } = useAllCurrentPatients();
  const newCounts = useNewCounts();
  const { showVelAlert } = useUIElements();
  const client = useClient();
  const [form, setForm] = useState(() => startOf(frame.kinds, params));
  const { date, sections } = form;
  const [picked, setPicked] = useState<Picked>();
  // renew is a function declaration further down, so it can be handed over here before its text is
  // reached.
  const saving = useSaveRecord(params, whose, renew, options);

  /** The form as it would open now: another phone may have changed the record after its list has read it. */
  async function askForStart() {
    const { selectedRecord } = params;
    const [kind] = frame.kinds;
    if (!selectedRecord || !kind) return undefined;
    // Some kinds of record are recognised by their document, others by their own id; both sides of
    // the comparison below must use the same one.
    const idOf = (record: object) => kind.identify(record)[kind.isKnownByDocument ? 'documentId' : 'id'];
    const id = idOf(selectedRecord);
    const records = await kind.ask(client, whomToAskFor(whose));
    // Without the test of id, a selected record that has none would match the first listed record
    // that has none either.
    const record = records.find((one) => id && idOf(one) === id);
    return record && startOf(frame.kinds, { ...params, selectedRecord: record });
  }
  // The stored version is merged twice: into the form on screen, which may have moved on, and into
  // the copy being saved, which is returned. If the record is not found, the copy goes back as it
  // came.
  async function renew(entered: Form) {
    const start = await askForStart();
    if (!start) return entered;
    setForm((now) => withStored(now, start));
    return withStored(entered, start);
  }
  // The key is dropped once saving has begun; from then on renew does the merging.
  useLoad('', askForStart, {
    key: params.selectedRecord && !saving.hasBegun ? 'record' : '',
    onAnswer: (start) => start && setForm((now) => withStored(now, start)),
  });

  useFamilyAnew(!whose.profile);

  // Each update builds on the latest state, so several calls in a row, as in the loop of save, do
  // not overwrite one another.
  const changeSection = (type: RecordType, change: (section: Section) => Section) =>
    setForm((now) => ({
      ...now,
      sections: now.sections.map((section) => (section.kind.type === type ? change(section) : section)),
    }));
  const change = (type: RecordType, fields: Partial<Entry>) =>
    changeSection(type, (section) => ({ ...section, entry: { ...section.entry, ...fields } }));

  return {
    /** Its files are those that were digitised, and stay as they are. */
    isClinicalDocument: Boolean((params.selectedRecord as Clinical)?.isClinicalDocument),
    whose,
    date,
    setDate: (day: string) => setForm((now) => ({ ...now, date: day })),
    sections,
    picked,
    /** The hub follows a choice: it shows the new records of that profile, or of all. */
    pick(choice: Picked) {
      setPicked(choice);
      if (choice === 'ALL') setCurrentPHRPatientId(null);
      else if (choice) newCounts.load(choice.id);
    },
    isBusy: saving.isBusy,
    goBack: saving.goBack,
    change,
    set: (type: RecordType, flags: Partial<Pick<Section, 'isAnswered' | 'isOpen'>>) =>
      changeSection(type, (section) => ({ ...section, ...flags })),
    save() {
      // Kinds without a tidy step keep their entry as it is.
      const tidied = sections.map((section) => ({
        ...section,
        entry: section.kind.tidy?.(section.entry) ?? section.entry,
      }));
      // In the form only the rows go that were never filled: all else stays as it was typed.
      for (const { kind, entry } of tidied) change(kind.type, { tests: entry.tests });
      const description = problemIn(date, tidied);
      if (description) showVelAlert({ title: 'Alert!', description });
      else void saving.save({ ...form, sections: tidied }, picked);
    },
  };
}
