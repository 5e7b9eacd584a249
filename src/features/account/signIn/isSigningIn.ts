import type { AccountServices } from '../AccountScope'

/** From the first tap until the reader has left the page: nobody signs in twice at once. */
export function isSigningIn({ auth, social, pages }: Pick<AccountServices, 'auth' | 'social' | 'pages'>) {
  return auth.isLoading || social.isOpen || pages.isCompleting
}
