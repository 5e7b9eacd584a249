import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useWeb } from '@/features/web/WebScope'
import { secured } from '@/platform/requests/secured'
import { useFrameLetters } from '@/platform/textScale/useFrameLetters'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useTheme } from '@/ui/theme'
import { WebPage } from '@/ui/webPage/WebPage'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { buildDocument, changeDress } from './buildDocument'
import { useComments } from './CommentsScope'
import { DebateAccess } from './DebateAccess'
import { highest, LogoraThread } from './LogoraThread'
import { captureLinks } from './page/captureLinks.text'
import type { Writing } from './page/keepWriting.page'
import { keepWriting } from './page/keepWriting.text'
import { probeHeight } from './page/probeHeight.text'
import type { DebateStatus } from './page/startDebate.page'
import { startDebate } from './page/startDebate.text'
import type { WritingPlace } from './page/tellWriting.page'
import { tellWriting } from './page/tellWriting.text'
import { charterOf } from './rules/LogoraCommentsConfig'
import { useDebateLinks, windowCounts } from './useDebateLinks'
import { useWritingInSight } from './useWritingInSight'

interface LogoraCommentsProps {
  article: ArticleDetail
  /** Tells the analytics that readers got to see the debate. */
  logEvent: (event: string, parameters: Record<string, string>) => void
}

/** What readers say about an article. The debate is another company's page, and gets no further than its frame. */
export const LogoraComments = observer(function LogoraComments({ article, logEvent }: LogoraCommentsProps) {
  const { uid, email, firstName, lastName } = useWeb().session.reader ?? {}
  // Another reader has another debate.
  const reader = [uid, email, firstName, lastName].join('\n')
  // However often it begins anew, readers got to see it once.
  const isTold = useRef(false)
  const onReady = () => {
    if (isTold.current) return
    isTold.current = true
    logEvent('comment_news', { article_component_location: 'APP' })
  }
  return <ReadersDebate key={reader} article={article} onReady={onReady} />
})

interface ReadersDebateProps extends Pick<LogoraCommentsProps, 'article'> {
  onReady: () => void
}

function ReadersDebate({ article, onReady }: ReadersDebateProps) {
  const { session, hosts } = useWeb()
  const { config } = useComments()
  const connection = useConnection()
  const tell = useRef(onReady)
  tell.current = onReady

  // So has a newer version of the article; but whoever has begun to write keeps what they have before them.
  const isWriting = useRef(false)
  const debated = useRef(article)
  if (!isWriting.current) debated.current = article
  const { id, title } = debated.current
  // Readers get their pass with encryption only, and an old article's address may lack it.
  const url = secured(debated.current.url)
  const publishedAt = debated.current.publishedAt?.getTime()
  const thread = useMemo(
    () =>
      new LogoraThread(
        { id, url, title, publishedAt: publishedAt === undefined ? undefined : new Date(publishedAt) },
        config(),
        {
          access: new DebateAccess(session, hosts),
          connection,
          onReady: () => tell.current(),
        },
      ),
    [id, url, title, publishedAt, config, connection, session, hosts],
  )
  useEffect(() => {
    void thread.prepare()
    return () => thread.dispose()
  }, [thread])
  const onWriting = useCallback(() => {
    isWriting.current = true
  }, [])
  return (
    <>
      <View style={styles.head} />
      <DebateView thread={thread} onWriting={onWriting} />
    </>
  )
}

interface DebateViewProps {
  thread: LogoraThread
  /** The reader is in one of its fields. */
  onWriting: () => void
}

