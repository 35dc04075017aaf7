export type PdfProps = {
  url: string;
  width: number;
  /** What is longer scrolls. */
  height?: number;
  /** One page alone, counted from 1; all of them without it. */
  page?: number;
  onLoaded?: (pages: number) => void;
  onFailed?: () => void;
};
