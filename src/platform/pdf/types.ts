export type PdfProps = {
  url: string;
  width: number;
  /** One page alone, counted from 1; all of them without it. */
  page?: number;
  onLoaded?: (pages: number) => void;
  onFailed?: () => void;
};
