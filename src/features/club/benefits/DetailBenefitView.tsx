import { observer } from 'mobx-react-lite'
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ApiException } from '@/core/network/failures/ApiException'
import { HtmlText } from '@/features/news/html/HtmlText'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { pageId } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useShare } from '@/ui/overlays/useShare'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { hasEnded } from '../data/Benefit'
import { isRefusal } from '../data/isRefusal'
import { CollapsingPage } from '../frame/CollapsingPage'
import { FoldedTerms } from '../frame/FoldedTerms'
import { tierOf } from '../frame/tiers'
import { useNewDay } from '../frame/useNewDay'
import { useClubDoor } from '../member/useClubDoor'
import { Discount, MemberTypeLabel } from './BenefitCards'
import { DiscountCode } from './DiscountCode'
import { tellBenefitSeen } from './tellBenefitSeen'
import { benefitSiteLabel, formatBenefitValidity, weekdaysIn } from './validity'

/** One benefit: what it is worth, when and where, and how to get it. */
export const DetailBenefitView = observer(function DetailBenefitView() {
  const { analytics, benefits, isOpenToGuests, members, session } = useClub()
  const { entry } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const id = pageId(entry)
  const door = useClubDoor()
  const snackBars = useSnackBars()
  const asker = () => {
    if (session.isSignedIn) return members.user?.segmentId ?? 0
    return isOpenToGuests ? 'guest' : undefined
  }
  const mayLook = asker() !== undefined
  const [benefit] = useState(() => benefits.openBenefit(id, asker))
  useNewDay()
  const { failure, value } = benefit
  const isOver = value !== undefined && hasEnded(value)
  // What the club says no to isn't shown, whatever the device remembers.
  const detail = isOver || isRefusal(failure) ? undefined : value
  usePageTitle(detail?.title ?? 'Beneficio')
  // biome-ignore lint/correctness/useExhaustiveDependencies: the club tells each kind of members something else
  useWhenHere(benefit.ask, [asker(), benefit])
  const isUnknown = !detail && (isOver || failure !== undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: however often its page is loaded, it was seen once
  useEffect(() => {
    if (detail) tellBenefitSeen(analytics, detail)
    else if (isUnknown || !mayLook)
      analytics.logScreenView('Club_Benefit_Detail', 'DetailBenefitView', { isNameKept: true })
  }, [analytics, detail?.id, isUnknown, mayLook])

  const isGone = isOver || (failure instanceof ApiException && failure.statusCode === 404)
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      {detail && mayLook ? (
        <Benefit
          detail={detail}
          isComing={failure === undefined}
          onEnter={() =>
            // Whoever has to sign in first changes none of their data by that.
            door.openFor(
              door.access === 'identify'
                ? () => snackBars.show('Datos actualizados correctamente')
                : undefined,
            )
          }
        />
      ) : (
        <>
          <BackArrowAppBar onBack={router.back} />
          {!mayLook ? (
            <MessagePage
              icon="gift"
              title="Este beneficio es para socios"
              isPageTitle
              message="Ingresa con tu cuenta para verlo y usarlo."
              action={{ label: 'Ingresar', onPress: door.open }}
            />
          ) : isGone ? (
            <MessagePage
              icon="gift"
              title="Este beneficio ya no está disponible"
              isPageTitle
              action={{ label: 'Ver otros beneficios', onPress: () => router.goNamed('home-club') }}
            />
          ) : !failure ? (
            <Spinner style={styles.page} />
          ) : (
            <FailureMessage
              failure={failure}
              title="No pudimos cargar el beneficio"
              isPageTitle
              onRetry={benefit.ask}
            />
          )}
        </>
      )}
      {door.sheets}
    </View>
  )
})

/** From the picture to the end of the code: whoever stands at a till sees it at once. */
const wayToCode = 370

