import { feature } from '@/navigation/feature'
import { ClubScope } from './ClubScope'

/** The discounts that readers get as members of the club. */
export const club = feature({
  Scope: ClubScope,
  open: async () => (await import('./openClub')).openClub,
  screens: {
    'home-club': async () => (await import('./home/HomeClubView')).HomeClubView,
    'search-benefit-view': async () => (await import('./benefits/SearchBenefitView')).SearchBenefitView,
    'detail-benefit-view': async () => (await import('./benefits/DetailBenefitView')).DetailBenefitView,
    'club-savings': async () => (await import('./savings/MySavingsView')).MySavingsView,
    'club-preferences': async () => (await import('./preferences/PreferencesClubView')).PreferencesClubView,
    'detail-challenge-view-by-id': async () =>
      (await import('./challenges/DetailChallengeView')).DetailChallengeView,
    'nearby-benefits-view': async () => (await import('./nearby/NearbyBenefitsView')).NearbyBenefitsView,
    'club-profile': async () => (await import('./profile/ProfileClubView')).ProfileClubView,
    'club-beneficiaries': async () => (await import('./family/BeneficiariesView')).BeneficiariesView,
  },
  ahead: ['home-club'],
  hears: {
    readerChanged: (
      { members, beneficiaries, benefits, challenges, nearby, savings, preferences },
      { isSignedIn },
    ) => {
      preferences.read()
      if (isSignedIn) return members.followReader()
      members.forget()
      beneficiaries.forget()
      challenges.missions.forget()
      savings.forget()
      nearby.forget()
      return benefits.forget()
    },
  },
})
