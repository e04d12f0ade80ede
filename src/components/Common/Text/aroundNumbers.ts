/** The words around figures that tell what they are, in three languages as people mix them. */

const CLOCK = '(?:[01]?\\d|2[0-4])(?:[.:][0-5]\\d)?';
const WATCH = '(?:[01]\\d|2[0-4])[0-5]\\d';
const ROUND = '[1-9]\\d?00';
const HOUR = ' ?(?:[ap]\\.?m\\b|h(?:ou)?rs?\\b|h\\b|o.?clock|baje|[x*×/] ?7(?!\\d)|बजे|घंट|ಗಂಟೆ|ಘಂಟೆ|ತಾಸು)';
const TILL = ' ?(?:to|till?|until|se|से|ರಿಂದ) ?';

/** Figures that are no part of a phone number, though they may stand right beside one. */
const OTHER_FIGURES = new RegExp(
  [
    'https?:\\S+',
    '(?:₹|\\brs\\b\\.?|\\binr) ?[\\d.,]+|[\\d,]+/-',
    // "10 am to 5", "9-5" (but not inside "98-12-10-23-45"), "24 hrs".
    `(?<!\\d)${CLOCK}(?:(?:${HOUR})?${TILL}|${HOUR} ?- ?)${CLOCK}(?!\\d)`,
    `(?<!\\d| ?[-.] ?)${CLOCK} ?- ?${CLOCK}(?!\\d| ?[-.] ?\\d)`,
    `(?<!\\d)${CLOCK}(?:${HOUR}| ?(?:से|ರಿಂದ))`,
    // "2200-0600" and "500-1000", but not "2699-5000".
    `(?<!\\d[ -]?)(?:${WATCH} ?- ?${WATCH}|${ROUND} ?- ?${ROUND})(?!-?\\d)`,
    // "26-12-2026", "3rd", the "1." of a list, and "Amma (62)", but not "(80) 2345 6789".
    '(?<!\\d[-.]?)[0-3]?\\d([-.])[01]?\\d\\1(?:19|20)?\\d\\d(?![-.]?\\d)',
    '(?<!\\d)\\d{1,3}[a-z]',
    '^ *\\d\\d?[.)] ',
    '\\(\\d\\d?\\)(?![ -]*\\d)',
    // "(732) 555-0123": an American number without its country's code would pass for an Indian one.
    '(?<![+\\d][ (]*)(?:1[ .-]?)?\\([2-9]\\d\\d\\) ?\\d{3}[ .-]\\d{4}(?!\\d)',
  ].join('|'),
  'gim',
);

export const withoutOtherFigures = (text: string) =>
  text.replace(OTHER_FIGURES, (figures) => ','.repeat(figures.length));

const PLACES = [
  '\\b(?:flat|door|house (?=no|num)|quarters|ward|bed|plot|site|sector|block|gate|bus|page|cabin|unit|extn?|extension)',
  '(?<!control )\\broom|\\b(?:pin|otp|aged?|born|since|above|over|below|after|fever)',
  'ಕೊಠಡಿ|ಕೋಣೆ|(?<!ಕಂಟ್ರೋಲ್ )(?:ರೂಮ್|ರೂಂ)|ಫ್ಲಾಟ್|ಫ್ಲ್ಯಾಟ್|ಮನೆ (?=ನಂ|ಸಂ)|ವಾರ್ಡ್|ವಯಸ್ಸು',
  'कमरा|कमरे|(?<!कंट्रोल )रूम|फ़?्लैट|मकान|वार्ड|उम्र',
].join('|');
const NUMBER = '(?:no|number|ನಂಬರ್|ನಂ|ಸಂಖ್ಯೆ|नंबर|नं|संख्या)[ .:-]*';
/** The letter of a house, but not the one that says mobile, office, phone, residence or telephone. */
const LETTER = '[^a-z][a-lnqsu-z]-?';
const NAMED = new RegExp(`(?:${LETTER}|#|(?:${PLACES})[ .:-]*(?:${NUMBER})?)$`, 'i');

/** Whether the next figures are a place, an age or the like: "Flat no. 204", "B-12", "ext 5", "above 102". */
export const namesSomethingElse = (before: string) => NAMED.test(` ${before}`);

const THINGS = [
  '(?:km|f(?:ee)?t|rupees?|rs|mg|ml|kg|years?|yrs?|days|weeks?|months?|min(?:ute)?s?|times|steps|calls|people|beds)\\b',
  '(?:[a-z.,]+ ){0,2}(?:road|rd|street|cross|floor|main|nagar|layout|colony|apartments?|towers?)\\b',
  'ರೂಪಾಯಿ|ವರ್ಷ|ಜನ|ಮಂದಿ|ಬಾರಿ|ಅಡಿ|ರಸ್ತೆ|रुपये|साल|लोग|बार|फ़?ुट|रोड',
].join('|');
const COUNTED = new RegExp(`^(?:[a-z_%°]|[,:/](?!1\\d\\d)\\d| ?(?:${THINGS}))`, 'i');

/** Whether a short number is an amount or an address: "100 feet", "112 MG Road", "112/4", "1,112". */
export const countsSomething = (before: string, after: string) =>
  COUNTED.test(after) || /\d(?<!\b1\d{2,4})[,:/]$/.test(before);

const SERVICES = [
  'ambul|\\bamb\\b|polic|\\bfire\\b|emergen|danger|\\bhelp|control|\\bsos\\b|women|elder|child|cyber|health|arogya|manas',
  'ಂಬ(?:್ಯ)?ುಲ|ಪ[ೊೋ]ಲ[ಿೀ]ಸ|ಅಗ್ನಿ|ತುರ್ತು|ಅಪಾಯ|ಸಹಾಯ|ಕಂಟ್ರೋಲ್|ಆರೋಗ್ಯ|ಮಾನಸ್|ಮಹಿಳಾ|ಮಕ್ಕಳ',
  '(?:ं|म्)ब(?:्य)?ुल|पुल[िी]स|दमकल|फ़?ायर|आपात|इमरजेंसी|ख़?तर|हेल्प|सहायता|मदद|कंट्रोल|स्वास्थ्य|मानस|महिला|चाइल्ड',
].join('|');
const SERVICE_BEFORE = new RegExp(`(?:(?:${SERVICES})[^\\d.!?\\n]{0,24}\\.? ?|\\b(?:call|dial) )$`, 'i');
const SERVICE_AFTER = new RegExp(`^[^\\d.!?\\n]{0,12}(?:${SERVICES}|ಕರೆ|कॉल|फ़?ोन)`, 'i');

/** Whether a short number stands beside a service that has one, or all alone. */
export const namesService = (before: string, after: string) =>
  SERVICE_BEFORE.test(before) || SERVICE_AFTER.test(after) || !/[\u0900-\u0dffa-z]/i.test(before + after);