function Benefit({ detail, isComing, onEnter }: ComponentProps<typeof DiscountCode>) {
  const { openLink } = useClub()
  const router = useRouter()
  const share = useShare()
  const { top, bottom, left, right } = useSafeInsets()
  const { width, height, isTablet, isLandscapeTablet } = useScreen()
  const { roles } = useTheme()
  const { alliedName, alliedUrl, segmentId, title, urlToShare } = detail
  const growth = useGrowth()
  const column = isTablet ? Math.min(width * 0.7, readingWidth) : width
  const least = Math.min((column * 9) / 16, height / 2)
  const logo = isTablet ? styles.largeLogo : styles.logo
  const channels = detail.canal
    .split(';')
    .map((each) => each.trim())
    .filter(Boolean)
  const days = weekdaysIn(detail.diasSemana)
  const site = benefitSiteLabel(alliedUrl)
  const ground = { backgroundColor: roles.raised }
  const join = (parts: string[], between: string) => parts.filter(Boolean).join(between)
  const about = join([join([detail.discount, detail.lead], ' '), join([title, alliedName], ', ')], ': ')
  return (
    <>
      <CollapsingPage
        height={Math.round(
          isLandscapeTablet ? least : Math.max(Math.min(height * 0.62, height - wayToCode * growth), least),
        )}
        // Screens that are wider than high have no room for a picture that stays.
        strip={isLandscapeTablet ? 0 : Math.round(Math.max(height * 0.2, top + 60))}
        head={
          <NetworkPicture
            url={detail.imageBenefit}
            alt=""
            eager
            style={[styles.page, styles.column, { width: column }]}
          />
        }
        style={{ paddingBottom: space.xxl + bottom }}
      >
        <View style={[styles.column, styles.content, isTablet && styles.onTablet, { width: column }]}>
          <View style={styles.head}>
            <NetworkPicture url={detail.imageLogo} alt={alliedName} fit="contain" style={logo} />
            <View style={[styles.rule, { backgroundColor: roles.divider }]} />
            <View style={styles.names}>
              <Discount benefit={detail} size={25} />
              <AppTranslatableText variant="label" role="heading" aria-level={1}>
                {title}
              </AppTranslatableText>
              <MemberTypeLabel segmentId={segmentId} label={tierOf(segmentId).detailLabel} />
            </View>
          </View>
          <DiscountCode detail={detail} isComing={isComing} onEnter={onEnter} />
          <HtmlText
            fadesUntilTranslated
            html={detail.content}
            style={textVariants.body}
            family="IBMPlexSans"
            onLink={openLink}
          />
          <Fact icon="calendar" title="Vigencia del descuento">
            {formatBenefitValidity(detail.startDate, detail.endDate)}
          </Fact>
          {days.includes(true) && (
            <Fact icon="calendarClock" title="Días que aplica">
              <WeekdayRow isOn={days} />
            </Fact>
          )}
          {channels.length > 0 && (
            <Fact icon="tag" title="Modalidad de la compra">
              {channels.join('\n')}
            </Fact>
          )}
          {detail.comoRedBeneficio !== '' && (
            <Fact icon="question" title="¿Qué necesito para redimir el descuento?">
              {detail.comoRedBeneficio}
            </Fact>
          )}
          <FoldedTerms html={detail.tyc} />
          {site !== '' && <Button label={site} kind="text" onPress={() => openLink(alliedUrl)} wide />}
        </View>
      </CollapsingPage>
      <View style={[styles.over, { top: top + space.s, left: left + space.m, right: right + space.m }]}>
        <IconButton icon="back" label="Volver" color={roles.accent} style={ground} onPress={router.back} />
        <IconButton
          icon="share"
          label="Compartir"
          color={roles.accent}
          style={ground}
          onPress={() => void share(`${about}\n${urlToShare}`.trim())}
        />
      </View>
    </>
  )
}

function Fact({ icon, title, children }: { icon: IconName; title: string; children: ReactNode }) {
  const { roles } = useTheme()
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={20} color={roles.text} />
      <View style={styles.factWords}>
        <AppTranslatableText variant="label" role="heading" style={styles.strong}>
          {title}
        </AppTranslatableText>
        {typeof children === 'string' ? (
          <AppTranslatableText variant="summary">{children}</AppTranslatableText>
        ) : (
          children
        )}
      </View>
    </View>
  )
}

const letters = ['L', 'M', 'M', 'J', 'V', 'S', 'D']
const names = ['lunes', 'martes', 'miércoles', 'jueves', 'viernes', 'sábado', 'domingo']

function WeekdayRow({ isOn }: { isOn: readonly boolean[] }) {
  const { roles } = useTheme()
  const heard = useTranslatedParts(
    names.filter((_, index) => isOn[index]),
    ', ',
  )
  return (
    <View role="img" accessible aria-label={heard} style={styles.days}>
      {letters.map((letter, index) => (
        <View
          key={names[index]}
          style={[styles.day, { backgroundColor: isOn[index] ? roles.accent : roles.surfaceMuted }]}
        >
          <AppTranslatableText
            variant="kicker"
            allowFontScaling={false}
            style={{ color: isOn[index] ? roles.onAccent : roles.text }}
          >
            {letter}
          </AppTranslatableText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { alignSelf: 'center' },
  content: { gap: space.xl, padding: space.xl },
  onTablet: { paddingHorizontal: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 94, height: 71, borderRadius: radius.s },
  largeLogo: { width: 123, height: 93, borderRadius: radius.s },
  rule: { width: 1, alignSelf: 'stretch' },
  names: { flex: 1, gap: space.xs },
  fact: { flexDirection: 'row', gap: 10 },
  factWords: { flex: 1, gap: 5 },
  strong: font('IBMPlexSans', 600),
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, paddingTop: 2 },
  day: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  over: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
})
