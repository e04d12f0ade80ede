/** Settles when the page has run all the scripts that it names. What loads later rests on them. */
export const scriptsAreThere = new Promise<void>((settle) => {
  if (document.readyState === 'complete') settle();
  else document.addEventListener('DOMContentLoaded', () => settle());
});
