/** The words around a short number that tell if it is called or counts something, in three languages. */

interface Words {
  before: string;
  after: string;
}

const THINGS = [
  // A plural, but no verb: "112 families", not "112 is" or "112 helps".
  '(?!(?:i|wa|ha|doe|thi|alway|help|answer|work|take|send|reache|connect|bring|cost|count)s\\b)[a-z]+(?<!s)s\\b',
  '(?:(?:wo)?men|children|people|percent|km|feet|ft|mg|ml|kg|min|of)\\b',
  '(?:[a-z.,]+ ){0,2}(?:road|rd|street|cross|main|nagar)\\b',
  'ರೂಪಾಯಿ|ವರ್ಷ|ಜನ|ಬಾರಿ|ರಸ್ತೆ|रुपये|साल|लोग|बार|रोड',
].join('|');
/** No service has it, so whatever stands beside it is counted too: "112, 111, 110". */
const STEP = '\\b(?!10[0-48]|112|139|181)1\\d\\d\\b';
const COUNTED = new RegExp(`^(?:[a-z_%°@]|[,:/](?!1\\d\\d)\\d|[ ,:-]+${STEP}| to \\d| ?(?:${THINGS}))`, 'i');
/** What has a number of its own, or is measured: "Receipt no. 112", "a fever above 102". */
const NUMBERED =
  '\\b(?:(?:token|cabin|receipt|invoice|bill|fever|temperature)(?: (?:no|number|is|was|of))*[ .:-]*|(?:above|over|below|under|inr) )';
const COUNTED_BEFORE = new RegExp(`\\d(?<!\\b1\\d{2,4})[,:/]$|\\d to $|${STEP}[ ,:-]+$|${NUMBERED}$`, 'i');

/** Whether a short number is an amount or an address: "100 feet", "112 MG Road", "112/4", "1,112". */
export const countsSomething = ({ before, after }: Words) => COUNTED.test(after) || COUNTED_BEFORE.test(before);

/** They have short numbers of their own. */
const SERVICES = [
  'ambulances?|police|\\bfire(?: brigade)?|(?:help|child)lines?|control room',
  'ಂಬ(?:್ಯ)?ುಲೆನ್ಸ್|ಪ[ೊೋ]ಲ[ಿೀ]ಸ್?|ಸಹಾಯವಾಣಿ|(?:ं|म्)ब(?:्य)?ुलें?स|पुल[िी]स|दमकल|हेल्पलाइन',
].join('|');
/** What such a service is for. */
const NEEDS = [
  '\\bamb\\b|emergen|danger|\\bhelp|\\bsos\\b|women|elder|child|cyber|health|arogya|manas|blood|\\brail|disaster|accident|\\bgas\\b|\\blpg\\b',
  'ಅಗ್ನಿ|ಬೆಂಕಿ|ತುರ್ತು|ಅಪಾಯ|ಸಹಾಯ|ಆರೋಗ್ಯ|ಮಹಿಳಾ|ಮಕ್ಕಳ|ಸೈಬರ್|ರಕ್ತ|ರೈಲ್ವೆ|ಗ್ಯಾಸ್|ಫೈರ್',
  'अग्नि|आग|फ़?ायर|आपात|इमरजेंसी|ख़?तर|सहायता|मदद|कंट्रोल|स्वास्थ्य|महिला|चाइल्ड|साइबर|रेलवे|ब्लड|गैस',
].join('|');

const LINKS = 'on|at|is|no|number|service|for women|ka number|ke liye|ge|को|का नंबर|के लिए|ಸಂಖ್ಯೆ|ನಂಬರ್';
/** "108 pe call karo", "108 ge call maadi", but not "100 log call karte hain". */
const CALLED_IN_OURS = ' (?:(?:pe|par|ko|ge) )?(?:call|dial|phone) (?:kar(?!t)|kij|maa?d)';

const CALLED_BEFORE = new RegExp(
  `(?:\\b(?:call|dial|ring|phone|reached|number for \\w+|emergency)|${SERVICES})(?: (?:${LINKS}))*[ :.,(-]*$`,
  'i',
);
const CALLED_AFTER = new RegExp(`^(?:[^\\d.!?।\\n]{0,12}(?:${SERVICES}|ಕರೆ|ಫೋನ್|कॉल|फ़?ोन|डायल)|${CALLED_IN_OURS})`, 'i');

/** Whether a sentence says to call a short number, or names the service that has it right beside it. */
export const isCalled = ({ before, after }: Words) => CALLED_BEFORE.test(before) || CALLED_AFTER.test(after);

const LABEL_BEFORE = new RegExp(`(?:${SERVICES}|${NEEDS})[^\\d.!?\\n]{0,24}\\.? ?$`, 'i');
const LABEL_AFTER = new RegExp(`^[^\\d.!?\\n]{0,12}(?:${SERVICES}|${NEEDS})`, 'i');

/** The same in a note, which has hardly a word but the service's name. */
export const isLabelled = ({ before, after }: Words) =>
  LABEL_AFTER.test(after) ||
  (!countsSomething({ before, after }) && (isCalled({ before, after }) || LABEL_BEFORE.test(before)));

/** A number with no word in the text was noted down to be called, unless it is a piece of a longer one. */
export const isAlone = ({ before, after }: Words) =>
  !/[\u0900-\u0dffa-z]/i.test(before + after) && !/\d[ -]$/.test(before) && !/^[ -]\d/.test(after);
