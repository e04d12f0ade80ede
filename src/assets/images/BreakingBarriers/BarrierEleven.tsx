import { cloth, Note, Person, Pot, type DrawingProps } from '../kit';
import { Doctor } from '../kit/film/actors';
import { Hospital } from '../kit/film/Places';
import { RainCloud, Says } from '../kit/film/Sets';
import { Scene, Session, standing } from './cast';

const man = standing({ hair: 'short', hairColour: 'grey', moustache: true, skin: 'deep', colour: cloth.moss });

/** He leaves the hospital with a slip, and no lighter than he came. */
export const BB11Image = (props: DrawingProps) => (
  <Scene kind={1} {...props}>
    <Hospital x={92} y={238} scale={0.95} />
    <Person {...man} x={220} y={244} scale={0.76} pose="walk" mood="sad" tilt={8} />
    <Note x={252} y={168} scale={0.36} turn={14} />
    <RainCloud x={222} y={26} scale={0.8} />
  </Scene>
);

/** Another doctor, who has time to listen. */
export const BB11Again = (props: DrawingProps) => (
  <Session kind={2} who={{ ...man, mood: 'speaking', right: 'offer' }} Helper={Doctor} {...props}>
    <Says x={122} y={80} />
    <Pot x={150} y={240} kind="sprout" />
  </Session>
);
