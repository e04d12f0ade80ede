/** Whether the app can be open several times on what it has stored. */
export const hasTabs = true;
