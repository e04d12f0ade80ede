import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';
import { arrangeString } from '@/locales/placeholders';
import { createDraft } from '@/state';

export type QuestionId = `quid${1 | 2 | 3 | 4 | 5 | 6}`;

export type SupportAnswers = Partial<Record<QuestionId, string>>;

interface SupportQuestion {
  id: QuestionId;
  question: string;
  cardTitle: string;
  /** How the sentence begins that the answer ends. */
  questionDescription?: string;
  /** Without them the person writes the answer. */
  options?: readonly string[];
}

const words = numberedTexts('components_BreakingBarriers_BarrierSix_BarrierSixSupportInput_data_');
const connective = numberedTexts(
  'components_BreakingBarriers_BarrierSix_BarrierSixSupportInput_BarrierSixSupportInput_',
);

type TextNumber = NumberOf<typeof words>;

const card = (
  question: TextNumber,
  cardTitle: TextNumber,
  description?: TextNumber,
  options?: readonly TextNumber[],
) => ({
  question: words(question),
  cardTitle: words(cardTitle),
  questionDescription: description && words(description),
  options: options?.map(words),
});

export const barrierSixData: readonly SupportQuestion[] = [
  { id: 'quid1', ...card(1, 2, undefined, [3, 4, 5, 6, 7]) },
  { id: 'quid2', ...card(8, 9, 10, [11, 12, 13]) },
  { id: 'quid3', ...card(14, 15, 16, [17, 18, 19, 20]) },
  { id: 'quid4', ...card(21, 22, 23, [24, 25, 26, 27, 28, 29, 30]) },
  { id: 'quid5', ...card(31, 32, 33) },
  { id: 'quid6', ...card(34, 35, 36, [37, 38, 39]) },
];

/** The person's own sentence, for whoever leaves before the poster shows it. Nothing is kept of the script after that. */
export const ownSentence = createDraft(() => ({ quid5: '' }), 'supportSentence');

/** Every option ends its sentence, with its own mark, so that each language can put the verb where it belongs. */
export const joinSupportScript = ({ quid1, quid2 = '', quid3, quid4, quid5, quid6 }: SupportAnswers): string =>
  [
    `${quid1} `,
    arrangeString(`${connective(1)} ${connective(2)} `, quid2),
    arrangeString(connective(3), `${quid3} `),
    arrangeString(connective(4), `${quid4} `),
    arrangeString(connective(5), `${quid5} `),
    arrangeString(`${connective(6)} ${connective(7)}`, `${quid6} `),
  ].join('');
