import { expect, test, vi } from 'vitest'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'

/** What is at hand when something fails: a server that gives this answer, and whom it is told to. */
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

const down = () => new Response('{"error":"no database"}', { status: 500 })
const asIs = (json: unknown) => json

/** What the newspaper learns of it: a crash report with these keys. */
test.each<[string, () => Response, (tools: Tools) => unknown, Told]>([
  [
    'a server that fails, though there is something else to show',
    down,
    ({ api }) => api.getJson('modules', asIs, { feature: 'side_list', recovered: true }),
    { feature: 'side_list', http_status: '500', owner: 'backend', user_impact: 'degraded_experience' },
  ],
])('%s is a crash report', async (_name, answer, fail, keys) => {
  const { notebook, ...rest } = tools(answer)
  await Promise.resolve(fail({ notebook, ...rest })).catch(() => {})
  await vi.waitFor(() => expect(notebook.reports).toMatchObject([{ keys }]))
})
