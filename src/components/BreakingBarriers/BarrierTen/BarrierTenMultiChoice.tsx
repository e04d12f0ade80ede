import { useDispatch } from 'react-redux';
import { BB10MultiChoice } from '@/assets/images/BreakingBarriers/BarrierTen/BB10MultiChoice';
import { flagsOf, type Flags } from '@/components/Common/ChoiceList';
import { Art, Chips, Field, Pages, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes, setBarrierResponse } from '@/state';
import { Colors } from '@/theme';
import { doubts, question, QUESTION } from './doubts';

const { BARRIER_TEN } = BreakingBarrierTypes;

type Values = { chosen: readonly string[]; flags: Flags; own: string };

/** Starts empty at every visit. The answer of an earlier one stays in the tree until the first tap replaces it. */
export const BarrierTenMultiChoice = () => {
  const dispatch = useDispatch();

  const store = (before: Values, flags: Flags) => {
    const entry = {
      answer: { [QUESTION]: flags },
      prev: Object.keys(before.flags).length > 0 ? QUESTION : null,
      next: '',
      freeTextResponse: before.own,
    };
    setBarrierResponse(BARRIER_TEN, { [BARRIER_TEN]: { [QUESTION]: entry } })(dispatch);
  };

  const steps: Steps<typeof QUESTION, Values> = {
    [QUESTION]: {
      fromTop: true,
      content: (page) => (
        <>
          <Title>{question}</Title>
          <Art of={BB10MultiChoice} size="small" line={96} />
          <Chips
            page={page}
            name="chosen"
            label={question}
            options={doubts}
            onChange={(chosen) => {
              const flags = flagsOf(chosen, page.values.flags);
              page.set({ flags });
              store(page.values, flags);
            }}
          />
          <Field
            page={page}
            name="own"
            rows={1}
            placeholder={Translation(
              'components_BreakingBarriers_BarrierTen_BarrierTenMultiChoice_BarrierTenMultiChoice_2',
            )}
          />
        </>
      ),
      ready: ({ chosen, own }) => chosen.length > 0 || own !== '',
      next: ({ values }) => {
        store(values, values.flags);
        return { push: Scenes.BARRIER_TEN_THIRD };
      },
    },
  };

  return <Pages steps={steps} start={QUESTION} values={{ chosen: [], flags: {}, own: '' }} color={Colors.SUMMER_SKY} />;
};
