import { expect, test, vi } from 'vitest'
import { breadcrumb, testReporter } from '@/core/diagnostics/reports/testReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'
import type { FreeHtmlSource } from '@/features/boards/freeHtml/freeHtmlSources'
import { reportFreeHtmlError } from '@/features/boards/freeHtml/reportFreeHtml'
import { readBlocks } from '@/features/news/detail/parseBlock'
import { PlaylistRepository } from '@/features/playlist/data/PlaylistRepository'
import { SavedArticlesRepository } from '@/features/saved/data/SavedArticlesRepository'
import { SectionFeeds } from '@/features/sections/data/SectionFeeds'
import { reportPageError } from '@/features/web/browser/reportPageError'
import { MissingFile, PageError } from '@/ui/webPage/PageError'

/** What is at hand when something fails: a server that gives this answer, and whoever is told. */
function tools(answer: () => Response) {
  const { reporter, notebook } = testReporter()
  const api = new ApiClient({
    baseUrl: 'https://api.example/',
    diagnostics: new ApiDiagnostics(reporter),
    fetch: async () => answer(),
  })
  return { reporter, notebook, api }
}

type Tools = ReturnType<typeof tools>
type Told = Record<string, unknown>
type Case = [name: string, answer: () => Response, fail: (tools: Tools) => unknown, told: Told]

const down = () => new Response('{"error":"no database"}', { status: 500, headers: { 'X-Request-Id': 'r7' } })
const says = (json: unknown) => () => Response.json(json)
const refuses = (status: number) => () => new Response('', { status })

const lifetimes = { of: () => 0 }
const article = { id: 7, title: 'a', url: 'u', thumbnail: '', lead: '', savedAt: new Date() }
const saved = ({ api, reporter }: Tools) =>
  new SavedArticlesRepository({ api, reporter, environment: { get: () => 'https://account.example/' } })
const playlist = ({ api, reporter }: Tools) =>
  new PlaylistRepository({
    api,
    reporter,
    migrations: { begin: () => true, close() {} } as never,
    articleUrlOf: String,
  })

async function learn([, answer, fail]: Case) {
  const given = tools(answer)
  await Promise.resolve(fail(given)).catch(() => {})
  return given.notebook
}

const reports: Case[] = [
  [
    'a server that fails, though there is something else to show',
    down,
    ({ api }) => api.getJson('modules', (json) => json, { feature: 'side_list', recovered: true }),
    { feature: 'side_list', http_status: '500', owner: 'backend', user_impact: 'degraded_experience' },
  ],
  [
    'a block of an article that no reader gets to see',
    says([{ type: 'text', content: { text: 'a' } }, { type: 5 }, null]),
    ({ api }) => api.getJson('articulo/7', readBlocks, { feature: 'article_detail' }),
    {
      feature: 'article_detail',
      endpoint_template: 'https://api.example/articulo/:id',
      is_recovered: 'true',
    },
  ],
  [
    'a damaged entry of the playlist',
    says({ data: [{ Resource: {} }] }),
    (given) => playlist(given).getPlaylist(),
    { feature: 'playlist', user_impact: 'degraded_experience' },
  ],
]

test.each(reports)('%s is a crash report', async (...given) => {
  const notebook = await learn(given)
  await expect.poll(() => notebook.reports).toMatchObject([{ keys: given[3] }])
})

const breadcrumbs: Case[] = [
  [
    'a section that can’t be had',
    down,
    ({ api }) => new SectionFeeds(api, lifetimes).getSectionNews('deportes'),
    { event: 'api_failure', fields: { response_size_bucket: '1kb_or_less', request_id: 'r7' } },
  ],
  [
    'a list of saved articles that is none',
    says({ data: 'nothing' }),
    (given) => saved(given).list(),
    { event: 'api_failure_suppressed', fields: { feature: 'saved_articles', http_status: 200 } },
  ],
  [
    'what is saved already',
    refuses(409),
    (given) => saved(given).add(article),
    {
      event: 'saved_article_save_rejected',
      fields: {
        origin_layer: 'app_data',
        endpoint_template: expect.stringMatching(/^https:\/\/account\.example\/v2\/.*\/add$/),
        owner: 'user',
        is_recovered: 'true',
        http_status: '409',
      },
    },
  ],
  [
    'an article that the account takes by no means',
    refuses(400),
    (given) => saved(given).add(article),
    {
      event: 'saved_article_save_rejected',
      fields: { failure_reason: 'saved_article_expected_rejection', http_status: '400' },
    },
  ],
  [
    'an entry of the earlier playlist that is no article',
    says({ data: [{ Resource: { metadata: { id: 'VIDEO-1' } } }] }),
    (given) => playlist(given).getPlaylist(),
    {
      event: 'playlist_save_rejected',
      fields: { failure_reason: 'legacy_playlist_invalid_resource_skipped', http_status: '400' },
    },
  ],
  [
    'a page of the site that is gone',
    down,
    ({ reporter }) => {
      const gone = new PageError('status', 'HTTP 404', 404, undefined, 'Not Found')
      reportPageError(reporter, 'article_webview', gone, 'https://site.example/a?b=1')
    },
    {
      event: 'article_webview_http_error',
      fields: {
        is_main_frame: true,
        reason_phrase: 'Not Found',
        failure_reason: 'webview_main_frame_http_error',
      },
    },
  ],
  [
    'a picture in a piece of the editors',
    down,
    ({ reporter }) =>
      reportFreeHtmlError(
        reporter,
        { key: 'k', html: '<img>' } as FreeHtmlSource,
        new MissingFile('https://site.example/a.png', 0),
      ),
    {
      event: 'free_html_load_error',
      fields: {
        is_main_frame: false,
        is_recovered: 'true',
        failure_reason: 'webview_subresource_load_error',
        endpoint_template: 'https://site.example/a.png',
        severity: 'P5',
      },
    },
  ],
]

test.each(breadcrumbs)('%s leaves a breadcrumb', async (...given) => {
  const notebook = await learn(given)
  await vi.waitFor(() => expect(notebook.breadcrumbs.map(breadcrumb)).toContainEqual(deep(given[3])))
})

const deep = ({ event, fields }: Told) => ({ event, fields: expect.objectContaining(fields as object) })
