/** Holds every text and document to the rules of src/locales/terms.md that a search can check. */
import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';

import { HELPLINES } from '../src/components/Common/Text/callNumbers';

interface Text {
  /** The same for a text in each of its languages. */
  name: string;
  /**
   * Undefined for a file under `content` whose name carries no language.
   */
  language?: string;
  words: string;
}

const filesIn = (folder: string, kind: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => kind.test(file) && !file.startsWith('built'))
    .map((file) => ({ file, content: readFileSync(`${folder}/${file}`, 'utf8') }));

/**
 * Puts each value on its own line, so a check by sentence does not read two values as one. Null
 * gives an empty string.
 */
const wordsIn = (value: unknown): string =>
  typeof value === 'object'
    ? Object.values(value ?? {})
        .map(wordsIn)
        .join('\n')
    : String(value);

const texts: Text[] = [
  ...filesIn('src/locales/texts', /\.json$/).flatMap(({ file, content }) =>
    Object.entries(JSON.parse(content) as object).map(([name, text]) => ({
      name,
      language: file.split(/[/\\]/)[0],
      words: wordsIn(text),
    })),
  ),
  ...filesIn('content', /\.(md|txt|json)$/).map(({ file, content }) => {
    // "topic.hi.md" gives the name "topic" and the language "hi", so translations share a name.
    // Without a match, the whole file name stays and the language is undefined.
    const [, name = file, language] = /^(.+)\.(en-in|hi|kn)\.\w+$/.exec(file) ?? [];
    return { name, language, words: file.endsWith('.json') ? wordsIn(JSON.parse(content)) : content };
  }),
];

/**
 * Ends of paragraphs and items must become line breaks before the other tags go, or two sentences
 * without a full stop would run together.
 */
const plain = (words: string) => words.replace(/<\/(p|li)>|<br>/g, '\n').replace(/<[^>]*>/g, '');

/**
 * "Call 100" needs the second pattern, since the third wants a last digit from 1 to 9. The third
 * passes over 1987 as a year and 1,125 for its comma. The last takes eight digits or more, as in
 * 080-4611 0007, unless they begin as a date with the year first. Patterns overlap, so a number
 * can come up twice.
 */
const DIALLED = [
  /(?<=tel:)[\d+-]+/g,
  /(?<=\b(?:call|dial) )\d{3,}[\d-]*/gi,
  // Short numbers begin with 1. Years and round amounts are none.
  /(?<![\d,-])1(?!9\d\d\b)\d{1,3}[1-9](?![\d-]|,\d)/g,
  /(?<![\d-])(?!\d{4}-\d\d-\d\d)\d(?:[ -]?\d){7,}/g,
];
const digits = (number: string) => number.replace(/\D/g, '');
/**
 * Reads the words with their tags, because the number of a `tel:` link stands inside one.
 */
const numbersIn = (words: string) => DIALLED.flatMap((kind) => words.match(kind) ?? []).map(digits);

/**
 * No sentence end or line break may come between the two numbers, so "call 112. To talk, call
 * 14416" offers no choice.
 */
const OR = '[^.।?!\\n]*\\s(?:or|या|ಅಥವಾ|ಇಲ್ಲವೇ)\\s[^.।?!\\n]*';
const EITHER = new RegExp(`\\b112${OR}14416|14416${OR}\\b112`);

/** Whoever has decided is calm: such a warning asks what might happen, not what the reader fears. */
const AFRAID_OF_HARM = [
  /afraid that you might (?:hurt|harm)|\bif you may (?:hurt|harm|act)/i,
  /(?:चोट (?:पहुँचाने|लगने)|कर लेने) का डर|डर लगे कि[^।]*चोट|हाथ उठने का डर|इसका डर हो/,
  /(?:ಹಾನಿ|ಪೆಟ್ಟಾಗುವ|ಎತ್ತಿಬಿಡುವ)[^.]*ಭಯ(?:ವಿದ್ದ| ಎಂದಾದರೂ)/,
];

/**
 * `broken` returns the offending words, which the failure message shows, or something falsy. The
 * samples in `by` must break the rule, those in `not` must pass.
 */
