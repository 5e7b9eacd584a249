import { useCallback, useEffect, useRef, useState } from 'react'
import type { ViewInstance } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { listenForScreenshots } from '@/platform/screenshots/listenForScreenshots'
import { pictureAsSeen } from '@/platform/screenshots/pictureAsSeen'
import { pictureOf } from '@/platform/screenshots/pictureOf'
import { copyText } from '@/platform/share/copyText'
import { shareFile } from '@/platform/share/shareFile'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useArticles } from '../ArticlesScope'
import { ScreenshotSharePromptSheet } from './ScreenshotSharePromptSheet'
import type { ScreenshotSharingProps } from './ScreenshotSharingProps'
import { SharedPicture } from './SharedPicture'

/** Two screenshots in a row are one wish. */
const quietTime = 3_000

/** Whoever takes a screenshot of an article is offered to share it whole. */
export function ScreenshotSharing({ article, isActive, part }: ScreenshotSharingProps) {
  const { offersScreenshotSharing, environment } = useArticles()
  const snackBars = useSnackBars()
  const [stage, setStage] = useState<'asking' | 'sharing'>()
  const [picture, setPicture] = useState<{ address: string; width: number; height: number }>()
  const whole = useRef<ViewInstance>(null)
  const lastPromptAt = useRef(Number.NEGATIVE_INFINITY)
  const url = article?.url
  const sheetTitle = useTranslated('Compartir artículo')
  // Asked for here, because the picture is taken as soon as it is laid out.
  const readOn = useTranslated('Lee la noticia completa en')

  const onScreenshot = useCallback(() => {
    log.debug('[ARTICLE_SCREENSHOT_SHARE] screenshot event received')
    if (!offersScreenshotSharing())
      return log.debug('[ARTICLE_SCREENSHOT_SHARE] prompt disabled by Remote Config')
    if (!url) return log.debug('[ARTICLE_SCREENSHOT_SHARE] prompt skipped: article not ready')
    const now = Date.now()
    if (stage || now - lastPromptAt.current < quietTime)
      return log.debug('[ARTICLE_SCREENSHOT_SHARE] prompt skipped: already visible, sharing, or throttled')
    lastPromptAt.current = now
    setStage('asking')
  }, [offersScreenshotSharing, url, stage])

  // Only the article that the reader sees: a screenshot of a film or of the sign-in is none of its business.
  useEffect(() => (isActive ? listenForScreenshots(onScreenshot) : undefined), [isActive, onScreenshot])

  const end = () => {
    setStage(undefined)
    setPicture(undefined)
  }
  const fail = (error: unknown) => {
    log.debug(`DetailArticleView: error compartiendo imagen con atribución: ${error}`)
    end()
    snackBars.showTimed('No pudimos compartir la imagen. Inténtalo de nuevo.')
  }
  const attempt = (step: () => Promise<void>) => step().catch(fail)

  const shareArticleImage = () => {
    // The sheet is on its way out, and was touched once more.
    if (stage !== 'asking') return
    setStage('sharing')
    void attempt(async () => {
      const view = part.current
      if (!view) throw new Error('La sección del artículo aún no está lista para generar la imagen.')
      const size = await new Promise<{ width: number; height: number }>((resolve) =>
        view.measureInWindow((_x, _y, width, height) => resolve({ width, height })),
      )
      setPicture({ ...size, address: await pictureAsSeen(view) })
    })
  }

  /** The second half, once the picture is in its place. */
  const shareWhole = () =>
    attempt(async () => {
      if (!whole.current || !article) return
      const address = await pictureOf(whole.current)
      const name = `kovarelo_article_share_${Date.now()}.png`
      // iOS doesn't tell of a reader who has chosen an app and thought better of it.
      end()
      await shareFile({
        address,
        name,
        mimeType: 'image/png',
        title: sheetTitle,
        text: article.url,
      })
    })

  const copyArticleLink = async () => {
    end()
    if (!url) return
    try {
      await copyText(url)
      snackBars.showLinkCopied()
    } catch (error) {
      log.debug(`ArticleScreenshotCaptureDetector: error handling screenshot event: ${error}`)
      snackBars.showTimed('No se pudo compartir en este momento')
    }
  }

  return (
    <>
      {picture && article && (
        <SharedPicture
          ref={whole}
          picture={picture}
          title={article.title}
          source={`${readOn} ${environment.siteDomain}`}
          onReady={() => void shareWhole()}
          onFailure={fail}
        />
      )}
      <ScreenshotSharePromptSheet
        isOpen={stage === 'asking'}
        onShareImage={shareArticleImage}
        onCopyLink={() => void copyArticleLink()}
        // Also told of a sheet that has done its work.
        onClose={() => stage === 'asking' && end()}
      />
    </>
  )
}
