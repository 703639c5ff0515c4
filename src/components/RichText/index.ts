export { RichText } from './RichText';
export { ParsedText, type ParseRule } from './ParsedText';
export { TextWithNumberFont } from './TextWithNumberFont';
export { getPropsForParsedText } from './parsedTextRules';
export { errorInvalidTag, parseText, type RichTextMarkup } from './markup';
export { BulletText } from './BulletText';
