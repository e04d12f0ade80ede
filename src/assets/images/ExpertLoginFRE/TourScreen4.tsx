import {
  Blob,
  Bubble,
  cloth,
  Ground,
  Microphone,
  Person,
  Picture,
  Pot,
  Table,
  tints,
  Waves,
  type DrawingProps,
} from '../kit';

/** A therapist answers aloud, so that it is a person who is heard. */
export const TourScreen4 = (props: DrawingProps) => (
  <Picture box={[300, 260]} {...props}>
    <Blob tint={tints.professional} kind={0} />
    <Person
      x={108}
      y={190}
      scale={1.16}
      pose="half"
      build="broad"
      outfit="shirt"
      hair="turban"
      wrap={cloth.terracotta}
      beard
      hairColour="grey"
      skin="wheat"
      mood="speaking"
      look={0.5}
      colour={cloth.sky}
      left="lap"
      right={[44, 50, 62, 26]}
    />
    <Bubble x={196} y={92} width={96} height={48} colour={tints.professional.main}>
      <Waves scale={0.92} colour="#FFFFFF" />
    </Bubble>
    <Ground colour={tints.professional.soft} />
    <Table x={150} y={240} width={256} height={52} closed />
    <Microphone x={206} y={184} scale={1.1} />
    <Pot x={256} y={184} kind="sprout" scale={0.8} />
  </Picture>
);
