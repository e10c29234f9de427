import { ForgotPassword } from './ForgotPassword';
import { Login } from './Login';
import { LoginVerifyMFA } from './mfa/LoginVerifyMFA';
import { Register as OlderRegisterName } from './olderSignUp/RegisterName';
import { Register as OlderSignupEmail } from './olderSignUp/SignupEmail';
import { OurPromise } from './promise/OurPromise';
import { ResetPassword } from './ResetPassword';
import { RegisterName } from './signUp/RegisterName';
import { SignupEmail } from './signUp/SignupEmail';

/** Pages after the welcome page. Loaded together, because they share most of their code. */
export const pages = {
  SignupEmail: OlderSignupEmail,
  RegisterName: OlderRegisterName,
  Login,
  ForgotPassword,
  ResetPassword,
  SignupEmailV2: SignupEmail,
  RegisterNameV2: RegisterName,
  'Login/VerifyMFA': LoginVerifyMFA,
  OurPromise,
};
