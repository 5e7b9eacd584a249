import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { ApiException, isRefusal } from '@/core/network/failures/ApiException'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { forSameReader } from '@/core/session/forSameReader'
import type { KeptSession, NewSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { cleanPhoneCode, type UserProfile } from '@/core/storage/UserProfile'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { offerToSavePassword } from '@/platform/passwordSaving/offerToSavePassword'
import type { AccountAnalytics, LoginMethod } from './AccountAnalytics'
import type { AuthDatasource, Registration } from './data/AuthDatasource'
import type { AuthSessionTokens } from './data/sessions'
import type { KeycloakConfig } from './identity/KeycloakConfig'
import type { KeycloakRopcClient } from './identity/KeycloakRopcClient'
import type { AccountSession } from './session/AccountSession'

type EmailStatus = 'exists' | 'notFound' | 'error'

/** What a reader may tell about themselves; it stays on the device. */
interface PersonalDetails {
  gender?: string
  birthDate?: Date
}

interface Needs {
  session: AccountSession
  kept: KeptSession
  accounts: AuthDatasource
  identity: KeycloakRopcClient
  config: Pick<KeycloakConfig, 'isLoginEnabled'>
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText' | 'remove'>
  analytics: AccountAnalytics
  reporter: Pick<ErrorReporter, 'setCustomKeys'>
}

const registrationDateKey = 'user_registration_date'

/** What the screens of the account do. One thing at a time; what went wrong is in `failure`. */
export class AuthProvider {
  isLoading = false
  /** Nothing after a success. */
  failure: unknown = undefined
  /** Whose account was made, while they could not be signed in yet: the next attempt must not make it again. */
  private madeFor = ''
  /** Whose account may have been made: the answer got lost. */
  private sentFor = ''

  constructor(private readonly needs: Needs) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** For the reader's eyes. */
  get errorMessage(): string {
    return describeRequestError(this.failure)
  }

  /** Whether somebody has an account with this address. */
  async checkEmailStatus(email: string): Promise<EmailStatus> {
    let status: EmailStatus = 'error'
    await this.attempt(async () => {
      try {
        await this.needs.accounts.verifyEmail(email)
        status = 'exists'
      } catch (error) {
        if (!isUnknownAccount(error)) throw error
        status = 'notFound'
      }
    })
    return status
  }

  /** At the identity server when the newspaper uses it, else or after a failure there with the account API. */
  loginWithPassword(email: string, password: string): Promise<boolean> {
    return this.attempt(async () => {
      await this.openWithPassword(email, password)
      this.needs.analytics.login(this.readersEmail, 'App')
    })
  }

  /** With what the identity server gave for an account of Google or Apple. */
  loginWithIdentityTokens(tokens: AuthSessionTokens, method: LoginMethod): Promise<boolean> {
    return this.attempt(async () => this.begin(await this.needs.accounts.fetchSsoUserInfo(tokens), method))
  }

  /** With what the account API gave for an account of Google or Apple. */
  loginWithSocial(session: NewSession, method: LoginMethod): Promise<boolean> {
    return this.attempt(async () => {
      await this.begin(session, method)
      void this.needs.reporter.setCustomKeys({ onesignal_login_type: 'social' })
    })
  }

  /** Makes the account and signs the reader in. */
  register(registration: Registration): Promise<boolean> {
    const { analytics } = this.needs
    return this.attempt(async () => {
      const { email, password } = registration
      const refusal = this.madeFor === email ? undefined : await this.makeAccount(registration)
      await this.openWithPassword(email, password).catch((error) => {
        throw refusal ?? error
      })
      this.madeFor = ''
      this.keepRegistrationDate()
      this.keepPhone(registration)
      analytics.signUp(this.readersEmail)
    })
  }

  recoverPassword(email: string): Promise<boolean> {
    return this.attempt(async () => {
      await this.needs.accounts.recoveryPassword(email)
      this.needs.analytics.resetPassword()
    })
  }

  /** The names that the reader wants to be called by, and what they tell about themselves beside. */
  updateProfile(names: { firstName: string; lastName: string }, personal: PersonalDetails): Promise<boolean> {
    const { accounts, kept, session, analytics } = this.needs
    return this.attempt(async () => {
      const save = forSameReader(kept, () =>
        accounts.updateNameAndLastName(kept.accessToken, names, kept.isFromIdentityServer),
      )
      const keep = forSameReader(kept, () => this.keepProfile(names, personal))
      await save().catch(async (error) => {
        // Whoever was called away from the form comes back with a token of yesterday.
        const isOutdated = error instanceof ApiException && error.statusCode === 401
        if (!isOutdated || !(await session.callRefreshSession({ force: true }))) throw error
        await save()
      })
      await keep()
      analytics.updateRecord()
      // Forced: a kept answer would bring the old name back.
      void session.callRefreshSession({ force: true })
    })
  }

  /** A screen begins anew. */
  clearError() {
    this.failure = undefined
    this.madeFor = ''
    this.sentFor = ''
  }

  private keepProfile(
    names: { firstName: string; lastName: string },
    { gender, birthDate }: PersonalDetails,
  ) {
    this.keepText('user_gender', gender)
    // A birthday is the same day wherever the reader travels.
    const birthDay = formatDateSpanish(birthDate, 'yyyy-MM-dd')
    this.keepText('user_birth_date', birthDay && `${birthDay}T00:00:00.000`)
    this.keepRegistrationDate()
    // The last: whoever follows the reader finds all that is new of them.
    this.changeReader(names)
  }

  private async attempt(action: () => Promise<void>): Promise<boolean> {
    if (this.isLoading) return false
    this.isLoading = true
    this.failure = undefined
    try {
      await action()
      return true
    } catch (error) {
      log.debug(`[AUTH_PROVIDER] ${error}`)
      runInAction(() => {
        this.failure = error
      })
      return false
    } finally {
      runInAction(() => {
        this.isLoading = false
      })
    }
  }

  /** As the account writes it: another spelling would be another reader to whoever counts them. */
  private get readersEmail(): string {
    return this.needs.kept.reader?.email ?? ''
  }

  private async begin(session: NewSession, method: LoginMethod): Promise<void> {
    await this.needs.session.begin(session)
    this.needs.analytics.login(session.reader.email, method)
  }

  /** Gives the no to an account that may be there from the attempt before: then its password opens it. */
  private async makeAccount(registration: Registration): Promise<unknown> {
    const { accounts, config } = this.needs
    const { email } = registration
    try {
      await accounts.register(registration, config.isLoginEnabled)
      this.madeFor = email
      return undefined
    } catch (error) {
      if (isRefusal(error) && this.sentFor === email) return error
      if (!isRefusal(error)) this.sentFor = email
      throw error
    }
  }

  private async openWithPassword(email: string, password: string): Promise<void> {
    const { session, accounts, identity, config } = this.needs
    const begin = async (opened: NewSession) => {
      await session.begin(opened)
      offerToSavePassword()
    }
    let identityFailure: unknown
    if (config.isLoginEnabled) {
      try {
        const opened = await accounts.fetchSsoUserInfo(await identity.requestPasswordGrant(email, password))
        return await begin(opened)
      } catch (error) {
        log.debug(`[KEYCLOAK ROPC] Login fallido: ${error}`)
        identityFailure = error
      }
    }
    const opened = await accounts.login(email, password).catch((error) => {
      const message =
        isRefusal(error) && error.message === ''
          ? 'Credenciales invalidas. Por favor verifica tu email y contrasena.'
          : `Error en autenticación: ${describeRequestError(error)}`
      // Where both have refused, the identity server's words count, on every page that asks for a password.
      throw identityFailure ?? new ApiException(message, { cause: error })
    })
    await begin(opened)
  }

  private changeReader(changes: Partial<UserProfile>) {
    const { kept } = this.needs
    if (kept.reader) kept.changeReader({ ...kept.reader, ...changes })
  }

  /** The account may come back without it, right after it was made. */
  private keepPhone(registration: Registration) {
    const phone = registration.phone.trim()
    const phoneCode = cleanPhoneCode(registration.phoneCode)
    if (phone && phoneCode) this.changeReader({ phone, phoneCode })
  }

  private keepRegistrationDate() {
    const { preferences } = this.needs
    const known = Date.parse(preferences.getText(registrationDateKey) ?? '')
    if (Number.isNaN(known)) void preferences.setText(registrationDateKey, new Date().toISOString())
  }

  private keepText(key: string, text: string | undefined) {
    const { preferences } = this.needs
    void (text ? preferences.setText(key, text) : preferences.remove(key))
  }
}

/** 404, or an older server that only says so in words. */
function isUnknownAccount(error: unknown): boolean {
  if (!(error instanceof ApiException) || error.kind !== 'status') return false
  return error.statusCode === 404 || /no se encontr|no existe|not found/i.test(error.message)
}
