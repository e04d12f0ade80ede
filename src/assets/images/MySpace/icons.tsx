/*
 * Draws four icons, each on a round disc in the soft shade of its own tint. The disc is painted
 * first and the motif over it. Both level icons use the same stairs and differ only in where the
 * flag's foot stands.
 */
import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { cloth, ink, Lifebuoy, Lines, Note, Picture, tints, type DrawingProps, type Tint } from '../kit';

const Round = ({ tint, children, ...size }: DrawingProps & { tint: Tint; children: ReactNode }) => (
  <Picture box={[100, 100]} {...size}>
    <Circle cx={50} cy={50} r={48} fill={tint.soft} />
    {children}
  </Picture>
);

/** Three stairs, with a flag on the one that was reached. */
const Stairs = ({ x, y }: { x: number; y: number }) => (
  <>
    <Path d="M18 78V66H39V54H60V42H81V78z" fill={tints.home.main} />
    <Path d={`M${x} ${y}v-34`} stroke={ink} strokeWidth={3.5} strokeLinecap="round" />
    <Path d={`M${x + 1} ${y - 35}l21 8l-21 8z`} fill={cloth.terracotta} />
  </>
);

/**
 * The foot stands at 66, the top of the lowest stair, and about midway between its edges at 18 and
 * 39.
 */
export const SDLevel1MySpaceIcon = (props: DrawingProps) => (
  <Round tint={tints.home} {...props}>
    <Stairs x={28} y={66} />
  </Round>
);

/**
 * One stair up: its top is at 54 and runs from 39 to 60, so both numbers must follow the stairs'
 * path if that changes.
 */
export const SDLevel2MySpaceIcon = (props: DrawingProps) => (
  <Round tint={tints.home} {...props}>
    <Stairs x={49} y={54} />
  </Round>
);

/** A sheet with a small chart and what it means. */
export const ReportIcon = (props: DrawingProps) => (
  <Round tint={tints.selfDiscovery} {...props}>
    <Note x={50} y={50} scale={0.84}>
      <Path
        d="M-15 -2V-12M0 -2V-26M15 -2V-18"
        stroke={tints.selfDiscovery.main}
        strokeWidth={9}
        strokeLinecap="round"
      />
      <Lines x={-20} y={16} widths={[40, 28]} />
    </Note>
  </Round>
);

export const CrisisIcon = (props: DrawingProps) => (
  <Round tint={tints.crisis} {...props}>
    <Lifebuoy x={50} y={50} scale={0.8} />
  </Round>
);
