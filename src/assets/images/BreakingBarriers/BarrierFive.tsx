import { Circle, Path } from 'react-native-svg';
import { At, cloth, Heart, Lines, paper, Phone, type DrawingProps, type Place } from '../kit';
import { actor, Cot, Inset, Plain, Room, Says, Split } from '../kit/film';
import { Card } from '../kit/film/Card';

const Ram = actor({ outfit: 'tee', hair: 'curly', colour: cloth.terracotta, skin: 'brown' });
const Shyam = actor({ outfit: 'shirt', hair: 'side', glasses: true, colour: cloth.teal });
const Teacher = actor({ outfit: 'sari', hair: 'bun', hairColour: 'grey', bindi: true, colour: cloth.maroon });
const Student = actor({ outfit: 'salwar', hair: 'scarf', wrap: cloth.plum, colour: cloth.lilac });
const Driver = actor({ outfit: 'shirt', hair: 'turban', wrap: cloth.marigold, beard: true, colour: cloth.moss });

const Label = ({ colour, ...place }: Place & { colour: string }) => (
  <At {...place}>
    <Path d="M-34 0L-20 -15H32V15H-20z" fill={colour} />
    <Circle cx={-21} r={3} fill={paper} />
    <Lines x={-10} y={-4} widths={[32, 22]} colour={paper} />
  </At>
);

/** Labels fly at somebody, and one has stuck. */
export const BB5IntroImg = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Ram mood="sad" />
      <Label x={62} y={52} turn={20} flip colour={cloth.slate} />
      <Label x={56} y={128} turn={-8} flip colour={cloth.maroon} />
      <Label x={256} y={48} turn={-20} colour={cloth.terracotta} />
      <Label x={264} y={122} turn={6} colour={cloth.slate} />
      <Label x={162} y={146} turn={-12} scale={0.8} colour={cloth.indigo} />
    </Plain>
  </Card>
);

/** It can be anybody, and nobody can tell by looking. */
export const rethinkMental = (props: DrawingProps) => (
  <Card {...props}>
    <Plain>
      <Teacher x={46} scale={0.95} mood="smile" />
      <Driver x={274} scale={0.95} mood="smile" />
      <Ram x={122} scale={1} mood="smile" />
      <Student x={198} scale={1} mood="smile" />
      <Heart x={160} y={34} scale={1.4} />
    </Plain>
  </Card>
);

/** Ram stays in his room and imagines his class. */
export const bb5PreChat1 = (props: DrawingProps) => (
  <Card {...props}>
    <Room night>
      <Cot x={108} />
      <Ram seated x={90} faces="right" mood="worried" right="chin" />
      <Inset x={246} y={72} scale={1}>
        <Label x={-4} y={-18} turn={-10} colour={cloth.slate} />
        <Label x={4} y={20} turn={8} colour={cloth.terracotta} />
      </Inset>
    </Room>
  </Card>
);

/** He writes, and Shyam answers. */
export const bb5PreChat2 = (props: DrawingProps) => (
  <Card {...props}>
    <Split night>
      <Ram x={58} faces="right" right="heart">
        <Phone x={12} y={28} scale={0.42} turn={12} />
      </Ram>
      <Shyam x={264} faces="left" mood="smile" right="heart">
        <Phone x={12} y={28} scale={0.42} turn={12} />
      </Shyam>
      <Says x={118} y={70} />
      <Says x={204} y={132} flip>
        <Heart />
      </Says>
    </Split>
  </Card>
);
