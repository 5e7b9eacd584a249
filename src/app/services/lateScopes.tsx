import { ArticlesScope } from '@/features/articles/ArticlesScope'
import { AudioScope } from '@/features/audio/AudioScope'
import { CommentsScope } from '@/features/comments/CommentsScope'
import { Drafts } from '@/features/comments/Drafts'
import { EmbedsScope } from '@/features/embeds/EmbedsScope'
import { ExpressScope } from '@/features/express/ExpressScope'
import { boardAnalyticsLabel } from '@/features/home/list/boardLabel'
import { PlaylistScope } from '@/features/playlist/PlaylistScope'
import { SavedScope } from '@/features/saved/SavedScope'
import { SectionsScope } from '@/features/sections/SectionsScope'
import { VideoScope } from '@/features/video/VideoScope'
import { WebScope } from '@/features/web/WebScope'
import { CoachMarksScope } from '@/ui/coachMarks/CoachMarksScope'
import { LateSurroundings } from '@/ui/late/LateScreen'
import { ShareReports } from '@/ui/overlays/useShare'
import { articleServices } from './articleServices'
import { expressServices } from './expressServices'
import type { LateServices } from './LateServices'
import { playlistServices, playlistShelf } from './playlistServices'
import { publishedComments } from './publishedComments'
import { scope, value, type Wrap } from './scopes'
import { videoServices } from './videoServices'
import { embedDirectory, webServices } from './webServices'

/** Every feature that comes after the front page, with what it gets from the app. */
export function lateScopes(late: LateServices): Wrap[] {
  const { analytics, config, environment, errors, itemOpener, links } = late.app
  return [
    scope(ArticlesScope, articleServices(late)),
    scope(AudioScope, { ...late.audio, playlist: playlistShelf(late), screen: late.app.systemUi }),
    scope(CommentsScope, {
      config: () => publishedComments(late.app),
      drafts: new Drafts(late.app.preferences),
    }),
    scope(EmbedsScope, { directory: embedDirectory(() => config.getString('embed_services_config')) }),
    scope(ExpressScope, expressServices(late)),
    scope(PlaylistScope, playlistServices(late)),
    scope(SavedScope, { saved: late.saved, session: late.session, links, analytics }),
    scope(SectionsScope, {
      sections: late.sections,
      analytics,
      environment,
      openItem(item, tab) {
        if (tab !== undefined)
          void itemOpener.navigateToDetail(item, boardAnalyticsLabel({ name: tab, board: '' }))
        else void (item.id > 0 ? itemOpener.openArticle(item) : itemOpener.open(item))
      },
    }),
    scope(VideoScope, videoServices(late)),
    scope(WebScope, webServices(late)),
    value(ShareReports, (error, text) => {
      const reason = `shareText failed (${text})`
      void errors.reportDomainError(error, { feature: 'share', action: 'share_text', reason })
    }),
    value(CoachMarksScope, late.coachMarks),
    // What comes late within them has it all already.
    value(LateSurroundings, undefined),
  ]
}
