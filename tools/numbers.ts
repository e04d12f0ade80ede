/**
 * Holds the reader of phone numbers against texts as people write them. Each line of the table has where a text stands
 * ("contact" or "reply"), the text, and the number that a sensible person would call, or "none":
 *
 *   npx tsx tools/numbers.ts FILE
 */
import { readFileSync } from 'node:fs';

import { numberIn, numberInLetter } from '../src/components/Common/Text/callNumbers';

/** The same for all ways to dial one number. */
const subscriber = (number: string) =>
  number
    .replace(/\D/g, '')
    .replace(/^00/, '')
    .replace(/^(?:0|91)(?=\d{10}$)/, '');

export function readTable(file: string) {
  const lines = readFileSync(file, 'utf8').trim().split('\n').slice(1);
  const faults = lines.flatMap((line) => {
    const [where, text = '', wanted = ''] = line.split('\t');
    const read = where === 'contact' ? numberIn : numberInLetter;
    const found = read(text.replaceAll('\\n', '\n'))?.dialled ?? 'none';
    const isRight = wanted.split(' or ').some((one) => subscriber(one) === subscriber(found));
    return isRight ? [] : [`${found === 'none' ? 'missing' : 'WRONG  '} ${where} "${text}": ${found}, not ${wanted}`];
  });
  return { faults, texts: lines.length };
}

if (process.argv[1]?.endsWith('numbers.ts')) {
  const { faults, texts } = readTable(process.argv[2]!);
  const wrong = faults.filter((fault) => fault.startsWith('WRONG')).length;
  console.log([...faults, `${wrong} wrong, ${faults.length - wrong} missing of ${texts}`].join('\n'));
  process.exitCode = wrong === 0 && faults.length <= texts * 0.02 ? 0 : 1;
}
