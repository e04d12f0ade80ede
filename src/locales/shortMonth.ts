/** "Jan" to "Dec" in the phone's own time zone, as calendars print them in all our languages. */
export const shortMonth = (moment: Date): string => moment.toDateString().slice(4, 7);
