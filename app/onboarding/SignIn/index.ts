export { EmailSent } from './EmailSent';
export { ForgotPassword } from './ForgotPassword';
export { SignIn } from './SignIn';
