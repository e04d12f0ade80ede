export { levelThreeReport } from './reportPages';
export { FirstReport } from './FirstReport';
