import { callAddress, numberInLetter } from '../Text/callNumbers';

/** Without the marks that end a sentence, and without a closing bracket that it did not open. */
const ADDRESS = /(https?:\/\/(?:\([^\s()]*\)|[^\s()])+(?<![.,;:!?।…"'”’\]]))/;

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => ESCAPES[character]!);

const addressLink = (address: string) =>
  `<a href="${escapeHtml(address)}" target="_blank" rel="noopener noreferrer">${escapeHtml(address)}</a>`;

const withAddresses = (text: string) =>
  text
    .split(ADDRESS)
    .map((part, at) => (at % 2 ? addressLink(part) : escapeHtml(part)))
    .join('');

/** What a therapist wrote, as markup in which its web addresses and its first phone number can be tapped. */
export function formatTextWithLinks(text: string): string {
  const number = numberInLetter(text);
  const markup = number
    ? withAddresses(text.slice(0, number.at)) +
      `<a href="${callAddress(number.dialled)}">${text.slice(number.at, number.end)}</a>` +
      withAddresses(text.slice(number.end))
    : withAddresses(text);
  return `<p>${markup.replace(/\r?\n/g, '<br>')}</p>`;
}
