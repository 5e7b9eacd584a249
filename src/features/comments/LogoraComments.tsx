import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useWeb } from '@/features/web/WebScope'
import { useFrameLetters } from '@/platform/textScale/useFrameLetters'
import { MessageView } from '@/ui/loading/MessageView'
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
import { probeHeight } from './page/probeHeight.text'
import type { DebateStatus } from './page/startDebate.page'
import { startDebate } from './page/startDebate.text'
import { tellWriting } from './page/tellWriting.text'
import { charterOf } from './rules/LogoraCommentsConfig'
import { useDebateLinks } from './useDebateLinks'
import { useWritingInSight } from './useWritingInSight'

interface LogoraCommentsProps {
  article: ArticleDetail
  /** Tells the analytics that readers got to see the debate. */
  logEvent: (event: string, parameters: Record<string, string>) => void
}

/** What readers say about an article. The debate is another company's page, and gets no further than its frame. */
export const LogoraComments = observer(function LogoraComments({ article, logEvent }: LogoraCommentsProps) {
  const { session, hosts } = useWeb()
  const { config } = useComments()
  const { id, url, title } = article
  const publishedAt = article.publishedAt.getTime()
  const { uid, email, firstName, lastName } = session.reader ?? {}
  const reader = [uid, email, firstName, lastName].join('\n')
  const log = useRef(logEvent)
  log.current = logEvent

  // Another reader, or a newer version of the article, has another debate.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reader is asked for while the debate is prepared
  const thread = useMemo(
    () =>
      new LogoraThread({ id, url, title, publishedAt: new Date(publishedAt) }, config(), {
        access: new DebateAccess(session, hosts),
        onReady: () => log.current('comment_news', { article_component_location: 'APP' }),
      }),
    [id, url, title, publishedAt, reader, config, session, hosts],
  )
  useEffect(() => {
    void thread.prepare()
    return () => thread.dispose()
  }, [thread])
  return <DebateView thread={thread} />
})

const DebateView = observer(function DebateView({ thread }: { thread: LogoraThread }) {
  const { hosts } = useWeb()
  const { roles, colors, isDark } = useTheme()
  const box = useRef<ViewInstance>(null)
  const view = useRef<WebPageControls>(null)
  const openLink = useDebateLinks(thread)
  const { onWriting, room } = useWritingInSight(box)
  const { phase, settings } = thread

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
          initialHeight: thread.config.initialHeight,
          published: settings.source.published_date,
          colors: worn,
          ...rest,
          siteOrigin: hosts.origin,
        }),
        home: thread.commentsUrl,
      },
      scripts: [
        captureLinks({ charter: charterOf(thread.config) }),
        probeHeight(),
        tellWriting(),
        startDebate({ script: thread.config.scriptUrl, settings }),
      ],
    }
  }, [thread, settings, hosts])
  useEffect(() => view.current?.run(changeDress(roles, isDark, letters)), [roles, isDark, letters])

  const handlers = useMemo(
    () => ({
      CommentsInlineStatus: (status: DebateStatus) => thread.takeStatus(status),
      CommentsInlineHeightChange: (height: unknown) => thread.takeHeight(height),
      CommentsInlineDirectNavigation: (request: { url?: unknown }) => {
        const url = String(request?.url ?? '').trim()
        if (url !== '') openLink(url, 'link')
        return url !== ''
      },
      CommentsInlineWriting: onWriting,
    }),
    [thread, openLink, onWriting],
  )
  const mayOpen = useCallback(
    (address: string, { isNewWindow }: { isNewWindow: boolean }) =>
      openLink(address, isNewWindow ? 'link' : 'page'),
    [openLink],
  )

  const connection = useConnection()
  const hasFailed = phase === 'failed'
  useEffect(
    () => (hasFailed ? connection.reloadAfterLoss(() => void thread.prepare()) : undefined),
    [hasFailed, connection, thread],
  )

  return (
    <View style={[styles.card, { borderTopColor: colors.border }]}>
      {hasFailed ? (
        <MessageView
          icon="comment"
          title="No pudimos traer los comentarios"
          message={
            connection.isDeviceOffline
              ? 'Volverán cuando tengas conexión.'
              : 'Tuvimos un problema de nuestro lado. Inténtalo de nuevo en un momento.'
          }
          action={{ label: 'Reintentar', onPress: () => void thread.prepare() }}
        />
      ) : (
        <View ref={box} collapsable={false} style={[styles.frame, { height: thread.height }]}>
          {page && phase !== 'configuring' && (
            <WebPage
              ref={view}
              kind="debate"
              title="Comentarios"
              source={page.source}
              scripts={page.scripts}
              handlers={handlers}
              mayOpen={mayOpen}
              isStill={thread.height < highest}
              keepsTouch={thread.height >= highest}
              onError={({ kind, status = 0 }) => {
                if (kind !== 'status' || status >= 500)
                  thread.fail(kind === 'status' ? `http_${status}` : 'load_error')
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

const styles = StyleSheet.create({
  card: {
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingTop: 16,
    paddingBottom: 24,
  },
  frame: { overflow: 'hidden' },
  cover: { alignItems: 'center', justifyContent: 'center' },
})
