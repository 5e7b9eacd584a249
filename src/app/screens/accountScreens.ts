import { LateScreen } from './LateScreen'

/** All that only readers with an account need, or those who want one. */
export const accountScreens = {
  profile: new LateScreen(
    async () => (await import('@/features/account/profile/HomeProfileView')).HomeProfileView,
  ),
  savedArticles: new LateScreen(
    async () => (await import('@/features/saved/screen/SavedArticlesView')).SavedArticlesView,
  ),
  textSize: new LateScreen(
    async () => (await import('@/features/articles/textSize/FontSizeSheet')).FontSizeSheet,
  ),
  anonymousUser: new LateScreen(
    async () => (await import('@/features/account/profile/AnonymousUserView')).AnonymousUserView,
  ),
  login: new LateScreen(async () => (await import('@/features/account/signIn/LoginView')).LoginView),
  register: new LateScreen(
    async () => (await import('@/features/account/register/RegisterView')).RegisterView,
  ),
  completeRegister: new LateScreen(
    async () => (await import('@/features/account/register/CompleteRegisterView')).CompleteRegisterView,
  ),
  passwordStep: new LateScreen(
    async () => (await import('@/features/account/signIn/PasswordStepView')).PasswordStepView,
  ),
  recoveryPassword: new LateScreen(
    async () => (await import('@/features/account/recovery/RecoveryPasswordView')).RecoveryPasswordView,
  ),
  recoveryConfirmation: new LateScreen(
    async () =>
      (await import('@/features/account/recovery/RecoveryConfirmationView')).RecoveryConfirmationView,
  ),
  identityRecovery: new LateScreen(
    async () => (await import('@/features/account/recovery/KeycloakRecoveryWebView')).KeycloakRecoveryWebView,
  ),
}
