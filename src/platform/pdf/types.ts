export type PdfProps = {
  url: string;
  width: number;
  /** How many times wider than its frame a page is drawn. */
  zoom?: number;
  /** What is longer scrolls; of one page alone it is cut off. */
  height?: number;
  /** One page alone, counted from 1; all of them without it. */
  page?: number;
  onLoaded?: (pages: number) => void;
  onFailed?: () => void;
};
