export { levelThreeReport } from './Report/report';
