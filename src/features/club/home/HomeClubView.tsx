import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Pressable, type ScrollViewInstance, StyleSheet, View, type ViewInstance } from 'react-native'
import type { Loaded } from '@/core/async/Loaded'
import { isRefusal } from '@/core/network/failures/ApiException'
import { formatCurrencyCop } from '@/core/text/pesos'
import { seconds } from '@/core/time/durations'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { clubHomeArguments } from '@/navigation/screenArguments'
import { useWhenHere } from '@/navigation/useWhenHere'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { focusListener } from '@/platform/screenReader/focusListener'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { BenefitCategoriesGrid } from '../benefits/BenefitCategoriesGrid'
import type { BenefitCategory } from '../benefits/BenefitFiltersProvider'
import { SearchEntry } from '../benefits/BenefitSearchBox'
import { BenefitsCarousel } from '../benefits/BenefitsCarousel'
import { BenefitsGrid } from '../benefits/BenefitsGrid'
import { BenefitsPagination } from '../benefits/BenefitsPagination'
import { useClub } from '../ClubScope'
import { ChallengesSection } from '../challenges/ChallengesSection'
import { type BenefitListItem, onOffer } from '../data/Benefit'
import { ClubPage } from '../frame/ClubPage'
import { useNewDay } from '../frame/useNewDay'
import { useClubDoor } from '../member/useClubDoor'
import { useForMember } from '../member/useForMember'
import { NearbyPreview } from '../nearby/NearbyPreview'
import { ClubWelcome } from './ClubWelcome'
import { KeptBenefits } from './KeptBenefits'

/** The first page of the club: what there is for its members. */
export const HomeClubView = observer(function HomeClubView() {
  const { analytics, benefits, challenges, filters, homeUrl, members, savings, session } = useClub()
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const { showClubForm } = clubHomeArguments(entry)
  const door = useClubDoor({ opensByItself: true, asksToJoin: showClubForm })
  const scroller = useRef<ScrollViewInstance>(null)
  const content = useRef<ViewInstance>(null)
  const list = useRef<ViewInstance>(null)
  const isSignedIn = door.access !== 'signIn'
  const { isClubUserLoggedIn } = members

  useEffect(() => {
    if (!isActive) return
    analytics.logScreenView('Club_Home', 'HomeClubView')
    analytics.logPageView(homeUrl)
  }, [isActive, analytics, homeUrl])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the club hides some things from guests, and forgets all with a reader
  useWhenHere(() => benefits.visit(), [session.reader?.uid, benefits.departures, benefits])
  useForMember(savings.loadSavings)
  useNewDay()

  const selectCategory = (category: BenefitCategory) => {
    const { id, name } = category
    analytics.tellCampaigns('club_category_selected', {
      category_id: id,
      category_name: name,
      source: 'club_home',
    })
    // What it features begins at the first.
    benefits.inFront.delete(`${id}`)
    filters.selectCategory(category)
    // Whoever chooses the same kind again wants its beginning.
    void benefits.selectPage(1)
    void benefits.visit()
  }
  const retry = () => {
    if (isClubUserLoggedIn) void savings.loadSavings()
    void challenges.missions.ask()
    return benefits.visit()
  }
  const [turning, setTurning] = useState<number>()
  const selectPage = (page: number) => {
    setTurning(page)
    const isOver = () => setTurning((now) => (now === page ? undefined : now))
    // The way up to its head may take longer than the page.
    void benefits.selectPage(page).then(() => setTimeout(isOver, 1 * seconds))
    if (list.current) focusListener(list.current)
    // The new page begins where the old one did. What stands above may have grown since it was laid out.
    if (content.current)
      list.current?.measureLayout(content.current, (_, y) =>
        scroller.current?.scrollTo({ y, animated: !prefersCalm() }),
      )
  }
  const { items, page } = benefits
  const wide = !isTablet && styles.wide
  const kind = `${filters.selectedCategory?.id}`
  const banners = carouselOf(benefits.banners)
  const featured = carouselOf(benefits.featured)
  const { value: listed, failure: listFailure } = benefits.list
  const { value: summary, failure } = savings.shown
  const hasSaved = isClubUserLoggedIn && (summary ? summary.totalSaving > 0 : !failure)
  // Some clubs show their benefits to members only.
  const isShut = !isSignedIn && !items && isRefusal(listFailure)
  // While the club looks up somebody who has been asked, or who waits to be a member, nothing moves under their eyes.
  const [hasAsked, setHasAsked] = useState(false)
  const asksWho = isSignedIn && !isClubUserLoggedIn && (hasAsked || members.hasJoined || !members.isBusy)
  if (asksWho !== hasAsked) setHasAsked(asksWho)
  // On phones the page opens with a picture from edge to edge.
  const opensWide = !isTablet && isSignedIn && !asksWho && banners?.length !== 0
  return (
    <ClubPage title="Club Brisala" door={door} scroller={scroller}>
      <View ref={content}>
        {!isSignedIn && <ClubWelcome onEnter={door.open} />}
        {!isShut && (
          <View style={[styles.content, opensWide && styles.atTop, turning !== undefined && unheld]}>
            {asksWho && (
              <Invitation
                icon="card"
                title="Identifícate y usa tus beneficios"
                text="Con tu documento de identidad sabemos si eres socio."
                onPress={door.open}
              />
            )}
            {banners?.length !== 0 && (
              <View style={wide}>
                <BenefitsCarousel name="banners" benefits={banners} />
                <View style={[styles.line, !hasSaved && styles.apart, { backgroundColor: roles.divider }]} />
              </View>
            )}
            {hasSaved && (
              <SavedWithClub total={summary?.totalSaving} onPress={() => router.goNamed('club-savings')} />
            )}
            <NearbyPreview onOpen={() => router.pushNamed('nearby-benefits-view')} />
            <SearchEntry onPress={() => router.pushNamed('search-benefit-view')} />
            <View style={[styles.section, featured?.length === 0 && styles.apart]}>
              <AppTranslatableText variant="title" role="heading">
                Categorías
              </AppTranslatableText>
              <BenefitCategoriesGrid selected={filters.selectedCategory} onSelect={selectCategory} />
            </View>
            {featured?.length !== 0 && (
              <View style={wide}>
                <BenefitsCarousel key={kind} name={kind} benefits={featured} />
              </View>
            )}
            <View ref={list} style={[styles.list, unheld]}>
              <AppTranslatableText variant="title" role="heading">
                {filters.selectedCategory?.name ?? 'Todos los beneficios'}
              </AppTranslatableText>
              {listFailure && !items?.length ? (
                <>
                  <FailureMessage
                    failure={listFailure}
                    title="No pudimos cargar los beneficios"
                    onRetry={retry}
                    fillsPage={false}
                  />
                  <KeptBenefits benefits={onOffer(benefits.kept.value ?? [])} />
                </>
              ) : items?.length === 0 ? (
                <AppTranslatableText variant="summary">
                  No hay contenidos disponibles en este momento
                </AppTranslatableText>
              ) : (
                <BenefitsGrid
                  title={page > 1 ? `Página ${page}` : filters.selectedCategory?.name}
                  benefits={items}
                />
              )}
              <BenefitsPagination total={listed?.total ?? 0} current={page} onPageSelected={selectPage} />
            </View>
            <ChallengesSection door={door} />
            {isClubUserLoggedIn && (
              <Invitation
                icon="heart"
                title="Tus preferencias"
                text="Elige qué beneficios te interesan."
                onPress={() => router.pushNamed('club-preferences')}
              />
            )}
          </View>
        )}
      </View>
    </ClubPage>
  )
})

