export { Questionnaire } from './Questionnaire';
export { band, neighbours, scale, sum, type Answer, type Answers, type Given, type Question } from './questions';
