export { levelThreeReport, type ReportCardContent, type ReportNext } from './report';
export { ReportCard } from './ReportCard';
