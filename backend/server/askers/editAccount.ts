import type { FastifyRequest } from 'fastify'
import type { Account, AccountChanges } from '../../readers/Accounts'
import { isSameDocument } from '../../readers/clubMembers'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../Refusal'
import { demandPatience } from './demandPatience'
import { networkOf } from './placeOf'

type Claim = Pick<Account, 'documentType' | 'document'>

/** The one way for readers to change what their account says of them. */
export async function editAccount(
  request: FastifyRequest,
  reader: Account,
  changes: AccountChanges,
  readers: Readers,
): Promise<void> {
  await claimDocument(request, reader, { ...reader, ...changes }, readers)
  readers.accounts.edit(reader.uid, changes)
}

/** A reader says that this document is theirs. */
export async function claimDocument(
  request: FastifyRequest,
  reader: Account,
  claim: Claim,
  readers: Readers,
): Promise<void> {
  if (claim.document === '' || isSameDocument(reader, claim)) return
  await beginToTellOfDocument(request, reader, readers)
  if (readers.accounts.isOthersDocument(reader.uid, claim))
    throw new Refusal(409, 'Este documento ya está registrado en otra cuenta.')
}

/** Before an answer says whose a document is: numbers can be guessed, so nobody tries many, nor many accounts for it. */
export async function beginToTellOfDocument(
  { raw }: FastifyRequest,
  { uid }: Account,
  { documentClaims, slips }: Readers,
): Promise<void> {
  demandPatience(documentClaims.begin(uid, ''))
  await slips.add(networkOf(raw))
}