const rules: { rule: string; broken: (words: string) => unknown; by: string[]; not: string[] }[] = [
  {
    rule: 'gives each number its own job',
    broken: (words) => plain(words).match(EITHER)?.[0],
    by: ['Call <b>112</b> or Tele-MANAS <b>14416</b>.', 'अभी 14416 पर, या 112 पर', '112ಕ್ಕೆ ಅಥವಾ 14416ಕ್ಕೆ'],
    not: ['In danger, call 112. To talk, day or night, call 14416 or 1800-891-4416.'],
  },
  {
    rule: 'names only numbers that were checked',
    broken: (words) => numbersIn(words).find((number) => !HELPLINES.map(digits).includes(number)),
    by: ['Call 100.', '108ಕ್ಕೆ ಕರೆ ಮಾಡಿ', 'on 080-4611 0007', '1800-599-0019', '<a href="tel:911">'],
    not: ['Call 1800-891-4416, 181 or 1098.', 'In 1987, 100 people paid 1,125 rupees.'],
  },
  {
    rule: 'offers the line for elders beside 112 and by day, when it answers',
    // Each sentence is judged alone. A line that holds only the number has no letter and passes,
    // as under the opening hours in the sample.
    broken: (words) =>
      plain(words)
        .split(/[.।\n]/)
        .find((sentence) => /14567/.test(sentence) && /\p{L}/u.test(sentence) && !/by day|दिन में|ಹಗಲಿನಲ್ಲಿ/.test(sentence)),
    by: ['For an elder, call <b>14567</b>.', 'बच्चों के लिए 1098 और बुज़ुर्गों के लिए 14567 है।', 'ಹಿರಿಯರಿಗಾಗಿ 14567 ಇದೆ.'],
    not: ['For an elder there is also 14567, by day.', 'Helpline for elders\n8 am to 8 pm\n14567'],
  },
  {
    rule: 'calls 112 for all who might do harm, not only for those who fear it',
    broken: (words) => AFRAID_OF_HARM.map((fear) => fear.exec(words)?.[0]).find(Boolean),
    by: [
      'If you may hurt yourself, call 112.',
      'ख़ुद को चोट पहुँचाने का डर हो, तो 112 पर फ़ोन करें।',
      'ಹಾನಿ ಮಾಡಿಕೊಳ್ಳುವ ಭಯವಿದ್ದರೆ 112ಕ್ಕೆ ಕರೆ ಮಾಡಿ.',
    ],
    not: ['If you might hurt yourself, call 112.', 'ಹಾನಿ ಮಾಡಿಕೊಳ್ಳುವ ಸಾಧ್ಯತೆ ಇದ್ದರೆ 112ಕ್ಕೆ ಕರೆ ಮಾಡಿ.'],
  },
  {
    rule: 'sends whoever drinks every day to a doctor before they stop',
    // The words about drinking every day may stand anywhere in the same text, not just beside the
    // number.
    broken: (words) => !/every day|रोज़|ದಿನಾ/.test(words) && /call 14446|14446 पर|14446ಕ್ಕೆ/.exec(words)?.[0],
    by: ['For help with drink or drugs, call 14446.', 'मदद के लिए 14446 पर फ़ोन करें।', 'ನೆರವಿಗೆ 14446ಕ್ಕೆ ಕರೆ ಮಾಡಿ.'],
    not: ['If you drink every day, see a doctor before you stop. For help, call 14446.'],
  },
  {
    rule: 'asks with करें, not कीजिए, unless it quotes somebody',
    broken: (words) => words.replace(/“[^”]*”/g, '').match(/(?:कीजि|दीजि|लीजि|लिखि|देखि|चुनि|पढ़ि|बताइ|जाइ)(?:ए|ये)/)?.[0],
    by: ['फ़ोन कीजिए।'],
    not: ['उसने कहा, “रुक जाइए।”'],
  },
  {
    rule: 'keeps to the terms',
    // The hyphen keeps Tele-MANAS clear of the last pattern, and the lookahead spares a web
    // address, where a dot and a letter follow the name.
    broken: (words) =>
      words.match(
        /commit(?:s|ted|ting)? suicide|\b(?:a|no|your) network\b|नेटवर्क|ನೆಟ್‌ವರ್ಕ್|एकदम (?:न |बंद|छोड़)|Tele[ ]?manas(?!\.\w)/i,
      )?.[0],
    by: ['He committed suicide.', 'Check your network.', 'Tele MANAS', 'शराब एकदम न छोड़ें।'],
    not: ['Tele-MANAS needs no internet.', 'https://telemanas.mohfw.gov.in/'],
  },
  {
    rule: 'says someone, anyone and everyone',
    broken: (words) => words.match(/(?:some|any|every)body/i)?.[0],
    by: ['Somebody is awake.', 'Tell anybody’s story.'],
    not: ['Nobody knows every body.'],
  },
];

describe.each(rules)('every text $rule', ({ broken, by, not }) => {
  // A pattern that no longer matched anything would let the next test pass for every text. Here
  // its `by` samples would turn up.
  test('as far as a search can tell', () => {
    expect(by.filter((words) => !broken(words))).toEqual([]);
    expect(not.filter(broken)).toEqual([]);
  });

  test('in every language', () => {
    const faults = texts.filter(({ words }) => broken(words));
    expect(faults.map(({ name, language, words }) => `${name} (${language}): ${broken(words)}`)).toEqual([]);
  });
});

test('no translation loses a helpline that the English text names', () => {
  const english = new Map(texts.filter(({ language }) => language === 'en-in').map((text) => [text.name, text.words]));
  // A translation may add numbers but not drop one. A name without an English text gives an empty
  // string, and so no numbers to look for.
  const lost = texts.flatMap(({ name, language, words }) =>
    numbersIn(english.get(name) ?? '')
      .filter((number) => !numbersIn(words).includes(number))
      .map((number) => `${name} (${language}): ${number}`),
  );
  expect(lost).toEqual([]);
});

test('no myth stands on its tile as if the app said it: each is a question', () => {
  const tiles = texts.filter(({ name }) => {
    // A key of another shape gives NaN, which fails both comparisons of range below.
    const at = Number(/^components_Home_data_(\d+)$/.exec(name)?.[1]);
    return at >= 66 && at <= 110 && at % 2 === 0;
  });
  // The even numbers from 66 to 110 make 23 keys, in three languages 69 texts. Were the keys
  // renumbered, the next check could otherwise pass on an empty list.
  expect(tiles).toHaveLength(3 * 23);
  expect(tiles.filter(({ words }) => !words.endsWith('?'))).toEqual([]);
});

test('the privacy page on the web, shown before signing in, says all that the one in the app does', () => {
  const page = readFileSync('public/site.html', 'utf8').replace(/\s+/g, ' ');
  const inApp = texts.filter(({ name }) => name === 'components_EULA_data_5');
  // The page has only single spaces left, so a paragraph with a line break inside it would count
  // as missing.
  const missing = inApp.flatMap(({ words }) => words.split('\n\n').filter((part) => !page.includes(`<p>${part}</p>`)));
  expect(inApp).toHaveLength(3);
  expect(missing).toEqual([]);
});
