import { Circle, Path } from 'react-native-svg';
import { Picture, tints, type DrawingProps } from '../kit';

/** Stands for a therapist without a photo, so it has no face that could be taken for theirs. */
export const expertProfileImage = (props: DrawingProps) => (
  <Picture box={[100, 100]} {...props}>
    <Circle cx={50} cy={50} r={50} fill={tints.professional.soft} />
    <Circle cx={50} cy={38} r={17} fill={tints.professional.deep} />
    <Path d="M17 87.5C20 68 34 60 50 60S80 68 83 87.5A50 50 0 0 1 17 87.5z" fill={tints.professional.deep} />
  </Picture>
);
