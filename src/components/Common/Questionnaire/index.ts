export { Questionnaire } from './Questionnaire';
export { neighbours, scale, type Answers, type Given, type Question } from './questions';
