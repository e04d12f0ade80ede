/** Here the records of who changed what would only grow by a name at each start. */
export const hasTabs = false;
