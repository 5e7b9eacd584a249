import { isJsonObject, listOf, requiredMap, trimmedText } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { type ClubClient, ClubRefusal } from '../data/ClubClient'
import type { ClubDocument } from '../member/ClubUser'
import { beneficiaryFromJson, type ClubBeneficiary, displayName } from './ClubBeneficiary'

/** Who is invited: a document without its kind would be somebody else's. */
export type Invited = Pick<ClubBeneficiary, 'name' | 'lastName' | 'email'> & { readonly card: ClubDocument }

const unexplained = 'Ocurrió un error'

/** The people whom a member has invited, as the club knows them. */
export class BeneficiariesRepository {
  constructor(private readonly client: Pick<ClubClient, 'ask'>) {}

  getBeneficiaries({ type, number }: ClubDocument): Promise<ClubBeneficiary[]> {
    return this.client.ask({
      server: 'subscriptions',
      path: '/api/Subscriptions/beneficiaries',
      body: { documentType: String(type.id), documentNumber: number },
      refusal: 'Error consultando beneficiarios',
      decode: (json) => readEach(familyIn(json), beneficiaryFromJson).filter(displayName),
    })
  }

  /** Rejects with the club's own words when it doesn't want them. */
  requestRegistration(holder: ClubDocument, { card, name, lastName, email }: Invited): Promise<void> {
    const told = { nombre: name, apellido: lastName, email }
    return this.client.ask({
      server: 'family',
      path: '/api/Beneficiario/InvitacionBeneficiario',
      body: {
        ...pair(holder, card),
        ...Object.fromEntries(Object.entries(told).filter(([, text]) => text.trim() !== '')),
      },
      refusal: unexplained,
      decode: (json) => {
        if (!isJsonObject(json) || json.resultado === true) return
        const isNo = json.resultado === false
        const words = trimmedText(json.mensaje) || (isNo && (trimmedText(json.message) || unexplained))
        // It refuses people with the status of an answer like any other.
        if (words) throw new ClubRefusal(words, 'club_beneficiary_registration_rejected')
      },
    })
  }

  cancelInvitation(holder: ClubDocument, person: ClubDocument): Promise<void> {
    return this.end('Cancelarinvitacion', holder, person)
  }

  deactivateBeneficiary(holder: ClubDocument, person: ClubDocument): Promise<void> {
    return this.end('InactivarBeneficiario', holder, person)
  }

  /** The letter by which they say yes. */
  sendBeneficiaryEmail(
    holderName: string,
    { name, lastName, email }: Pick<ClubBeneficiary, 'name' | 'lastName' | 'email'>,
    refusal = 'No fue posible enviar la invitación',
  ): Promise<void> {
    return this.client.ask({
      server: 'mail',
      path: 'api/send-email',
      body: { nombreUser: holderName, nombres: name, apellidos: lastName, email },
      refusal,
      decode: (json) => {
        if (typeof requiredMap(json).message !== 'string') throw new TypeError('Nobody says that it was sent')
      },
    })
  }

  private end(path: string, holder: ClubDocument, person: ClubDocument): Promise<void> {
    return this.client.ask({
      server: 'family',
      path: `/api/Beneficiario/${path}`,
      body: pair(holder, person),
      refusal: 'Inténtalo más tarde.',
      decode: () => {},
    })
  }
}

const pair = (holder: ClubDocument, person: ClubDocument) => ({
  tipoDocTitular: holder.type.id,
  documentoTitular: holder.number,
  tipoDocBeneficiario: person.type.id,
  documentoBeneficiario: person.number,
})

/**
 * The list comes alone or in one of two wrappings. Who shares with nobody may have none. Where the club only says why there
 * is no list, that is a failure like any other: the page of the list shows no words of the club's.
 */
function familyIn(json: unknown): readonly unknown[] {
  const { resultado, data, beneficiarios } = isJsonObject(json) ? json : {}
  const nobody = resultado === true && data === null ? [] : undefined
  const family = listOf(json) ?? listOf(data) ?? listOf(beneficiarios) ?? nobody
  if (!family) throw new TypeError('A list was expected')
  return family
}
