import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { isJsonObject, type JsonMap, requiredMap, textOf } from '@/core/text/json'
import { readData } from '@/core/text/readData'
import { minutes } from '@/core/time/durations'
import { keepFromTranslator } from '@/core/translation/keepFromTranslator'
import { wordsOf } from '@/features/news/model/jsonValues'
import type { ClubServices } from '../ClubScope'
import type { ClubClient } from '../data/ClubClient'
import { idOf, numberOf } from '../data/numbers'
import type { ClubAuthProvider } from '../member/ClubAuthProvider'
import type { ClubDocument } from '../member/ClubUser'

/** A task that the club sets its members, for a reward. */
export interface ClubMission {
  readonly idMission: number
  readonly title: string
  readonly idSegment: number
  readonly reward: string
  /** HTML, as are the terms. */
  readonly mechanics: string
  readonly termsConditions: string
}

interface Needs {
  client: Pick<ClubClient, 'ask' | 'hasKeys'>
  members: Pick<ClubAuthProvider, 'document' | 'isClubUserLoggedIn'>
  session: Pick<ClubServices['session'], 'isSignedIn' | 'reader'>
  connection: Pick<Connection, 'reloadOnReturn'>
}

/** For whom the club is asked: it need not know them yet. */
interface Asker extends Pick<ClubDocument, 'number'> {
  readonly type: Pick<ClubDocument['type'], 'id'>
}
const nobody: Asker = { type: { id: 0 }, number: '' }

/** What the club has for this reader to do. */
export class ChallengesProvider {
  readonly missions: Loaded<readonly ClubMission[], Asker>

  constructor(private readonly needs: Needs) {
    const { client, connection, members, session } = needs
    const find = ({ type, number }: Asker) =>
      client.ask({
        path: '/v1/Missions/list',
        body: { documentType: String(type.id), documentNumber: number },
        refusal: 'Error al obtener desafíos',
        decode: (json) => readData(json, missionFromJson),
      })
    this.missions = new Loaded(find, {
      // With a document that is no member's the club tells nothing; without one, what there is for everybody.
      question: () =>
        members.isClubUserLoggedIn
          ? members.document
          : session.isSignedIn || client.hasKeys
            ? nobody
            : undefined,
      // That stays until members have their own.
      about: () => 'missions',
      // Whoever opens one of them has just been told of all.
      lifetime: () => 1 * minutes,
      connection,
    })
  }

  /** Gives what the club says to the member; rejects with that as well. */
  async registerChallenge({ idMission, title }: ClubMission): Promise<string> {
    const { client, members, session } = this.needs
    if (!members.document) throw new ApiException('Identifícate primero en el club.')
    const { type, number } = members.document
    return client.ask({
      path: '/v1/Missions/addpartnermission',
      body: {
        documentType: String(type.id),
        documentNumber: number,
        email: session.reader?.email ?? '',
        idMission: String(idMission),
      },
      refusal: 'Error al registrar en el desafío',
      decode: (json) => {
        const { status, data } = requiredMap(json)
        const message = isJsonObject(data) ? textOf(data.Message) : ''
        if (status === true) return keepFromTranslator(message, title) || 'Operación completada exitosamente'
        throw new ApiException(message || 'Error al procesar desafío', { statusCode: 409 })
      },
      decodeRefusal: (statusCode, json) => {
        if (statusCode >= 500) return undefined
        const message = extractBackendErrorMessage(JSON.stringify(json), 'Error al procesar el desafío')
        throw new ApiException(message, { statusCode })
      },
    })
  }
}

function missionFromJson(json: JsonMap): ClubMission {
  const title = wordsOf(json.title)
  if (title === '') throw new TypeError('A mission needs a title')
  return {
    idMission: idOf(json.idMission),
    title,
    idSegment: numberOf(json.idSegment),
    reward: wordsOf(json.reward),
    mechanics: textOf(json.mechanics),
    termsConditions: textOf(json.termsConditions),
  }
}
