export interface MomentAsked {
  /** A day, or a time of day. What the picker does not ask for stays as in `from`. */
  mode: 'date' | 'time';
  /** Where the picker stands at first. */
  from: Date;
  /** The first day that is offered. */
  earliest?: Date;
}

export interface MomentPickerProps extends MomentAsked {
  label: string;
  /** With nothing while what is typed is no moment that may be picked. */
  onChange: (moment: Date | undefined) => void;
}

/** Only where the picker is a dialog of the system. It says nothing when the person cancels. */
export type AskForMoment = ((asked: MomentAsked, onPick: (moment: Date) => void) => void) | undefined;
