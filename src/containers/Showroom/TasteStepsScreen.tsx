export { BirthYearAndTastes as default } from '@/containers/SignIn';
