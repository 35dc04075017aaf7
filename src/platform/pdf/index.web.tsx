/*
 * Draws a PDF with pdf.js into canvases inside a div that React itself leaves empty. One effect
 * opens the document, draws the wanted pages one after another and appends each as soon as it is
 * ready. A change of `url`, `page` or `width` empties the div and starts again, while new
 * callbacks or a new `height` do not.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { PdfProps } from './types';

async function open(url: string) {
  const [library, worker] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  // Without a worker file of its own the library draws in the page.
  Object.assign(globalThis, { pdfjsWorker: worker });
  return library.getDocument({ url });
}

type Page = Awaited<ReturnType<Awaited<Awaited<ReturnType<typeof open>>['promise']>['getPage']>>;

async function draw(page: Page, width: number) {
  // A page 600 wide at scale 1, shown at width 300 on a screen with ratio 2, gets scale 1: the
  // canvas has 600 pixels across, and its style squeezes them into 300 for a sharp picture.
  const scale = (width / page.getViewport({ scale: 1 }).width) * devicePixelRatio;
  const viewport = page.getViewport({ scale });
  const canvas = document.createElement('canvas');
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  canvas.style.cssText = `display: block; width: ${width}px`;
  canvas.setAttribute('role', 'img');
  canvas.setAttribute('aria-label', `Page ${page.pageNumber}`);
  // As for print: for the display it would wait for the next frame, which never comes in a hidden web view.
  await page.render({ canvas, viewport, intent: 'print' }).promise;
  return canvas;
}

export function Pdf({ url, width, height, page, ...props }: PdfProps) {
  const box = useRef<HTMLDivElement>(null);
  const load = useEffectEvent(() => props.onLoaded?.());
  const fail = useEffectEvent(() => props.onFailed?.());
  const tellDrawn = useEffectEvent((canvas: HTMLCanvasElement) => props.onDrawn?.(canvas));
  useEffect(() => {
    let isWanted = true;
    const pages = box.current!;
    async function show() {
      const opening = await open(url);
      try {
        const document = await opening.promise;
        if (!isWanted) return;
        // Tells that the document has opened, before any page is drawn, so `onFailed` can still
        // follow if a page fails.
        load();
        // Page 3 alone runs from 3 to 3; without `page` the loop runs from 1 to the last page.
        for (let n = page ?? 1; n <= (page ?? document.numPages) && isWanted; n++) {
          const canvas = await draw(await document.getPage(n), width);
          // The cleanup may have emptied the div during the drawing; without this check an old
          // page would land among the new ones.
          if (!isWanted) return;
          pages.append(canvas);
          tellDrawn(canvas);
        }
      } finally {
        // Runs on early returns and failures too, so each opened document gives back its memory
        // and worker.
        void opening.destroy();
      }
    }
    show().catch(() => {
      if (isWanted) fail();
    });
    return () => {
      isWanted = false;
      // React does not know of these canvases, so they have to be removed by hand.
      pages.replaceChildren();
    };
  }, [url, page, width]);
  const isWhole = page === undefined;
  return (
    <div
      ref={box}
      // A keyboard scrolls what is longer than its frame.
      {...(isWhole && { tabIndex: 0, role: 'group', 'aria-label': 'Document' })}
      style={{ overflow: isWhole ? 'auto' : 'hidden', maxWidth: width, maxHeight: height }}
    />
  );
}
