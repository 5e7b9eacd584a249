import type { Service } from '../server/Newsroom'
import { accounts } from './accounts/accounts'
import { advertising, companies } from './advertising/advertising'
import { assistant } from './assistant/assistant'
import { car } from './car/car'
import { club } from './club/club'
import { debates } from './debates/debates'
import { debateToken } from './debates/debateToken'
import { elections } from './elections/elections'
import { feeds } from './feeds/feeds'
import { firstSight } from './firstSight/firstSight'
import { identity } from './identity/identity'
import { media } from './media/media'
import { networks } from './networks/networks'
import { notifications } from './notifications/notifications'
import { outbox } from './outbox/outbox'
import { outsiders } from './outsiders/outsiders'
import { profiling } from './profiling/profiling'
import { session } from './session/session'
import { site } from './site/site'
import { translation } from './translation/translation'

/** Who answers below which address. The site has what the others leave over. */
export const services: { prefix: string; service: Service }[] = [
  { prefix: '/', service: club },
  { prefix: '/', service: elections },
  { prefix: '/', service: feeds },
  { prefix: '/', service: firstSight },
  { prefix: '/', service: media },
  { prefix: '/', service: notifications },
  { prefix: '/', service: site },
  { prefix: '/anuncios', service: advertising },
  { prefix: '/api/chat', service: assistant },
  { prefix: '/auth', service: accounts },
  { prefix: '/logora', service: debateToken },
  { prefix: '/profiling/v1', service: profiling },
  { prefix: '/realms/kovarelo', service: identity },
  { prefix: '/session', service: session },
  { prefix: '/translate_a', service: translation },
  { prefix: '/_newsroom/car', service: car },
  { prefix: '/_newsroom/outbox', service: outbox },
  { prefix: '/_newsroom/outsiders', service: outsiders },
]

/** What in truth belongs to other companies, at an origin of its own. */
export const outsideServices: { prefix: string; service: Service }[] = [
  { prefix: '/', service: debates },
  { prefix: '/', service: networks },
  { prefix: '/empresas', service: companies },
]
