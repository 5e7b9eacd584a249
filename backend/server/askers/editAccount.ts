import type { Account, AccountChanges } from '../../readers/Accounts'
import { isSameDocument } from '../../readers/clubMembers'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../Refusal'
import { demandPatience } from './demandPatience'

type Claim = Pick<Account, 'documentType' | 'document'>

/** The one way for readers to change what their account says of them. */
export function editAccount(reader: Account, changes: AccountChanges, readers: Readers): void {
  claimDocument(reader, { ...reader, ...changes }, readers)
  readers.accounts.edit(reader.uid, changes)
}

/** A reader says that this document is theirs. Numbers can be guessed, so nobody tries many. */
export function claimDocument(reader: Account, claim: Claim, { accounts, documentClaims }: Readers): void {
  if (claim.document === '' || isSameDocument(reader, claim)) return
  demandPatience(documentClaims.begin(reader.uid, ''))
  if (accounts.isOthersDocument(reader.uid, claim))
    throw new Refusal(409, 'Este documento ya está registrado en otra cuenta.')
}
