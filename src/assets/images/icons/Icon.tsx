import Svg, { Path } from 'react-native-svg';
import { iconPaths, isSolid, type IconName } from './paths';

export type { IconName };

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

/** A browser would squeeze it beside a long text. */
const whole = [{ flexShrink: 0 }];

/** Silent for screen readers: the button or text around an icon says what it does. */
export const Icon = ({ name, size = 24, color = '#333333' }: IconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" style={whole} aria-hidden>
    <Path
      d={iconPaths[name]}
      fill={isSolid(name) ? color : 'none'}
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
