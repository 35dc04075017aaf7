/*
 * Keeps the state of a document that is being put together and decides which layer follows which.
 * Picked files join the pages at once; a camera shot is then reviewed and named, while other picks
 * go straight to naming. Saving checks the pages, hands them to the keeper, announces the change
 * and leaves the page.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import type { Source } from '@/components/shared/prescriptions/upload/usePicking';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useBackPress } from '@/components/ui/useBackPress';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { attachedFile, refusalOfFiles, type AttachedFile } from '../../files';
import { useFamilyAnew } from '../../useFamilyAnew';
import { useWhose } from '../../whose';
import type { DocumentParams } from '../documents';
import { documentChanged } from '../events';
import { showListAlone } from '../navigation';
import { createDocumentKeeper } from './keeper';

/** What lies over the page. */
type Layer = 'choice' | 'review' | 'rename';

/** Phones show one window at a time: the last has to be gone before the next one opens. */
const pause = () => new Promise((resolve) => setTimeout(resolve, 300));

/** The pages of a new document, its name, and its way to the health records. */
export function useNewDocument() {
  const { params } = useRoute<RouteProp<{ Page: DocumentParams | undefined }>>();
  const { allProfileClick = false } = params ?? {};
  const navigation = useNavigation();
  const client = useClient();
  const whose = useWhose(allProfileClick);
  const { showVelAlert } = useUIElements();
  const { isBusy, run } = useSaving(() => handleGraphQlError());
  const [files, setFiles] = useState<AttachedFile[]>([]);
  const [name, setName] = useState('');
  const [shot, setShot] = useState<AttachedFile>();
  // The page opens with the choice, as there is nothing to look at yet.
  const [layer, setLayer] = useState<Layer | undefined>('choice');
  // The function is passed uncalled, so React creates one keeper when the page mounts. A retry has
  // to meet the same keeper to recognise what an earlier attempt has stored.
  const [saveDocument] = useState(createDocumentKeeper);

  useFamilyAnew(!whose.profile);

  const leave = () => showListAlone(allProfileClick);
  useBackPress(useIsFocused(), leave);

  const close = () => setLayer(undefined);
  // The old layer closes before the pause and the next opens after it, so no two windows overlap.
  async function follow(next: Layer) {
    close();
    await pause();
    setLayer(next);
  }
  // Filters the latest state by key, so it also works right after other changes to the files.
  const drop = (file: AttachedFile) => setFiles((now) => now.filter(({ key }) => key !== file.key));

  return {
    files,
    name,
    shot,
    layer,
    isBusy,
    leave,
    close,
    addMore: () => setLayer('choice'),

    take(kind: string, picked: PickedFile[], source?: Source) {
      close();
      const added = picked.map(attachedFile);
      const [first] = added;
      // Other kinds and an empty pick only close the choice, and leave pages, name and shot alone.
      if (kind !== 'CAMERA_AND_GALLERY' || !first) return;
      setFiles((now) => [...now, ...added]);
      // The first of the new files proposes the name, in place of the one there was.
      setName(first.title);
      setShot(first);
      void follow(source === 'Camera' ? 'review' : 'rename');
    },

    keepShot: () => void follow('rename'),
    dropShot() {
      // The shot is already among the pages, so dropping it means taking it out again. Closing
      // alone would keep it.
      if (shot) drop(shot);
      close();
    },
    remove(file: AttachedFile) {
      void CommonLogEvent('ADD_RECORD', 'Set Images');
      drop(file);
    },
    rename(text: string) {
      setName(text);
      close();
    },

    save() {
      // An empty document is refused here, before refusalOfFiles sees it. Any refusal is shown as
      // an alert and nothing is sent.
      const refusal = files.length ? refusalOfFiles(files) : 'Please add document';
      if (refusal) return showVelAlert({ title: 'Alert!', description: refusal });
      return void run('OOPS Something went wrong_PHR', async () => {
        // If this throws, the lines below are skipped: no change is announced, and the page stays
        // with its files for another try.
        await saveDocument(client, whose, name, files);
        documentChanged('PHR_ADD_RECORD', whose, { uhid: whose.profile?.uhid || whose.family[0]?.uhid });
        // A user who has left the page meanwhile stays where they are.
        if (navigation.isFocused()) leave();
      });
    },
  };
}
