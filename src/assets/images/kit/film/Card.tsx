import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { Picture, type DrawingProps } from '../Picture';

interface Props extends DrawingProps {
  /** The colour of what it lies on. The kit uses no masks, so its corners are painted over. */
  on?: string;
  children: ReactNode;
}

/** A set of the films as a picture on a page. */
export const Card = ({ on = Colors.WHITE, children, ...size }: Props) => (
  <Picture box={[320, 200]} {...size}>
    {children}
    <Path
      d="M-400 -400H720V600H-400zM18 0Q0 0 0 18V182Q0 200 18 200H302Q320 200 320 182V18Q320 0 302 0z"
      fill={on}
      fillRule="evenodd"
    />
  </Picture>
);
