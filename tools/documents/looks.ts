import type { Kind, Role } from '../../src/components/Common/DocumentView/pieces';
import { Colors } from '../../src/theme/Colors';

// All measures are points, 72 to an inch. A page is as large as a phone.
export const page = { width: 283.5, height: 530, margin: 22.5 };
export const textWidth = page.width - 2 * page.margin;

export interface Look {
  size: number;
  leading: number;
  bold?: boolean;
  ink: string;
  /** What its own box leaves free around the text. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

const prose: Record<Role, Look> = {
  title: { size: 16.5, leading: 24.8, bold: true, ink: Colors.BLUE_BLACK, left: 12, right: 12, top: 12, bottom: 12 },
  heading: { size: 12.8, leading: 19, bold: true, ink: Colors.BLUE_BLACK },
  paragraph: { size: 12, leading: 18.6, ink: Colors.LIGHT_BLACK },
  item: { size: 12, leading: 18.6, ink: Colors.LIGHT_BLACK, left: 13.5 },
};

const verse: Record<Role, Look> = {
  ...prose,
  heading: { size: 11.3, leading: 17, bold: true, ink: Colors.BLUE_BLACK, top: 12 },
  paragraph: { size: 11.3, leading: 17.4, ink: Colors.LIGHT_BLACK },
};

export const kinds: Record<Kind, { looks: Record<Role, Look>; ground: string }> = {
  guide: { looks: prose, ground: Colors.HOME_BARRIERS_BLUE },
  poem: { looks: verse, ground: Colors.CREAM },
};

/** The space between a piece and the one above it. */
export function gap(kind: Kind, above: Role | undefined, role: Role): number {
  if (!above) return 0;
  if (above === 'title') return 13.5;
  if (above === 'heading') return 4.5;
  if (above === 'item' && role === 'item') return 5.3;
  if (role === 'heading') return kind === 'poem' ? 22.5 : 15;
  return kind === 'poem' ? 13.5 : 9;
}
