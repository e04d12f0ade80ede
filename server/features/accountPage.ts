/*
 * Builds the HTML page on which somebody picks one of the people it is given. A click posts that
 * person's id to `tokenPath`, and the JSON that comes back goes on to the window that opened the
 * page, which then closes. Cancel sends a fixed message the same way, without a request. After a
 * failed request the buttons work again, so the choice can be repeated.
 */
import { STUDY_ROLE, type AccountMessage } from '../../src/backend/protocol';
import type { Person } from './people';

/**
 * `app` is the target origin for `postMessage`, so the browser drops the answer if the opener
 * shows another origin. `nonce` must equal the one in the Content-Security-Policy header, or the
 * browser ignores both the style and the script.
 */
type Options = { people: Person[]; app: string; nonce: string; tokenPath: string };

const CANCELLED: AccountMessage = { type: 'pelorin-account', outcome: 'cancelled' };

/**
 * Quotes are replaced too, because ids go into an attribute: `"` becomes `&#34;`. One pass over
 * the text keeps the `&` of a fresh reference from being escaped again.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * The script reads the id back from `data-person`. The initial skips a leading title, so "Dr Rao"
 * shows R.
 */
const personButton = ({ id, accountName, isTherapist, userRole }: Person) => `
      <li><button type="button" data-person="${escapeHtml(id)}">
        <span class="initial" aria-hidden="true">${escapeHtml(accountName.replace(/^Dr /, '').charAt(0))}</span>
        <span><b>${escapeHtml(accountName)}</b><small>${isTherapist ? 'Therapist' : userRole === STUDY_ROLE ? 'Member in a study' : 'Member'}</small></span>
      </button></li>`;

/**
 * The policy sent with the page admits styles by nonce only, so a `style` attribute on an element
 * would have no effect.
 */
const STYLE = `
  :root { color-scheme: light; }
  body { margin: 0; font: 1rem/1.5 system-ui, sans-serif; color: #1f2933; background: #f3f5f7; }
  main { max-width: 22rem; margin: 0 auto; padding: 2rem 1.25rem; }
  h1 { font-size: 1.4rem; margin: 0 0 .25rem; }
  p { margin: 0 0 1.25rem; color: #47525e; }
  ul { list-style: none; margin: 0 0 1.25rem; padding: 0; }
  li + li { margin-top: .625rem; }
  button { font: inherit; color: inherit; cursor: pointer; min-height: 3rem; border-radius: .75rem; }
  li button { display: flex; align-items: center; gap: .875rem; width: 100%; padding: .75rem 1rem;
    text-align: left; background: #fff; border: 1px solid #c3ccd5; }
  button:hover { border-color: #2b5c8a; }
  button:focus-visible { outline: 3px solid #2b5c8a; outline-offset: 2px; }
  button:disabled { opacity: .6; cursor: default; }
  .initial { display: grid; place-items: center; flex: none; width: 2.5rem; height: 2.5rem;
    border-radius: 50%; background: #2b5c8a; color: #fff; font-weight: 600; }
  b, small { display: block; }
  small { color: #47525e; }
  #cancel { width: 100%; background: none; border: 1px solid transparent; text-decoration: underline; }
  #status { min-height: 1.5rem; color: #a3261b; }`;

/** Runs in the page. The opener may already be gone, and only the app it was opened for gets the answer. */
const script = ({ app, tokenPath }: Options) => `
  const status = document.getElementById('status');
  const buttons = [...document.querySelectorAll('button')];
  const answer = (message) => {
    window.opener.postMessage(message, ${literal(app)});
    window.close();
  };
  if (!window.opener) {
    status.textContent = 'Open this page with the sign-in button of the app.';
    buttons.forEach((button) => (button.disabled = true));
  }
  document.getElementById('cancel').onclick = () => answer(${literal(CANCELLED)});
  document.querySelector('ul').onclick = async ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    buttons.forEach((other) => (other.disabled = true));
    try {
      const reply = await fetch(${literal(tokenPath)}, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ person: button.dataset.person }),
      });
      if (!reply.ok) throw new Error();
      answer(await reply.json());
    } catch {
      status.textContent = 'That did not work. Please try again.';
      buttons.forEach((other) => (other.disabled = false));
    }
  };`;

/**
 * The nonce goes in unescaped and must hold no quotes or markup, which is true of base64. Cancel
 * stands outside the list, whose click handler posts for any button within it. The script comes
 * last because it looks up the elements as soon as it runs.
 */
export function accountPage(options: Options): string {
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>Choose an account</title>
    <style nonce="${options.nonce}">${STYLE}</style>
  </head>
  <body>
    <main>
      <h1>Choose an account</h1>
      <p>These are made-up people for trying out Pelorin on this computer.</p>
      <ul>${options.people.map(personButton).join('')}
      </ul>
      <button type="button" id="cancel">Cancel</button>
      <p id="status" role="alert"></p>
    </main>
    <script nonce="${options.nonce}">${script(options)}</script>
  </body>
</html>
`;
}
