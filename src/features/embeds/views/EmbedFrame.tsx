import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react'
import {
  type GestureResponderEvent,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native'
import { afterPatience } from '@/core/async/afterPatience'
import { clamp } from '@/core/numbers/clamp'
import { seconds } from '@/core/time/durations'
import { useQuietPage } from '@/features/web/browser/useQuietPage'
import { useWeb } from '@/features/web/WebScope'
import { SeenSpinner } from '@/ui/loading/SeenSpinner'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { radius, space, useTheme } from '@/ui/theme'
import { type FrameKind, frameRules } from '@/ui/webPage/frameRules'
import { PageError } from '@/ui/webPage/PageError'
import { useFrameLife } from '@/ui/webPage/useFrameLife'
import { WebPage } from '@/ui/webPage/WebPage'
import type { PageRequest, WebPageControls, WebPageProps } from '@/ui/webPage/WebPageProps'
import { bridgeJson, type ElectionPageBridgeConfig } from '../model/ElectionPageBridgeConfig'
import type { Embed } from '../model/Embed'
import { EmbeddedHtmlController, type EmbedLimits } from '../model/EmbeddedHtmlController'
import { heightInFrameMessage } from '../model/frameHeight'
import { heightsOfVisit } from '../model/heightsOfVisit'
import { measureEmbed } from '../page/measureEmbed.text'
import { quietPiece } from '../page/quietPiece.text'
import { SeeWhole } from './SeeWhole'
import { useEmbedSource } from './useEmbedSource'
import { isInSight, useNear } from './useNear'
import { usePlaceInSight } from './usePlaceInSight'

export interface EmbedFrameProps {
  /** Tells this piece from all others: its height is remembered under it. Give it as the key too. */
  name: string
  embed: Embed
  title: string
  limits: EmbedLimits
  bridge: ElectionPageBridgeConfig
  scripts?: readonly string[]
  handlers?: WebPageProps['handlers']
  /** A link was touched, or the page wants to lead elsewhere: whether it may go there itself. */
  mayOpen: (address: string, request: PageRequest) => boolean
  /** In place of a page that can't be shown. */
  fallback: ReactNode
  onError?: (error: PageError) => void
  onMissingFile?: WebPageProps['onMissingFile']
  onUnmeasured?: (controller: EmbeddedHtmlController) => void
}

const frameKinds: Readonly<Record<Embed['kind'], FrameKind>> = {
  text: 'pasted',
  page: 'piece',
  foreign: 'stranger',
}

/** Whoever has opened a long piece finds it open, as high as it was: on a phone that was turned, and on the way back. */
const opened = new Map<string, number>()

/** What says nothing by then won't come any more. */
const patience = 20 * seconds

/** A piece of the web as a part of the page around it: in full height, still, and gone while it is far away. */
export const EmbedFrame = observer(function EmbedFrame(props: EmbedFrameProps) {
  const { name, embed, title, limits, bridge, fallback } = props
  const { roles } = useTheme()
  const screen = useWindowDimensions()
  const box = useRef<ViewInstance>(null)
  const view = useRef<WebPageControls>(null)
  const touch = useRef({ y: 0, width: 0 })
  const [isReady, setReady] = useState(false)
  const [error, setError] = useState<PageError>()
  const [attempt, setAttempt] = useState(0)
  const latest = useRef({ props, screen })
  latest.current = { props, screen }
  const keptName = `${name} ${Math.round(screen.width)}`
  // What it was before the phone was turned is nearer to the truth than nothing. Others may never say more.
  const lastHeight = useRef<number>(undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another width asks for another height
  const controller = useMemo(() => {
    const known = opened.get(name) ?? heightsOfVisit.get(keptName) ?? lastHeight.current
    const made = new EmbeddedHtmlController(limits, () => latest.current.screen.height, known)
    if (opened.has(name)) made.expand()
    return made
  }, [keptName])
  const kind = frameKinds[embed.kind]
  const isAway = useFrameLife(kind) === 'ends'
  const isNear = useNear(box) && !isAway
  const loaded = useEmbedSource(embed, isNear && !error, attempt)
  const { openLink } = useWeb()
  const showPlace = usePlaceInSight(box)
  const audioControlHandler = useQuietPage(view)
  const failure = error ?? loaded.error
  // There pieces are so high that their middle is mostly out of sight.
  const isOnFrontPage = bridge.location === 'home'

  // Whoever reads on below a piece that fails stays there: its place closes once it is out of sight.
  const [keptRoom, setKeptRoom] = useState<number>()
  useLayoutEffect(() => {
    if (!failure || !isNear) setKeptRoom(undefined)
    else if (latest.current.props.fallback && isInSight(box, controller.height))
      setKeptRoom(controller.height)
  }, [failure, isNear, controller])

  useEffect(() => () => controller.dispose(), [controller])
  const connection = useConnection()
  const tryAgain = useCallback(() => {
    setError(undefined)
    setAttempt((count) => count + 1)
  }, [])
  useEffect(() => {
    if (!failure) return
    latest.current.props.onError?.(failure)
    return connection.reloadAfterLoss(tryAgain)
  }, [failure, connection, tryAgain])
  // Under the reader's eyes nothing begins anew by itself; for whoever comes by once more it is worth a try.
  const hasFailed = useRef(false)
  hasFailed.current = failure !== undefined
  useEffect(() => {
    if (isNear && hasFailed.current) tryAgain()
  }, [isNear, tryAgain])
  useEffect(() => {
    if (!isNear) setReady(false)
    else if (!isReady) controller.resetMeasurement()
    if (!isNear || isReady || failure) return
    return afterPatience(patience, () => setError(new PageError('unreachable', 'The page took too long')))
  }, [isNear, isReady, failure, controller])

  const takeHeight = useCallback(
    (report: unknown) => {
      controller.applyHeightReport(report)
      lastHeight.current = controller.contentHeight
      heightsOfVisit.keep(keptName, controller.contentHeight)
      // Whoever says how high it is, is there. Browsers wait for the last file, which may never come.
      setReady(true)
    },
    [controller, keptName],
  )
  const handlers = useMemo<Record<string, (...message: unknown[]) => void>>(
    () => ({
      [bridge.heightHandlerName]: takeHeight,
      [bridge.gestureLockHandlerName]: controller.lockWebGesture,
      [bridge.gestureReleaseHandlerName]: controller.releaseWebGesture,
      [bridge.curulesRegionHandlerName]: controller.setElectionRegions,
      ...(bridge.deptoMenuHandlerName && { [bridge.deptoMenuHandlerName]: controller.setDeptoMenu }),
      ...(frameRules[kind].tellsLinks && {
        openEmbedLink: (address: unknown) => {
          if (typeof address !== 'string' || !view.current?.isAtTap()) return
          // A closed frame can't lead elsewhere itself.
          if (latest.current.props.mayOpen(address, { isTap: true, isNewWindow: false })) openLink(address)
        },
        showEmbedPlace: (top: unknown, height: unknown) => {
          if (typeof top !== 'number' || typeof height !== 'number' || !view.current?.isAtTap()) return
          // Of a long piece only the beginning may be open.
          showPlace(clamp(top, 0, Math.max(0, controller.height - height)), height)
        },
      }),
    }),
    [kind, bridge, controller, takeHeight, openLink, showPlace],
  )
  const scripts = useMemo(
    () => [measureEmbed(bridgeJson(bridge)), quietPiece(), ...(props.scripts ?? [])],
    [bridge, props.scripts],
  )

  const seeWhole = () => {
    controller.expand()
    // One that never comes to rest is opened anew, to the height that it has by then.
    if (!controller.isRestless) opened.set(name, controller.height)
  }
  const ready = () => {
    setReady(true)
    // What others never say can't be found out: their page scrolls in its frame, if it is longer.
    if (embed.kind !== 'foreign') controller.armHeightProbeFallback(() => props.onUnmeasured?.(controller))
  }
  const decideTouch = ({ nativeEvent }: GestureResponderEvent) =>
    controller.decideGesture(
      { x: nativeEvent.locationX, y: nativeEvent.locationY },
      touch.current.width,
      nativeEvent.pageY - touch.current.y,
    )
  return (
    <View
      ref={box}
      onLayout={({ nativeEvent }) => {
        touch.current.width = nativeEvent.layout.width
      }}
      onTouchStart={(event) => {
        touch.current.y = event.nativeEvent.pageY
        decideTouch(event)
      }}
      onTouchMove={decideTouch}
      onTouchEnd={controller.releaseWebGesture}
      onTouchCancel={controller.releaseWebGesture}
      style={[
        styles.box,
        // At once: while a height glides, all that is read below it moves.
        !failure && { height: controller.height },
        keptRoom !== undefined && [styles.failed, { height: keptRoom, backgroundColor: roles.surfaceMuted }],
      ]}
    >
      {failure && fallback}
      {isNear && !failure && loaded.source && (
        <WebPage
          key={attempt}
          ref={view}
          kind={kind}
          title={title}
          source={loaded.source}
          scripts={[...scripts, ...loaded.scripts]}
          handlers={{ audioControlHandler, ...handlers, ...props.handlers }}
          mayOpen={props.mayOpen}
          // A page that nobody could measure may be longer than its frame.
          isStill={controller.isStill}
          keepsTouch={controller.gestureLockedByWeb}
          onMessage={(message) => {
            const height = heightInFrameMessage(message)
            if (height > 0) takeHeight(frameReport(height, screen.height))
          }}
          onStart={controller.resetMeasurement}
          onReady={ready}
          onError={setError}
          onMissingFile={props.onMissingFile}
        />
      )}
      {!isReady && !failure && (
        <View style={[styles.cover, isOnFrontPage && styles.corner, { backgroundColor: roles.surfaceMuted }]}>
          {isNear && (
            <View style={isOnFrontPage && [styles.sign, { backgroundColor: roles.background }]}>
              <SeenSpinner size={isOnFrontPage ? 18 : 22} />
            </View>
          )}
        </View>
      )}
      {controller.canExpand && isReady && !failure && <SeeWhole onPress={seeWhole} />}
    </View>
  )
})

/** A frame of others says one number; the rest follows from it. */
const frameReport = (height: number, viewport: number) => ({
  h: Math.max(64, height),
  raw: Math.max(64, height),
  meaningful: Math.max(64, height) - 8,
  vh: viewport,
  quality: 'good',
  source: 'load',
})

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden' },
  failed: { justifyContent: 'center', padding: space.l, borderRadius: radius.m },
  cover: {
    ...StyleSheet.absoluteFill,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  corner: { alignItems: 'flex-end', justifyContent: 'flex-start', padding: space.m },
  sign: { padding: space.s, borderRadius: radius.pill, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.12)' },
})
