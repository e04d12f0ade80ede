/*
 * Draws the ladder of fears, as fields to fill in and as finished rungs, and holds the rules it
 * must meet. `bands` is the base of it all: it says which places belong together, in what colour,
 * and how many of them must be filled. Both views and the check go through it, so a change there
 * reaches all three.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field, type Answers, type PageWith } from '@/components/Common/Pages';
import { AppText, Heading, Inline } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { maxWord } from '@/locales/placeholders';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';

const own = numberedTexts('components_ManagingAnxiety_MXLevel3_MXUnit6_MXLevel3_');

/** A ladder is eleven texts: ten rungs from the mildest up, of which any may be empty, and then the plan. */
type LadderTexts = readonly string[];
/**
 * The plan comes right after the rungs 0 to 9, and a ladder is made PLAN + 1 texts long. Stored
 * ladders have their plan at this place, so moving it would make them read wrongly.
 */
export const PLAN = 10;
export const LIMIT = 250;

/**
 * Together the `rungs` cover 0 to 9, each place once, in rising order. They are indexes into the
 * ladder and also the names of the fields.
 */
export const bands = [
  { name: Translation('component_key_MILD'), color: '#DDDCFF', rungs: [0, 1, 2], needs: 2 },
  { name: Translation('component_key_MODERATE'), color: '#B6B4FC', rungs: [3, 4, 5], needs: 2 },
  { name: Translation('component_key_HIGH'), color: Colors.MEDIUM_SLATE_BLUE, rungs: [6, 7, 8, 9], needs: 0 },
];

/**
 * Gives places, not texts, so that the caller still knows the number of a rung: with texts at 0
 * and 2, the mild band gives 0 and 2. An empty text counts as not filled.
 */
const filled = (ladder: LadderTexts, rungs: readonly number[]) => rungs.filter((at) => ladder[at]);

/**
 * Each band must meet its own need; a full one does not make up for another. Rungs 0, 2, 3 and 5
 * are enough, while 0, 1, 2 and 3 leave the moderate band one short.
 */
export const hasEnoughRungs = (ladder: LadderTexts): boolean =>
  bands.every(({ rungs, needs }) => filled(ladder, rungs).length >= needs);

/**
 * `number` counts from 1. A 0 would get past the `&&` as a bare number, which React Native cannot
 * draw outside a text.
 */
const Rung = ({ number, color, children }: { number?: number; color: string; children: ReactNode }) => (
  <View style={styles.rung}>
    {number && (
      <View style={[styles.number, { backgroundColor: color }]}>
        <AppText style={[text.bold, { color: inkOn(color, Colors.GREY_24) }]}>{number}</AppText>
      </View>
    )}
    <View style={surface.fill}>{children}</View>
  </View>
);

/** `page` keeps each text under its place on the ladder. */
export const LadderFields = ({ page }: { page: PageWith<Answers> }) =>
  bands.map(({ name, color, rungs, needs }) => (
    <Fragment key={name}>
      <Heading style={text.subheading}>
        {name} {needs > 0 && <Inline style={[text.small, text.italic, styles.note]}>({own(5)})</Inline>}
      </Heading>
      {rungs.map((at) => (
        <Rung key={at} number={at + 1} color={color}>
          <Field page={page} name={String(at)} placeholder={maxWord(own(1), at + 1)} limit={LIMIT} rows={2} />
        </Rung>
      ))}
    </Fragment>
  ));

/** The rungs that were written, each band that has one under its heading. */
export const Ladder = ({ ladder, numbered }: { ladder: LadderTexts; numbered?: boolean }) =>
  bands
    .filter(({ rungs }) => filled(ladder, rungs).length > 0)
    .map(({ name, color, rungs }) => (
      <Fragment key={name}>
        <Heading style={text.subheading}>{name}</Heading>
        {filled(ladder, rungs).map((at) => (
          <Rung key={at} number={numbered ? at + 1 : undefined} color={color}>
            <AppText style={[styles.words, { backgroundColor: color, color: inkOn(color, Colors.GREY_24) }]}>
              {ladder[at]}
            </AppText>
          </Rung>
        ))}
      </Fragment>
    ));

const styles = StyleSheet.create({
  rung: { flexDirection: 'row', gap: space.s },
  number: { ...surface.centred, width: 36, borderRadius: radius.m },
  words: { borderRadius: radius.m, overflow: 'hidden', paddingHorizontal: space.m, paddingVertical: space.s },
  note: { color: inkOn(Colors.WHITE, Colors.MAGENTA_RED) },
});
