import { expect, test, vi } from 'vitest'
import { cancelled } from '@/core/network/client/SharedRequest'
import { ApiException } from '@/core/network/failures/ApiException'
import { typeDocuments } from '../member/documents'
import { BeneficiariesProvider } from './BeneficiariesProvider'
import { BeneficiariesRepository, type Invited } from './BeneficiariesRepository'
import { draftOf } from './beneficiaryForm'
import {
  beneficiaryFromJson,
  type ClubBeneficiary,
  displayName,
  isAwaitingConfirmation,
} from './ClubBeneficiary'

const [, cc] = typeDocuments
const julia: Invited = {
  name: 'Julia',
  lastName: 'Ejemplo',
  email: 'julia@example.test',
  card: { type: cc!, number: '1010' },
}
const listed = (document: string, estado: unknown = 'Invitado sin confirmar'): ClubBeneficiary =>
  beneficiaryFromJson({ nombres: 'Julia', numeroDocumento: document, tipoDocumento: 1, estado })

const silence = new ApiException('Sin conexión', { kind: 'connection' })
const no = new ApiException('Esta persona ya hace parte del club.', { statusCode: 409 })

/** Carmen's device, and a club whose list the test writes. */
function device() {
  const club = { people: [] as ClubBeneficiary[], isSilent: false }
  const secrets = new Map<string, string>()
  const repository = {
    getBeneficiaries: vi.fn(async () => {
      if (club.isSilent) throw silence
      return club.people
    }),
    requestRegistration: vi.fn(async () => {}),
    cancelInvitation: vi.fn(async () => {}),
    deactivateBeneficiary: vi.fn(async () => {}),
    sendBeneficiaryEmail: vi.fn(async () => {}),
  }
  const events: unknown[] = []
  const start = () =>
    new BeneficiariesProvider({
      repository: repository as unknown as BeneficiariesRepository,
      members: {
        document: { type: cc!, number: '52000111' },
        user: { namePartner: 'Carmen', segmentId: 2, partnerType: 'Titular' },
      },
      secrets: { get: (key) => secrets.get(key) ?? '', set: (key, value) => void secrets.set(key, value) },
      analytics: {
        logEvent: (...event) => void events.push(event),
        tellCampaigns: (...event) => void events.push(event),
        updateProfile: (facts) => void events.push(facts),
      },
    })
  return { club, repository, events, start }
}
const documents = ({ beneficiaries }: BeneficiariesProvider) => beneficiaries?.map(({ document }) => document)

test('whom the club has accepted is on the list at once, until the club lists them, and after that only with it', async () => {
  const { club, events, start } = device()
  const family = start()
  await family.requestRegistration(julia)
  expect(documents(family)).toEqual(['1010'])
  expect(documents(start())).toEqual(['1010'])
  club.people = [listed('1.010')]
  await family.list.ask()
  expect(documents(family)).toEqual(['1.010'])
  // She says no, and the club forgets her.
  club.people = []
  await family.list.ask()
  expect(documents(family)).toEqual([])
  expect(JSON.stringify(events)).not.toMatch(/julia|1010/i)
})

test('whom the club refuses is not on the list, nor who was invited into the void', async () => {
  const { club, repository, start } = device()
  const family = start()
  await family.list.ask()
  repository.requestRegistration.mockRejectedValueOnce(no)
  await expect(family.requestRegistration(julia)).rejects.toBe(no)
  club.isSilent = true
  repository.requestRegistration.mockRejectedValueOnce(silence)
  await expect(family.requestRegistration(julia)).rejects.toBe(silence)
  expect(documents(family)).toEqual([])
  expect(repository.sendBeneficiaryEmail).not.toHaveBeenCalled()
})

test('an invitation whose answer got lost counts when the club knows of it', async () => {
  const { club, events, repository, start } = device()
  const family = start()
  repository.requestRegistration.mockImplementationOnce(async () => {
    club.people = [listed('1010')]
    throw silence
  })
  expect(await family.requestRegistration(julia)).toMatchObject({ isMailSent: true, isFormerGone: true })
  const told = JSON.stringify(events)
  expect(told).toContain('beneficiary_added')
  expect(told).not.toContain('inscripcion_beneficiario')
  // The letter itself may fail: then nobody is told that it went.
  repository.sendBeneficiaryEmail.mockRejectedValueOnce(silence)
  expect((await family.requestRegistration(julia)).isMailSent).toBe(false)
  // She has said yes when it is sent again.
  club.people = [listed('1010', 'Activo')]
  await family.resendInvitation(listed('1010'))
  await vi.waitFor(() => expect(family.beneficiaries?.map(({ status }) => status)).toEqual(['Activo']))
})

test('a member who leaves before the letter has gone, and whoever comes after them, hears nothing of it', async () => {
  const { repository, start } = device()
  repository.sendBeneficiaryEmail.mockRejectedValueOnce(cancelled())
  await expect(start().requestRegistration(julia)).rejects.toMatchObject({ kind: 'cancelled' })
})

test('a second tap sends nothing', async () => {
  const { repository, start } = device()
  const family = start()
  const first = family.requestRegistration(julia)
  await expect(family.requestRegistration(julia)).rejects.toThrow('Ya hay una solicitud en curso')
  await first
  expect(repository.requestRegistration).toHaveBeenCalledOnce()
})

test('another document is another invitation, and the former one ends', async () => {
  const { club, events, repository, start } = device()
  const family = start()
  club.people = [listed('1010')]
  await family.list.ask()
  const [former] = club.people
  repository.cancelInvitation.mockImplementationOnce(async () => {
    club.people = [listed('2020')]
  })
  await family.requestRegistration({ ...julia, card: { type: cc!, number: '2020' } }, { former })
  expect(repository.cancelInvitation).toHaveBeenCalledWith(expect.anything(), { type: cc, number: '1010' })
  expect(documents(family)).toEqual(['2020'])
  // For campaigns it is the same person.
  expect(JSON.stringify(events)).not.toContain('beneficiary_added')
  expect(draftOf(listed('1.010')).number).toBe('1010')
})

