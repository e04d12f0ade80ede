const ADDRESS = /(https?:\/\/\S+)/;

/** A number may be written in groups, such as "1800 891 4416" or "+91-80-4611 0007". */
const NUMBER = /(?:\+)?\b\d+(?:[ \u00a0-]\d+)*\b/g;

/** A helpline, or as long as a phone number is: "2 weeks", "100 mg" and "26-12-2026" call nobody. */
const DIALLED = /^(112|181|1098|14\d{3}|\d{10,13})$/;
const isDialled = (number: string) => DIALLED.test(number.replace(/\D/g, ''));

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => ESCAPES[character]!);

const addressLink = (address: string) =>
  `<a href="${escapeHtml(address)}" target="_blank" rel="noopener noreferrer">${escapeHtml(address)}</a>`;

const callLink = (number: string) => `<a href="tel:${number.replace(/[^\d+]/g, '')}">${number}</a>`;

/** What a therapist wrote, as markup in which its web addresses and its first phone number can be tapped. */
export function formatTextWithLinks(text: string): string {
  let isNumberDue = true;
  const markup = text.split(ADDRESS).map((part, index) => {
    if (index % 2 === 1) return addressLink(part);
    const number = isNumberDue && [...part.matchAll(NUMBER)].find(([found]) => isDialled(found));
    if (!number) return escapeHtml(part);
    isNumberDue = false;
    const end = number.index + number[0].length;
    return escapeHtml(part.slice(0, number.index)) + callLink(number[0]) + escapeHtml(part.slice(end));
  });
  return `<p>${markup.join('').replace(/\r?\n/g, '<br>')}</p>`;
}
