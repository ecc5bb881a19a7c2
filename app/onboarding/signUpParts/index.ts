export { AppleDetails } from './AppleDetails';
export { AppleSignUpBtn } from './AppleSignUpBtn';
export { EmailSignUpBtn } from './EmailSignUpBtn';
export { FBSignUpBtn } from './FBSignUpBtn';
export { JoinNationalityTitle } from './JoinNationalityTitle';
export { TopSectionBg } from './TopSectionBg';
export { Wrapper } from '../kit/Wrapper';
