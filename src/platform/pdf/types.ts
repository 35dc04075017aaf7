export type PdfProps = {
  url: string;
  width: number;
  /** What is longer scrolls; of one page alone it is cut off. */
  height?: number;
  /** One page alone, counted from 1; all of them without it. */
  page?: number;
  onLoaded?: () => void;
  onFailed?: () => void;
  /** Browsers alone: a page has been drawn. */
  onDrawn?: (page: HTMLCanvasElement) => void;
};

/** A page as a picture. */
export type PagePicture = { uri: string; aspectRatio: number };
