import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Logo } from '@/ui/brand/Logo'
import { Button } from '@/ui/buttons/Button'
import { FormWarning } from '@/ui/fields/FormWarning'
import { TextField } from '@/ui/fields/TextField'
import { Icon } from '@/ui/icons/Icon'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { radius, space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { ClubLogo } from '../frame/ClubLogo'
import { useFields } from '../frame/useFields'
import { useSending } from '../frame/useSending'
import { DocumentFields } from './DocumentFields'
import { joiningDocumentError, longestName, type TypeDocument } from './documents'
import { JoiningSlides } from './JoiningSlides'

interface UserSubscribeClubModalProps {
  isOpen: boolean
  onClose: () => void
}

/** A reader becomes a member of the club. */
export function UserSubscribeClubModal({ isOpen, onClose }: UserSubscribeClubModalProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="Únete al club">
      <JoiningForm onDone={onClose} />
    </Sheet>
  )
}

const bold = font('IBMPlexSans', 700)

interface Draft {
  names: string
  lastNames: string
  type?: TypeDocument
  number: string
}

function JoiningForm({ onDone }: { onDone: () => void }) {
  const { members, session } = useClub()
  const router = useRouter()
  const snackBars = useSnackBars()
  const { send, isSending, isSeen, failure, forgetFailure } = useSending()
  const { roles } = useTheme()
  const [draft, setDraft] = useState<Draft>({
    names: session.reader?.firstName ?? '',
    lastNames: session.reader?.lastName ?? '',
    number: '',
  })
  const { names, lastNames, type, number } = draft
  const [hasJoined, setHasJoined] = useState(false)

  const { field, check, hideErrors } = useFields({
    document: joiningDocumentError(number, type),
    names: names.trim() === '' ? 'Los nombres son requeridos' : undefined,
    lastNames: lastNames.trim() === '' ? 'Los apellidos son requeridos' : undefined,
  })
  const edit = (changes: Partial<Draft>) => {
    // Phones may fill in several fields at once.
    setDraft((now) => ({ ...now, ...changes }))
    hideErrors()
    forgetFailure()
  }
  const submit = async () => {
    if (!check() || !type) return
    const fullName = { firstName: names.trim(), lastName: lastNames.trim() }
    if (!(await send(() => members.join({ type, number: number.trim() }, fullName)))) return
    setHasJoined(true)
    if (!isSeen()) snackBars.show('Tus beneficios del club se activarán en 7 días hábiles')
  }
  const explore = () => {
    onDone()
    router.goNamed('home-club')
  }
  const logos = (
    <View style={styles.logos}>
      <Logo width={84} color={roles.text} />
      <AppText variant="title">+</AppText>
      <ClubLogo width={92} />
    </View>
  )

  if (hasJoined)
    return (
      <View style={styles.activated}>
        <JoiningSlides />
        {logos}
        <View style={[styles.sign, { backgroundColor: roles.accentSoft }]}>
          <Icon name="calendarClock" size={32} color={roles.accent} />
        </View>
        <AppTranslatableText variant="title" role="heading" style={styles.centered}>
          Activación de beneficios en curso
        </AppTranslatableText>
        <TranslatableSegmentsText
          variant="summary"
          style={styles.centered}
          segments={[
            { text: 'Tus beneficios del Club KOVARELO Brisala se activarán en el transcurso de ' },
            { text: '7 días hábiles', style: bold },
          ]}
        />
        <Button label="Explorar beneficios" onPress={explore} wide />
      </View>
    )
  return (
    <View style={styles.form}>
      <JoiningSlides />
      {logos}
      <TranslatableSegmentsText
        variant="summary"
        segments={[
          { text: 'Completa tus datos y ' },
          {
            text: 'disfruta de descuentos exclusivos en el Club KOVARELO Brisala.',
            style: [bold, { color: roles.accent }],
          },
          { text: '\nSolo necesitas tu tipo y número de documento para empezar.' },
        ]}
      />
      <DocumentFields
        {...field('document')}
        type={type}
        number={number}
        onChange={(newType, newNumber) => edit({ type: newType, number: newNumber })}
        disabled={isSending}
      />
      <TextField
        {...field('names')}
        label="Nombres"
        value={names}
        onChangeText={(text) => edit({ names: text })}
        autoComplete="given-name"
        maxLength={longestName}
      />
      <TextField
        {...field('lastNames')}
        label="Apellidos"
        value={lastNames}
        onChangeText={(text) => edit({ lastNames: text })}
        autoComplete="family-name"
        maxLength={longestName}
      />
      <TranslatableSegmentsText
        variant="caption"
        style={styles.centered}
        segments={[
          { text: 'Tus beneficios se activarán en el transcurso de\n' },
          { text: '7 días hábiles', style: bold },
        ]}
      />
      <FormWarning text={failure} />
      <Button label={isSending ? 'Enviando...' : 'Enviar'} onPress={submit} busy={isSending} wide />
      {/* The sheet lies over a page of the club: whoever leaves it goes on there, at the benefit they were looking at. */}
      <Button label="Omitir" kind="text" onPress={onDone} style={styles.skip} />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: space.l },
  logos: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
  },
  activated: { alignItems: 'center', gap: space.l, paddingBottom: space.l },
  sign: { padding: space.l, borderRadius: radius.pill },
  centered: { textAlign: 'center' },
  skip: { alignSelf: 'center' },
})
