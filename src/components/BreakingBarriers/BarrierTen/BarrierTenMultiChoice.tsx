import { useDispatch } from 'react-redux';
import { BB10MultiChoice } from '@/assets/images/BreakingBarriers/BarrierTen';
import { ChoiceList, flagsOf, type Flags } from '@/components/Common/ChoiceList';
import { Art, Field, Pages, Title, within, type Answers, type Page, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes, createDraft, setBarrierResponse } from '@/state';
import { Themes } from '@/theme';
import { doubts, question, QUESTION, useAnswer } from './doubts';

const { BARRIER_TEN } = BreakingBarrierTypes;

/** `typed` is the person's own question from when they change it until the next tap stores it. */
type Values = { typed: Answers; wasTapped?: boolean };

const unchanged = { typed: {} };
const draft = createDraft((): Pick<Values, 'typed'> => unchanged, 'ownDoubt');

/** Shows what is stored, so that no tap writes over an earlier answer that the person cannot see. */
export const BarrierTenMultiChoice = () => {
  const dispatch = useDispatch();
  const { flags, chosen, own } = useAnswer();

  const ownIn = ({ typed }: Values) => typed[QUESTION] ?? own;

  const store = ({ values, set }: Page<Values, typeof QUESTION>, now: Flags) => {
    const prev = values.wasTapped ? QUESTION : null;
    const entry = { answer: { [QUESTION]: now }, prev, next: '', freeTextResponse: ownIn(values) };
    setBarrierResponse(BARRIER_TEN, { [BARRIER_TEN]: { [QUESTION]: entry } })(dispatch);
    set(unchanged);
  };

  const steps: Steps<typeof QUESTION, Values> = {
    [QUESTION]: {
      fromTop: true,
      content: (page) => (
        <>
          <Title>{question}</Title>
          <Art of={BB10MultiChoice} size="small" line={96} />
          <ChoiceList
            several
            color={page.color}
            label={question}
            options={doubts}
            chosen={chosen.map(({ key }) => key)}
            onChange={(keys) => {
              store(page, flagsOf(keys, flags));
              page.set({ wasTapped: true });
            }}
          />
          <Field
            page={within(page, 'typed')}
            name={QUESTION}
            shown={ownIn(page.values)}
            rows={1}
            placeholder={Translation(
              'components_BreakingBarriers_BarrierTen_BarrierTenMultiChoice_BarrierTenMultiChoice_2',
            )}
          />
        </>
      ),
      ready: (values) => chosen.length > 0 || ownIn(values) !== '',
      next: (page) => {
        store(page, flags);
        return { push: Scenes.BARRIER_TEN_THIRD };
      },
    },
  };

  return (
    <Pages
      steps={steps}
      start={QUESTION}
      values={unchanged}
      draft={draft}
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
    />
  );
};
