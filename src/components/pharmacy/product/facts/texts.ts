import { filterHtmlContent } from '@/helpers/text';

type Text = string | null | undefined;

/** Puts the product's name where the text leaves room for it. */
export const withName = (text: Text, name: string) => (text ?? '').replace(/\$name/gi, () => name);

/** HTML, cleaned of what its way through the back end has left in it. */
export const aboutProduct = (text: Text, name: string) => withName(filterHtmlContent(text), name);

export const withoutTags = (html: string) => html.replace(/<[^>]*>/g, ' ').trim();

/** Bullets arrive as their code without the backslash. */
export const withoutBullets = (text: Text) =>
  filterHtmlContent(text).replace('u2022', '').replace(/u2022/gi, '.').trim();

export const withDegrees = (text: string) => text.replace(/u00ba/gi, 'º');
