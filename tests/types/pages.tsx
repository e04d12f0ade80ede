/** Never run: the type check fails as soon as one of these wrong pages compiles. */
import { Chips, Field, Pages, inOrder, type Page, type Steps } from '@/components/Common/Pages';

type Values = { situation: string; rating: number; mood?: 'low' | 'fine'; feelings: readonly string[] };
type Id = 'ask' | 'thank';

const values: Values = { situation: '', rating: 0, feelings: [] };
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
  <Chips key="list" page={page} name="feelings" options={[]} />,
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
