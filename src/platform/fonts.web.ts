/** Lets the browser have the app's fonts, which would hold up the first screen: until then it shows its own. */
export const loadFonts = (): void => {
  const faces = document.createElement('link');
  faces.rel = 'stylesheet';
  faces.href = '/fonts/faces.css';
  document.head.append(faces);
};
