export { HtmlText } from './HtmlText';
export { plainText } from './parseHtml';
