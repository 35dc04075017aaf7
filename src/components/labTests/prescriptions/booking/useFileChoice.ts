import { useRef } from 'react';
import { readPicked } from '@/components/shared/prescriptions/upload/pick';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { showAlert } from '@/platform/alerts';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender } from '@/platform/logging';
import type { HeldFile } from './types';

type Refusal = [title: string, text: string];

type FileChoice = {
  /** Names the choice in the error log, which also tells when nothing was chosen. Photos that are taken have none. */
  issue?: string;
  /** Opens the system's picker; resolves with no file if the user has changed their mind. */
  pick: () => Promise<LocalFile[]>;
  /** Why the files cannot be taken. */
  refusalOf?: (files: readonly LocalFile[]) => Refusal | undefined;
  /** Keeps the names of the files; those of photos tell nothing. */
  keepsNames?: boolean;
  onPicked: (files: HeldFile[]) => void;
};

/** Lets the user choose files, one choice at a time, and reads what is chosen. */
export function useFileChoice() {
  const { setLoading } = useUIElements();
  const isChoosing = useRef(false);

  async function read(files: LocalFile[], keepsNames: boolean) {
    setLoading(true);
    try {
      return await Promise.all(files.map((file) => readPicked(file, keepsNames)));
    } finally {
      setLoading(false);
    }
  }

  return async ({ issue, pick, refusalOf, keepsNames = false, onPicked }: FileChoice) => {
    if (isChoosing.current) return;
    const record = (error: unknown) => {
      if (issue) void CommonBugFender(issue, error);
    };
    isChoosing.current = true;
    try {
      const files = await pick();
      const refusal = refusalOf?.(files);
      if (!files.length) record(new Error('Nothing was chosen'));
      else if (refusal) showAlert(...refusal);
      else onPicked(await read(files, keepsNames));
    } catch (error) {
      record(error);
    } finally {
      isChoosing.current = false;
    }
  };
}
