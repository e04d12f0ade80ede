import { Children, Fragment, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoteFrame } from '@/assets/images/SelfHelp/NoteFrame';
import { languageShown } from '@/locales';
import { Colors, radius, space, text } from '@/theme';
import { Band, Paragraph } from '../Pages';
import { AppText } from '../Text';
import { dateText, dayOf } from './entries';

interface Props {
  children: string;
  color: string;
  /** Cuts the note after so many lines, for a list. */
  lines?: number;
}

/** What a person wrote, on ruled paper. It stands above fields, and is not drawn again with every letter typed. */
export const Note = memo(({ children, color, lines }: Props) => (
  <View style={styles.sheet}>
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <NoteFrame color={color} spacing={text.body.lineHeight} top={space.m} />
    </View>
    <AppText numberOfLines={lines}>{children}</AppText>
  </View>
));

interface AnsweredProps {
  note?: string;
  color: string;
  /** An answer is a text, several, or whatever else shows it. */
  answers: readonly { band: string; answer: ReactNode }[];
  /** Stands between the note and the first band. */
  children?: ReactNode;
}

/** A note, and under a band each what the person answered to it. */
export const AnsweredNote = ({ note = '', color, answers, children }: AnsweredProps) => (
  <>
    <Note color={color}>{note}</Note>
    {children}
    {answers.map(({ band, answer }) => (
      <Fragment key={band}>
        <Band color={color}>{band}</Band>
        {Children.map(answer, (part) => (typeof part === 'string' ? <Paragraph align="left">{part}</Paragraph> : part))}
      </Fragment>
    ))}
  </>
);

/** The day of an entry; without one, today. */
export const Day = ({ date = dateText() }: { date?: string }) => (
  <AppText style={text.small}>{dayOf(date, languageShown())}</AppText>
);

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.WHISPER,
    borderRadius: radius.m,
    padding: space.m - 1,
  },
});
