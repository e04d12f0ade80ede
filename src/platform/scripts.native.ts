/** A phone's app is one script. */
export const scriptsAreThere = Promise.resolve();
