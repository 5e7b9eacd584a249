import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { formBody, formType } from '@/core/network/client/formBody'
import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { messageForStatusCode } from '@/core/network/failures/readerMessages'
import type { ClubUser } from '@/core/storage/ClubUser'
import type { UserProfile } from '@/core/storage/UserProfile'
import { type ClubDocument, clubUserFromSegment } from '../member/ClubUser'
import { type ClubClient, withoutWords } from './ClubClient'
import { knownData } from './knownData'

interface Needs {
  client: Pick<ClubClient, 'ask'>
  readerApi: Pick<ApiClient, 'post' | 'reportFailure'>
  environment: Pick<Environment, 'get'>
}

export type FullName = Pick<UserProfile, 'firstName' | 'lastName'>

/** What the club goes by in the reader's account. */
export type Identity = Pick<UserProfile, 'firstName' | 'lastName' | 'document' | 'documentTypeId'>

const feature = 'club'
const nobodyYet = 'Este documento todavía no es de un socio del Club Brisala.'

/** Who is a member, and who would like to be one. */
export class ClubPartnerRepository {
  constructor(private readonly needs: Needs) {}

  getPartnerSegment({ type, number }: ClubDocument): Promise<ClubUser> {
    return this.needs.client.ask({
      path: '/v1/Partner/segment',
      body: { documentType: String(type.id), documentNumber: number },
      refusal: 'Error en autenticación Club Brisala',
      decode: (json) => {
        const member = clubUserFromSegment(knownData(json, nobodyYet))
        if (member.segmentId > 0) return member
        throw new ApiException(nobodyYet, { statusCode: 404 })
      },
    })
  }

  /** Writes into the reader's account, which refuses a document that somebody else has. */
  updateMainUser({ firstName, lastName, document, documentTypeId }: Identity): Promise<void> {
    const fields = { first_name: firstName, last_name: lastName, document, document_type_id: documentTypeId }
    const path = 'v2/zizidedavivevevivorur/user/edit'
    return this.send('API_AUTH', path, formBody(fields), formType, 'Error al actualizar los datos')
  }

  /** Somebody asks to be a member. */
  join({ type, number }: ClubDocument, { firstName, lastName }: FullName): Promise<void> {
    const body = JSON.stringify({
      first_name: firstName,
      last_name: lastName,
      document_type: type.nameShort === 'CE' ? 'EX' : type.nameShort,
      document: number,
      id_portal: 'App',
    })
    return this.send('URL_SESSION', '/access/v1/club-brisala-intermediate', body, 'application/json')
  }

  /** By these the newspaper knows its readers, the club doesn't. */
  private async send(
    server: 'API_AUTH' | 'URL_SESSION',
    path: string,
    body: string,
    type: string,
    refusal?: string,
  ): Promise<void> {
    const { readerApi, environment } = this.needs
    const address = `${environment.get(server) ?? ''}${path}`
    const credential = { server, token: 'account', tellsWebApp: true } as const
    try {
      const headers = { 'Content-Type': type, Accept: 'application/json' }
      const { ok, status, text } = await readerApi.post(address, body, {
        headers,
        credential,
        isPrivate: true,
      })
      if (ok) return
      const message = extractBackendErrorMessage(text, refusal ?? messageForStatusCode(status))
      throw new ApiException(message, { statusCode: status })
    } catch (error) {
      readerApi.reportFailure(address, withoutWords(error), { method: 'POST', feature })
      throw error
    }
  }
}
