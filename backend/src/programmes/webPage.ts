import { accountOf, type Account } from '../core/accounts.ts';
import { mobileOfIdToken } from '../core/tokens.ts';

export const escaped = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

/** A page of the web site that opens inside the application and speaks to it. */
export const webPage = (title: string, body: string) => `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1"><title>${escaped(title)}</title>
<style>
body{font:14px/1.5 'IBM Plex Sans',system-ui,sans-serif;margin:0;padding:16px;color:#01475b;background:#f0f1ec}
main{max-width:560px;margin:auto}h1{font-size:18px;margin:4px 0 12px}h2{font-size:16px;margin:20px 0 8px}
.chips{display:flex;flex-wrap:wrap;gap:8px}.chips label{position:relative}
.chips input{position:absolute;opacity:0}.chips span{display:block;padding:9px 14px;border:1px solid #0b5c7266;border-radius:20px;background:#fff}
.chips input:checked+span{background:#0b5c72;color:#fff}.chips input:focus-visible+span{outline:3px solid #fcb716}
button{font:700 14px 'IBM Plex Sans',system-ui,sans-serif;text-transform:uppercase;margin:24px 0 8px;width:100%;min-height:48px;padding:8px 14px;border:0;border-radius:10px;background:#fcb716;color:#fff}
.card{background:#fff;border-radius:10px;padding:14px 16px;margin:10px 0}
</style>
<script>const tell = (message) => (window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') }).postMessage(JSON.stringify(message));
// A browser does not tell the application where a page of another origin has led.
try { parent.document } catch { parent.postMessage({ pageAddress: location.href }, '*') }</script>
<main><h1>${escaped(title)}</h1>${body}</main>`;

/** Some pages open without any control of the application's own, so they offer the way out. */
export const closeButton = (
  message: unknown,
) => `<style>h1{padding-right:40px}#close{position:fixed;top:10px;right:10px;width:44px;height:44px;margin:0;padding:0;border-radius:22px;background:#fff;color:#01475b;font-size:22px}</style>
<button type="button" id="close" aria-label="Close" onclick="tell(${escaped(JSON.stringify(message))})">×</button>`;

/** Who opened a page, by the token that the application puts into its address. */
export function accountOfPage(token: string | undefined): Account | undefined {
  const mobile = mobileOfIdToken(token ?? '');
  return mobile ? accountOf(mobile) : undefined;
}

export const signInAgain = webPage(
  'Please open this page again',
  '<p>Your session has ended. Go back and open the page once more from the application.</p>',
);

/** Some callers put a second question mark where an ampersand belongs. */
export const queryOf = (address: string) =>
  new URLSearchParams(new URL(address).search.slice(1).replaceAll('?', '&'));
