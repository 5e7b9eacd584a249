import { compareStructural } from 'mobx'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { KeptSession } from '@/core/session/KeptSession'
import { readStoredClubUser } from '@/core/storage/ClubUser'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { clubProperties } from './reader/clubTypes'
import { analyticsUserType, marfeelTypeOfPlan, marfeelUserTypeCode } from './reader/readerTypes'
import type { ClarityService } from './services/ClarityService'
import type { CleverTapService } from './services/CleverTapService'
import type { FirebaseAnalytics } from './services/FirebaseAnalytics'
import type { MarfeelService } from './services/MarfeelService'
import type { TagsService } from './tags/TagsService'
import type { UserBehaviorTagManager } from './tags/UserBehaviorTagManager'

export interface ReaderContextNeeds {
  session: Pick<KeptSession, 'isSignedIn' | 'reader' | 'plan' | 'subscriberId'>
  preferences: Pick<SharedPreferencesService, 'getText'>
  firebase: FirebaseAnalytics
  cleverTap: CleverTapService | undefined
  marfeel: MarfeelService
  clarity: ClarityService | undefined
  tags: TagsService
  usage: UserBehaviorTagManager
}

/** Who reads, as the services know it: a pseudonym, and what kind of reader it is. */
export class ReaderContext {
  private told: ReturnType<ReaderContext['read']> | undefined
  private isContradicted = false

  constructor(private readonly needs: ReaderContextNeeds) {}

  /** Observable, but for the club. */
  read() {
    const { session, preferences } = this.needs
    const { isSignedIn, reader, plan, subscriberId } = session
    const label = plan?.label.trim() ?? ''
    return {
      id: isSignedIn ? reader?.uid : undefined,
      email: isSignedIn ? reader?.email : undefined,
      subscriberId,
      planLabel: label,
      isSubscriber: isSignedIn && plan !== undefined && isPaid(label, plan.tier),
      userType: isSignedIn ? analyticsUserType(label || 'Sin Suscripción') : 'Anonimo',
      marfeelType: isSignedIn ? marfeelTypeOfPlan(plan) : '0',
      // Whoever leaves is gone a moment before what the device has kept of them.
      club: clubProperties(isSignedIn ? readStoredClubUser(preferences.getText('userCB')) : undefined),
    }
  }

  /** Before anything is counted for a reader. What the services know already isn't told again. */
  ensureUserContext() {
    const { firebase, cleverTap, tags, usage } = this.needs
    // Names and birthdays change too, and what the device keeps tells nobody of it.
    cleverTap?.updateProfile()
    const reader = this.read()
    const before = this.told
    if (compareStructural(reader, before) && !this.isContradicted) return
    this.told = reader
    this.isContradicted = false
    // What still waits was said of the reader before.
    if (before && before.id !== reader.id) {
      tags.forgetPending()
      // Told by a sign-in with another company's account, and by no other.
      void firebase.setUserProperty('tipo_Autenticacion', null)
    }
    if (!before || reader.email !== before.email) this.tellWho(reader.email, before?.email)
    for (const [name, value] of Object.entries({ tipo_Usuario: reader.userType, ...reader.club }))
      void firebase.setUserProperty(name, value)
    this.tellType(reader.marfeelType)
    usage.loadForUser(reader.id)
    void tags.sendTags({
      ...reader.club,
      tipo_Usuario: reader.planLabel || 'Anonimo',
      usuario_registrado: String(reader.id !== undefined),
      usuario_suscrito: String(reader.isSubscriber),
    })
  }

  /** A page of the site says something else of the reader. That holds until the next screen. */
  contradict(userType?: string) {
    this.isContradicted = true
    if (userType === undefined) return
    const { marfeelType } = this.read()
    const code = marfeelUserTypeCode(userType)
    // The page may only know that they are signed in.
    this.tellType(code !== '0' && marfeelType === '3' ? marfeelType : code)
  }

  private tellType(marfeelCode: string) {
    const { marfeel, clarity } = this.needs
    void marfeel.setUserType(marfeelCode)
    clarity?.setUserTypeTags(marfeelCode)
  }

  /** A guest isn't counted as whoever read before. Firebase remembers that reader even beyond a restart. */
  private tellWho(email: string | undefined, earlier: string | undefined) {
    const { firebase, marfeel, clarity } = this.needs
    const pseudonym = email && hashUserIdFromEmail(email)
    void firebase.setUserId(pseudonym || null)
    if (earlier) clarity?.startNewVisit()
    if (pseudonym) {
      clarity?.setCustomUserId(pseudonym)
      void marfeel.setSiteUserId(pseudonym)
    } else if (earlier) void marfeel.forgetSiteUserId()
  }
}

/** By its name ("Sin Suscripción" is no subscription), or else by what it costs. */
const isPaid = (label: string, tier: string) => (label !== '' && !/sin/i.test(label)) || tier !== 'free'
