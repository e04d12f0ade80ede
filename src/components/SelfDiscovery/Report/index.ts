export { levelThreeReport, type ReportCardContent } from './report';
export { ReportCard } from './ReportCard';