const DebateView = observer(function DebateView({ thread, onWriting }: DebateViewProps) {
  const { hosts, session } = useWeb()
  const { drafts } = useComments()
  // Whose debate it was when it began: another reader has another one, and its last word may come late.
  const reader = useRef(session.reader?.uid)
  const { roles, colors, isDark } = useTheme()
  const box = useRef<ViewInstance>(null)
  const view = useRef<WebPageControls>(null)
  const links = useDebateLinks(thread, view)
  const { showWriting, room } = useWritingInSight(box)
  const { phase, settings, failure } = thread
  const isArriving = useArrival(phase)

  // As the page is made; later it only changes its dress.
  const letters = useFrameLetters()
  const dress = useRef({ roles, isDark, letters })
  dress.current = { roles, isDark, letters }
  const page = useMemo(() => {
    if (!settings) return undefined
    const { roles: worn, ...rest } = dress.current
    return {
      source: {
        html: buildDocument({
          initialHeight: thread.initialHeight,
          published: settings.source.published_date,
          colors: worn,
          ...rest,
          siteOrigin: hosts.origin,
        }),
        home: thread.commentsUrl,
      },
      scripts: [
        captureLinks({ charter: charterOf(thread.config), windowCounts }),
        probeHeight(),
        tellWriting(),
        keepWriting(),
        startDebate({ script: thread.config.scriptUrl, settings }),
      ],
    }
  }, [thread, settings, hosts])
  useEffect(() => view.current?.run(changeDress(roles, isDark, letters)), [roles, isDark, letters])

  const handlers = useMemo(
    () => ({
      CommentsInlineStatus: (status: DebateStatus) => thread.takeStatus(status),
      CommentsInlineHeightChange: (height: unknown) => thread.takeHeight(height),
      CommentsInlineWriting: (place: WritingPlace | null) => {
        if (place) onWriting()
        showWriting(place)
      },
      CommentsInlineKeptWriting: () => drafts.of(thread.article.id, reader.current),
      CommentsInlineKeepWriting: (writing: Writing) =>
        drafts.keep(thread.article.id, writing, reader.current),
      ...links.handlers,
    }),
    [thread, drafts, links, onWriting, showWriting],
  )

  return (
    <View style={[styles.card, { borderTopColor: colors.border }, isArriving && unheld]}>
      {failure && (
        <FailureMessage
          icon="comment"
          title="No pudimos traer los comentarios"
          failure={failure}
          message={failure.message || undefined}
          onRetry={() => thread.retry()}
          fillsPage={false}
        />
      )}
      {phase !== 'failed' && (
        <View
          ref={box}
          collapsable={false}
          aria-hidden={failure !== undefined}
          style={[styles.frame, { height: thread.height }, failure && styles.unseen]}
        >
          {page && phase !== 'configuring' && (
            <WebPage
              ref={view}
              kind="debate"
              title="Comentarios"
              source={page.source}
              scripts={page.scripts}
              handlers={handlers}
              mayOpen={links.mayOpen}
              isStill={thread.height < highest}
              keepsTouch={thread.height >= highest}
              // A phone that has ended it begins with the same text, whatever dress the app wears by now.
              onReady={() => view.current?.run(changeDress(roles, isDark, letters))}
              onError={({ kind, status = 0 }) => {
                if (kind !== 'status' || status >= 500)
                  thread.fail(kind === 'status' ? `http_${status}` : kind === 'ended' ? kind : 'load_error')
              }}
            />
          )}
          {phase !== 'ready' && (
            <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor: roles.background }]}>
              <Spinner size={22} />
            </View>
          )}
        </View>
      )}
      <View style={{ height: room }} />
    </View>
  )
})

/** True until its height has settled: that goes on changing for a moment after the debate is there. */
function useArrival(phase: LogoraThread['phase']): boolean {
  const [isArriving, setArriving] = useState(true)
  useEffect(() => {
    if (phase !== 'ready') return
    const timer = setTimeout(() => setArriving(false), 1000)
    return () => clearTimeout(timer)
  }, [phase])
  return isArriving
}

/** Browsers keep in place what they see first: not the end of a debate that comes, but what is being read below it. */
const unheld: object = { overflowAnchor: 'none' }

const styles = StyleSheet.create({
  // Behind the debate, to be kept in place itself: who still sees so much of the room waits for the debate's beginning.
  head: { height: 200, marginBottom: -200 },
  card: {
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingTop: 16,
    paddingBottom: 24,
  },
  frame: { overflow: 'hidden' },
  // What is said of it stays until it is there.
  unseen: { position: 'absolute', width: '100%', opacity: 0, pointerEvents: 'none' },
  cover: { alignItems: 'center', justifyContent: 'center' },
})
