/** Never run: the type check fails as soon as one of these wrong pages compiles. */
import {
  Chips,
  Field,
  OwnItems,
  Pages,
  PickOne,
  inOrder,
  within,
  type Answers,
  type Page,
  type Steps,
} from '@/components/Common/Pages';

type Values = {
  situation: string;
  rating: number;
  mood?: 'low' | 'fine';
  feelings: readonly string[];
  answers: Answers;
};
type Id = 'ask' | 'thank';

const values: Values = { situation: '', rating: 0, feelings: [], answers: {} };
const field = { limit: 10, placeholder: '' };

export const wrongBlocks = (page: Page<Values, Id>) => [
  <Field key="right" page={page} name="situation" {...field} />,
  // @ts-expect-error A misspelt name would leave Next dead.
  <Field key="misspelt" page={page} name="situaton" {...field} />,
  // @ts-expect-error A number is not typed as a text.
  <Field key="number" page={page} name="rating" {...field} />,
  // @ts-expect-error Not every text is a mood.
  <Field key="mood" page={page} name="mood" {...field} />,
  // @ts-expect-error One answer is no list.
  <PickOne key="list" page={page} name="feelings" options={[]} />,
  <PickOne key="one" page={page} name="mood" options={[{ key: 'low', text: '' }]} />,
  // @ts-expect-error A key that the value can't hold.
  <PickOne key="key" page={page} name="mood" options={[{ key: 'high', text: '' }]} />,
  // @ts-expect-error Several answers are no text.
  <Chips key="text" page={page} name="situation" options={[]} />,
  // @ts-expect-error Own entries need a list that the page has.
  <Chips key="own" page={page} name="feelings" options={[]} own={{ name: 'own', typing: 'situation' }} />,
  <OwnItems key="items" page={page} name="feelings" typing="situation" />,
  // @ts-expect-error What is being typed is a text.
  <OwnItems key="typing" page={page} name="feelings" typing="feelings" />,
  <Field key="answer" page={within(page, 'answers')} name="any question" />,
  // @ts-expect-error A list has no answers within it.
  <Field key="within" page={within(page, 'feelings')} name="any question" />,
];

export const wrongSteps = (page: Page<Values, Id>, steps: Steps<Id, Values>) => {
  // @ts-expect-error No such step.
  page.go({ step: 'thanks' });
  // @ts-expect-error No such step in the row.
  inOrder([{ id: 'ask', content: null, next: { step: 'thanks' } }], {});
  return [
    <Pages key="right" steps={steps} start="ask" values={values} color="" />,
    // @ts-expect-error No such step to start at.
    <Pages key="start" steps={steps} start="thanks" values={values} color="" />,
    // @ts-expect-error The steps count on values that nobody gave.
    <Pages key="values" steps={steps} start="ask" color="" />,
  ];
};
