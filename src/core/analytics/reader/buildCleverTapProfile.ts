import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { KeptSession } from '@/core/session/KeptSession'
import { readStoredClubUser } from '@/core/storage/ClubUser'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { UserProfile } from '@/core/storage/UserProfile'
import { carUse } from './carUse'
import { clubProfile } from './clubTypes'
import { normalisePhone } from './normalisePhone'
import { ageInYears, formatProfileDate } from './profileDates'

export interface ProfileSources {
  session: Pick<KeptSession, 'reader' | 'plan' | 'subscriberId'>
  preferences: Pick<SharedPreferencesService, 'getText' | 'getBool' | 'getNumber'>
}

/** All that the newspaper's campaigns may know of a reader. Whatever is empty is left out later. */
export function buildCleverTapProfile({ session, preferences }: ProfileSources): Record<string, unknown> {
  const { reader, plan, subscriberId } = session
  const planLabel = plan?.label.trim()
  return {
    Tipo_Usuario: reader ? planLabel || 'Registrado' : 'Anonimo',
    ...clubProfile(readStoredClubUser(preferences.getText('userCB'))),
    ...carUse(preferences),
    Modo_Oscuro_Activo: { dark: true, light: false }[preferences.getText('theme_mode') ?? ''],
    Tamano_Letra: positive(preferences.getNumber('font_size_article')),
    Tipo_Plan_Digital: planLabel,
    Id_Piano: subscriberId,
    ...(reader && personalData(reader, preferences)),
  }
}

const positive = (number = 0) => (number > 0 ? number : undefined)

function personalData(reader: UserProfile, preferences: ProfileSources['preferences']) {
  const { email, firstName, lastName, username, uid, phone, phoneCode } = reader
  const dateOf = (key: string) => {
    const date = new Date(preferences.getText(key) || Number.NaN)
    return Number.isNaN(date.getTime()) ? undefined : date
  }
  const birth = dateOf('user_birth_date')
  const registration = dateOf('user_registration_date')
  return {
    ...(email && { Identity: hashUserIdFromEmail(email), Email: email, Correo: email }),
    Name: `${firstName} ${lastName}`.trim() || username,
    Nombre: firstName,
    Apellido: lastName,
    Id_Usuario_Interno: uid,
    Genero: preferences.getText('user_gender'),
    Fecha_Nacimiento: birth && formatProfileDate(birth),
    Edad: birth && ageInYears(birth, new Date()),
    Fecha_Registro: registration && formatProfileDate(registration),
    Telefono: phone,
    Phone: normalisePhone(phoneCode, phone),
  }
}
