import { expect, test, vi } from 'vitest'
import { ApiResponse } from '@/core/network/client/ApiResponse'
import { ChallengesProvider } from '../challenges/ChallengesProvider'
import { BeneficiariesRepository } from '../family/BeneficiariesRepository'
import { typeDocumentOf } from '../member/documents'
import { ClubClient } from './ClubClient'
import { ClubPartnerRepository } from './ClubPartnerRepository'

const card = { type: typeDocumentOf(1)!, number: '52000111' }
const julia = { name: 'Julia', lastName: 'Ejemplo', email: 'julia@example.test' }

/** A club that says this to everything. */
function club(answer: object | string, status = 200) {
  const text = typeof answer === 'string' ? answer : JSON.stringify(answer)
  const told = { reportFailure: vi.fn(), logDiagnosticEvent: vi.fn() }
  const readerApi = {
    post: async () => new ApiResponse(status, new Headers(), text, text.length),
    reportFailure: told.reportFailure,
  } as never
  const environment = { get: () => 'https://club.example' }
  const client = new ClubClient({ api: {} as never, readerApi, environment, reporter: told })
  const partners = new ClubPartnerRepository({ client, readerApi, environment })
  const members = { document: card }
  const challenges = new ChallengesProvider({ client, members, session: {}, connection: {} } as never)
  return { family: new BeneficiariesRepository(client), partners, challenges, ...told }
}

test('that the club doesn’t want somebody is noted, and is nobody’s failure', async () => {
  const mensaje = 'Esta persona ya hace parte del club.'
  const { family, reportFailure, logDiagnosticEvent } = club({ resultado: false, mensaje })
  await expect(family.requestRegistration(card, { ...julia, card })).rejects.toThrow(mensaje)
  expect(reportFailure).not.toHaveBeenCalled()
  const fields = { http_status: 200, response_size_bucket: '1kb_or_less', request_size_bucket: '1kb_or_less' }
  expect(logDiagnosticEvent).toHaveBeenCalledWith(
    'club_beneficiary_registration_rejected',
    expect.objectContaining({ fields: expect.objectContaining(fields) }),
  )
  const wordless = club({ resultado: false }).family
  await expect(wordless.requestRegistration(card, { ...julia, card })).rejects.toThrow('Ocurrió un error')
})

test.each(['', 'Invitación enviada'])('a nod needs no JSON: "%s"', async (answer) => {
  const { family, reportFailure } = club(answer)
  await family.requestRegistration(card, { ...julia, card })
  await family.cancelInvitation(card, card)
  expect(reportFailure).not.toHaveBeenCalled()
  await expect(club('<html>').family.cancelInvitation(card, card)).rejects.toMatchObject({ kind: 'format' })
})

test('whom the club knows nothing of is no member, and is told so', async () => {
  const known = (answer: object) => club(answer).partners.getPartnerSegment(card)
  const message = 'El documento no existe'
  for (const nobody of [
    { data: null, message },
    { data: [], message },
    { data: {}, message },
    { message },
    { data: { segmentId: 0 } },
  ]) {
    const failure = await known(nobody).catch((error) => error)
    expect(failure.statusCode, JSON.stringify(nobody)).toBe(404)
    expect(failure.message).toMatch(/no existe|todavía no es/)
  }
  await expect(known([])).rejects.toMatchObject({ kind: 'format' })
  await expect(known({ data: { segmentId: '2' } })).resolves.toMatchObject({ segmentId: 2 })
})

test('a letter has gone out when somebody says so', async () => {
  await club({ message: 'Correo enviado' }).family.sendBeneficiaryEmail('Carmen', julia)
  const { family, reportFailure } = club({})
  await expect(family.sendBeneficiaryEmail('Carmen', julia)).rejects.toMatchObject({ kind: 'format' })
  expect(reportFailure).toHaveBeenCalledOnce()
})

test.each([
  [400, { message: 'Ya participas.' }, 'Ya participas.'],
  [400, {}, 'Error al procesar el desafío'],
  [400, '<html>', 'Error al registrar en el desafío'],
  [503, {}, /^El club no responde/],
  [200, { status: false }, 'Error al procesar desafío'],
])('who can’t take part is told why: %i %j', async (status, answer, message) => {
  const joined = club(answer, status).challenges.registerChallenge({ idMission: 7 } as never)
  await expect(joined).rejects.toThrow(message)
})

test('a damaged record costs only itself, and the newsroom hears of it', async () => {
  const { family, reportFailure } = club({ data: [{ documento: '1010' }, 'Julia'] })
  expect(await family.getBeneficiaries(card)).toHaveLength(1)
  const call = expect.objectContaining({ recovered: true })
  expect(reportFailure).toHaveBeenCalledExactlyOnceWith(expect.anything(), expect.any(TypeError), call)
})

test('whom a server names to somebody who joins, no report names', async () => {
  const message = 'Ya existe: Julia Ejemplo, 52000111'
  const { partners, reportFailure } = club({ message }, 500)
  await expect(partners.join(card, { firstName: 'Julia', lastName: 'Ejemplo' })).rejects.toThrow(message)
  expect(String(reportFailure.mock.lastCall?.[1])).not.toContain('Julia')
})
