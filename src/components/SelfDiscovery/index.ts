export { levelThreeReport } from './reportPages';
