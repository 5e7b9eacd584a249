import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { log } from '@/core/diagnostics/log'
import { ApiException } from '@/core/network/failures/ApiException'
import { isJsonObject } from '@/core/text/json'
import type { ClubServices } from '../ClubScope'
import type { ClubClient } from '../data/ClubClient'
import { dataOf, fieldsOf, listOf, numberIn, textIn } from '../data/readers'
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
  client: Pick<ClubClient, 'ask'>
  members: Pick<ClubAuthProvider, 'document'>
  session: Pick<ClubServices['session'], 'reader'>
}

/** What the club has for this member to do. */
export class ChallengesProvider {
  private loaded: { holder: string; missions: readonly ClubMission[] } | undefined
  private readonly latest = new Latest()

  constructor(private readonly needs: Needs) {
    makeAutoObservable<this, 'needs' | 'latest' | 'loaded'>(
      this,
      { needs: false, latest: false, loaded: observableRef },
      { autoBind: true },
    )
  }

  get missions(): readonly ClubMission[] {
    const { loaded } = this
    return loaded && loaded.holder === this.needs.members.document?.number ? loaded.missions : []
  }

  /** At each visit: what failed once, or was for another member, is no answer. */
  async loadMissions(): Promise<void> {
    await this.load().catch((error) => log.debug(`The challenges did not come: ${error}`))
  }

  /** Nothing when there is no such mission; rejects when nobody can say. */
  async getMissionById(id: string): Promise<ClubMission | undefined> {
    const find = () => this.missions.find(({ idMission }) => String(idMission) === id)
    if (!find()) await this.load()
    return find()
  }

  /** Gives what the club says to the member; rejects with that as well. */
  async registerChallenge({ idMission }: ClubMission): Promise<string> {
    const { client, session } = this.needs
    const { type, number } = this.document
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
        const { status, data } = fieldsOf(json)
        const message = isJsonObject(data) ? textIn(data, 'Message') : ''
        if (status === true) return message || 'Operación completada exitosamente'
        throw new ApiException(message || 'Error al procesar desafío', { statusCode: 409 })
      },
    })
  }

  forget() {
    this.latest.cancel()
    this.loaded = undefined
  }

  private async load(): Promise<void> {
    const { type, number } = this.document
    const isCurrent = this.latest.start()
    const missions = await this.needs.client.ask({
      path: '/v1/Missions/list',
      body: { documentType: String(type.id), documentNumber: number },
      refusal: 'Error al obtener desafíos',
      decode: (json) => listOf(dataOf(json)).map(missionFromJson),
    })
    if (isCurrent())
      runInAction(() => {
        this.loaded = { holder: number, missions }
      })
  }

  private get document(): ClubDocument {
    const { document } = this.needs.members
    if (!document) throw new ApiException('Identifícate primero en el club.')
    return document
  }
}

function missionFromJson(json: unknown): ClubMission {
  const fields = fieldsOf(json)
  return {
    idMission: numberIn(fields, 'idMission'),
    title: textIn(fields, 'title'),
    idSegment: numberIn(fields, 'idSegment'),
    reward: textIn(fields, 'reward'),
    mechanics: textIn(fields, 'mechanics'),
    termsConditions: textIn(fields, 'termsConditions'),
  }
}
