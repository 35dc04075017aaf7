import { createRequire } from 'node:module';
import type { BrowserContext, Page } from 'playwright-core';
import { givenColours } from './givenColours.ts';

const script = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Brings the rules that `faultsOf` applies; to be called before the first page opens. */
export const bringJudge = (context: BrowserContext) => context.addInitScript({ path: script });

/** How a fault begins that is about colours which not everybody can read; `ui/readable` has better ones. */
const NEW_COLOURS = 'A text has the colours';

export const isAboutColours = (fault: string) => fault.startsWith(NEW_COLOURS);

type Colours = { fgColor: string; bgColor: string };
type Node = { html: string; target: string[]; any: { data: Colours }[] };
type Axe = {
  run: (options: object) => Promise<{ violations: { id: string; help: string; nodes: Node[] }[] }>;
};

/** What breaks the public rules. Many colours are given: only pairs that are not among them count. */
export async function faultsOf(page: Page, screen: string) {
  const faults = await judge(page, screen);
  if (!faults.some(isAboutColours)) return faults;
  // What is still fading in is paler than it will be.
  await page.waitForTimeout(1000);
  return judge(page, screen);
}

async function judge(page: Page, screen: string) {
  await page.waitForTimeout(500);
  // A dialog gets its role once it has come in.
  const isLoaded = () =>
    !document.querySelector('[aria-modal]:not([role])') &&
    [...document.querySelectorAll('[aria-label="Loading"]')].every((one) => !one.checkVisibility());
  await page.waitForFunction(isLoaded, undefined, { timeout: 5000 }).catch(() => {});
  const violations = await page.evaluate(async () => {
    const { axe } = window as unknown as { axe: Axe };
    const answer = await axe.run({
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
      rules: { 'label-content-name-mismatch': { enabled: true } },
    });
    // The rule takes lines that stand below each other for one word, so they are compared here.
    const letters = (text: string | null | undefined) =>
      text?.replaceAll(/[^\p{L}\p{N}]/gu, '').toLowerCase();
    const namesItsText = ({ target }: { target: string[] }) => {
      const element = document.querySelector<HTMLElement>(target[0]!);
      const name = letters(element?.ariaLabel);
      return element?.innerText.split('\n').every((line) => name?.includes(letters(line)!));
    };
    return answer.violations.map(({ id, help, nodes }) => ({
      id,
      help,
      nodes: nodes
        .filter((node) => id !== 'label-content-name-mismatch' || !namesItsText(node))
        .map(({ html, any }) => ({ html, colours: any[0]?.data })),
    }));
  });
  const pairOf = ({ fgColor, bgColor }: Colours) => `${fgColor} on ${bgColor}`;
  // A dialog that is just coming in has no role yet.
  const isComingIn = (html: string) => /^<div (?![^>]*\brole=)[^>]*aria-modal="true"/.test(html);
  return violations.flatMap(({ id, help, nodes }) => {
    if (id === 'color-contrast') {
      const pairs = new Set(nodes.map(({ colours }) => pairOf(colours!)));
      return [...pairs]
        .filter((pair) => !givenColours.has(pair))
        .map((pair) => `${NEW_COLOURS} ${pair} (${screen})`);
    }
    return nodes
      .filter(({ html }) => !isComingIn(html))
      .map(({ html }) => `${screen}: ${help} (${id})\n    ${html.slice(0, 300)}`);
  });
}
