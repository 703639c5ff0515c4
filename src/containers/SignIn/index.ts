export { NicknameAndAgreement } from './SignUpInput/NicknameAndAgreement';
export { BirthYearAndTastes } from './TasteSteps/BirthYearAndTastes';
