import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'

export type LoginMethod = 'App' | 'Google' | 'Apple'

/** Whoever is back so soon has only passed through. */
const sameVisit = 500

const pseudonym = (email: string) => (email ? { user_id: hashUserIdFromEmail(email) } : undefined)

/** What the newspaper learns about signing in and registering. */
export class AccountAnalytics {
  private profileOpenedAt = Number.NEGATIVE_INFINITY

  constructor(private readonly analytics: AnalyticsService) {}

  preLogin(method: LoginMethod) {
    this.analytics.logEvent('pre_login', { screen_name: 'Iniciar_Sesion', method })
  }

  preSignUp() {
    this.analytics.logEvent('pre_sign_up', { screen_name: 'Iniciar_Sesion', method: 'App' })
  }

  login(email: string, method: LoginMethod) {
    this.analytics.logEvent('login', {
      screen_name: 'Iniciar_Sesion_Contraseña',
      method,
      tipo_Usuario: 'Registrado',
      ...pseudonym(email),
    })
    if (method !== 'App') this.analytics.setUserProperty('tipo_Autenticacion', method.toLowerCase())
  }

  logout() {
    this.analytics.tellCampaigns('logout')
  }

  signUp(email: string) {
    const step = 'sign_up_step1'
    this.analytics.logEvent('sign_up', { screen_name: 'Registro', method: 'App', step, ...pseudonym(email) })
  }

  resetPassword() {
    this.analytics.logEvent('reset_password', { screen_name: 'Reset_Password' })
  }

  updateRecord() {
    this.analytics.logEvent('update_record', { screen_name: 'Your_Profile' })
  }

  gamesOpened(facts: EventParameters) {
    this.analytics.logGamesOpened('preferences', 'Preferences', facts)
  }

  /** Something was chosen in the profile. */
  menu(select_menu: string) {
    const place = 'Preferencias'
    this.analytics.logEvent('menu', { screen_name: place, select_menu, ubication_menu: place })
  }

  sectionOpened(event: string, facts: EventParameters) {
    this.analytics.tellCampaigns(event, facts)
  }

  profileOpened() {
    const now = Date.now()
    if (now - this.profileOpenedAt < sameVisit) return
    this.profileOpenedAt = now
    this.screenView('Preferences', 'HomeProfileView')
  }

  screenView(name: string, view: string) {
    this.analytics.logScreenView(name, view)
  }
}