/** As many as one looks through. The club may feature more, and what comes first matters most to it. */
const mostOnCarousel = 6

/** `undefined` while it is coming. Nothing is said of what can't be had: the list below does. */
function carouselOf({ value, failure }: Pick<Loaded<readonly BenefitListItem[]>, 'value' | 'failure'>) {
  if (value) return onOffer(value).slice(0, mostOnCarousel)
  return failure ? [] : undefined
}

/** What the club has been worth so far. While that is being added up, its place is kept. */
function SavedWithClub({ total, onPress }: { total: number | undefined; onPress: () => void }) {
  const { roles, colors } = useTheme()
  const isComing = total === undefined
  const color = isComing ? 'transparent' : roles.onAccentSoft
  return (
    <Pressable
      role="link"
      aria-hidden={isComing}
      disabled={isComing}
      onPress={onPress}
      style={({ pressed }) => [
        styles.saved,
        { backgroundColor: isComing ? roles.skeleton : roles.accentSoft },
        pressed && styles.pressed,
      ]}
    >
      <Icon name="savings" size={24} color={isComing ? color : colors.brandGreen} />
      <AppTranslatableText variant="label" style={[styles.savedWords, { color }]}>
        Con el club has ahorrado
      </AppTranslatableText>
      <AppText variant="smallTitle" style={{ color }}>
        {formatCurrencyCop(total ?? usualSaving)}
      </AppText>
    </Pressable>
  )
}

/** Browsers hold on to what is in sight while it changes, and would scroll past the head of a new page. */
const unheld: object = { overflowAnchor: 'none' }

/** As wide as most sums. */
const usualSaving = 100_000

interface InvitationProps {
  icon: IconName
  title: string
  text: string
  onPress: () => void
}

function Invitation({ icon, title, text, onPress }: InvitationProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.invitation, { borderColor: roles.divider }, pressed && styles.pressed]}
    >
      <View style={[styles.badge, { backgroundColor: roles.accentSoft }]}>
        <Icon name={icon} size={22} color={roles.accent} />
      </View>
      <View style={styles.words}>
        <AppTranslatableText variant="label" style={styles.strong}>
          {title}
        </AppTranslatableText>
        <AppTranslatableText variant="caption">{text}</AppTranslatableText>
      </View>
      <Icon name="chevronRight" size={20} color={roles.textTertiary} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // One margin for all of it: what stands below each other begins at one line.
  content: { gap: 23, paddingHorizontal: space.xl, paddingTop: 18, paddingBottom: space.xxl },
  atTop: { paddingTop: 0 },
  wide: { marginHorizontal: -space.xl },
  line: { height: 1, marginTop: space.xl, marginBottom: -3 },
  apart: { marginBottom: 22 },
  section: { gap: space.l, marginBottom: -7 },
  list: { gap: space.l },
  saved: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minHeight: 48,
    padding: space.s,
    borderRadius: radius.m,
  },
  savedWords: { fontSize: 13 },
  invitation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  badge: { width: 42, height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  strong: font('IBMPlexSans', 600),
  pressed: { opacity: 0.75 },
})
