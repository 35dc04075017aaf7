import { pickFiles } from '.';

/** Photos and PDF documents; none when the user changed their mind. */
export const pickPhotosOrFiles = () => pickFiles(['pdf', 'image']);