test('what was corrected is on the list at once, also while the list can’t be had or is still on its way', async () => {
  const { club, repository, start } = device()
  const family = start()
  club.people = [listed('1.010'), listed('2020')]
  await family.list.ask()
  let answer = (_: ClubBeneficiary[]) => {}
  repository.getBeneficiaries.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const visit = family.list.ask()
  club.isSilent = true
  await family.requestRegistration(julia, { former: club.people[0] })
  answer(club.people)
  await visit
  expect(family.beneficiaries).toMatchObject([
    { email: 'julia@example.test', status: 'Invitado sin confirmar' },
    { email: '' },
  ])
})

test('who is removed is gone when the club says so, also when its answer was lost', async () => {
  const { club, events, repository, start } = device()
  const family = start()
  club.people = [listed('1010'), listed('2020', 'Activo')]
  await family.list.ask()
  const [pending, active] = club.people
  repository.cancelInvitation.mockRejectedValueOnce(no)
  await expect(family.removeBeneficiary(pending!)).rejects.toBe(no)
  expect(documents(family)).toEqual(['1010', '2020'])
  repository.deactivateBeneficiary.mockImplementationOnce(async () => {
    club.people = [pending!]
    throw silence
  })
  await family.removeBeneficiary(active!)
  expect(documents(family)).toEqual(['1010'])
  await family.removeBeneficiary(pending!)
  expect(events.at(-1)).toEqual({ Tiene_Beneficiarios: false, Cantidad_Beneficiarios: 0 })
})

test('who is removed does not come back with a list that was on its way', async () => {
  const { club, repository, start } = device()
  const family = start()
  club.people = [listed('1010')]
  await family.list.ask()
  let answer = (_: ClubBeneficiary[]) => {}
  repository.getBeneficiaries.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  const visit = family.list.ask()
  const [julia] = club.people
  club.people = []
  await family.removeBeneficiary(julia!)
  answer([julia!])
  await visit
  expect(documents(family)).toEqual([])
})

test.each([2, 4])(
  'whom the club lists by card %i is removed by that, and invited anew by one of ours',
  async (id) => {
    const { club, repository, start } = device()
    const family = start()
    club.people = [beneficiaryFromJson({ nombres: 'Julia', numeroDocumento: '1010', tipoDocumento: id })]
    await family.list.ask()
    const [person] = club.people
    expect([undefined, ...typeDocuments]).toContain(draftOf(person).type)
    await family.removeBeneficiary(person!)
    const card = { type: expect.objectContaining({ id }), number: '1010' }
    expect(repository.deactivateBeneficiary).toHaveBeenCalledWith(expect.anything(), card)
  },
)

test('an answer closes its own form, and what was typed outlasts a closed one', () => {
  const family = device().start()
  family.openForm()
  const { form } = family
  const draft = { name: 'Julia', lastName: '', email: '', type: cc, number: '' }
  form.draft = draft
  family.closeForm()
  family.openForm(listed('2020'))
  family.openForm()
  expect(family.form.draft).toBe(draft)
  family.openForm(listed('2020'))
  family.finishForm(form)
  expect(family.isFormOpen).toBe(true)
  family.openForm()
  expect(family.form.draft).toBeUndefined()
})

test.each([
  [[{ documento: '1010' }], 1],
  [{ data: [{ documento: '1010' }] }, 1],
  [{ beneficiarios: [{ documento: '1010' }] }, 1],
  [{ resultado: true, data: null }, 0],
  [{ resultado: false, data: null, mensaje: 'Error interno' }, undefined],
])('%j lists so many: %s', async (json, count) => {
  const ask = async ({ decode }: { decode: (json: unknown) => unknown }) => decode(json)
  const club = new BeneficiariesRepository({ ask } as never)
  const list = await club.getBeneficiaries({ type: cc!, number: '52000111' }).catch(() => undefined)
  expect(list?.length).toBe(count)
})

test.each([
  [{ estado: 1 }, false],
  [{ estado: false, estadoDescripcion: 'Inactivo' }, true],
  [{ estado: 'INVITADO' }, true],
  [{ estado: 'Activo', tipoDocumento: 'Cédula de Ciudadanía' }, false],
  [{ status: 'Pendiente', tipoDoc: { sigla: 'C.C.' } }, true],
])('%o is somebody who still has to say yes: %s', (json, isAwaited) => {
  const person = beneficiaryFromJson({ tipoDocumento: '1', ...json })
  expect(isAwaitingConfirmation(person)).toBe(isAwaited)
  expect(person.documentType).toBe(cc)
})

test.each([
  ['PPT', { id: 0, nameShort: 'PPT' }],
  [
    { id: 4, sigla: 'TI' },
    { id: 4, nameShort: 'TI' },
  ],
])('a card that the app has no name for keeps the letters of the club: %j', (tipoDocumento, type) => {
  expect(beneficiaryFromJson({ tipoDocumento }).documentType).toMatchObject(type)
})

test.each([
  [{ nombres: 'JULIA', apellidos: 'EJEMPLO', email: 'julia@example.test' }, 'Julia Ejemplo'],
  [{ nombres: false, email: 'julia@example.test', documento: 1010 }, 'julia@example.test'],
  [{ nombres: 0, documento: 1010 }, '1010'],
  [{ estado: 1 }, ''],
])('whoever takes up a place has a name to be removed by: %j', (json, name) => {
  expect(displayName(beneficiaryFromJson(json))).toBe(name)
})
