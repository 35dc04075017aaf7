import { showAlert } from '@/platform/alerts';
import { pickPhotos } from '@/platform/photos';
import { pickFiles } from '.';
import type { LocalFile } from './types';

const MOST_PHOTOS = 10;

/** iPhones do not show photos among the files, so the user says where to look. */
export const pickPhotosOrFiles = () =>
  new Promise<LocalFile[]>((resolve, reject) => {
    const from = (pick: () => Promise<LocalFile[]>) => () => void pick().then(resolve, reject);
    showAlert('Choose from', undefined, [
      { text: 'Photo Library', onPress: from(() => pickPhotos({ most: MOST_PHOTOS })) },
      { text: 'Files', onPress: from(() => pickFiles(['pdf', 'image'])) },
      { text: 'Cancel', style: 'cancel', onPress: () => resolve([]) },
    ]);
  });
