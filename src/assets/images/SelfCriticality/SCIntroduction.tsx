import { LocaleLookup, type LocaleKey } from '@/locales';
import {
  Blob,
  Bubble,
  cloth,
  Ground,
  Person,
  Picture,
  tints,
  Words,
  wrap,
  type DrawingProps,
  type Place,
} from '../kit';

const voices: (Place & { says: LocaleKey; colour: string })[] = [
  { says: 'picture_SCIntroduction_1', colour: cloth.plum, x: 150, y: 82 },
  { says: 'picture_SCIntroduction_2', colour: cloth.slate, x: 68, y: 152 },
  { says: 'picture_SCIntroduction_3', colour: cloth.maroon, x: 232, y: 152, flip: true },
];

/** What the inner critic says, in the person's language, and the question whether one knows it. */
export const SCIntroduction = (props: DrawingProps) => {
  const caption = LocaleLookup('picture_SCIntroduction_4');
  return (
    <Picture box={[300, 360]} {...props}>
      <Blob y={56} tint={tints.selfCriticality} />
      <Ground y={296} colour={tints.selfCriticality.soft} />
      {voices.map(({ says, ...bubble }) => (
        <Bubble key={says} width={134} height={54} {...bubble}>
          <Words lines={wrap(LocaleLookup(says), 15)} size={15} colour="#FFFFFF" />
        </Bubble>
      ))}
      <Person
        x={150}
        y={300}
        scale={0.96}
        pose="floor"
        outfit="kurta"
        hair="side"
        skin="brown"
        mood="sad"
        tilt={5}
        colour={cloth.marigold}
        trim={cloth.maroon}
        left="cheek"
        right="lap"
      />
      <Words lines={wrap(caption, 26)} x={150} y={334} size={19} />
    </Picture>
  );
};
