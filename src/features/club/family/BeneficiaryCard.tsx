import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Spinner } from '@/ui/loading/Spinner'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useTheme } from '@/ui/theme'
import { type ClubBeneficiary, displayName, isAwaitingConfirmation } from './ClubBeneficiary'

interface BeneficiaryCardProps {
  person: ClubBeneficiary
  /** Something is being done about them. */
  isBusy: boolean
  /** Something is being done, about whomever: one thing after another. */
  mustWait: boolean
  onEdit: () => void
  onRemove: () => void
  onResend: () => void
}

/** The letters are deeper than the sign's own colour, or lighter in the dark: they are read on a tint of it. */
const states = {
  active: { color: '#03B447', letters: '#0B6E2F', lettersInDark: '#8BE8AC' },
  pending: { color: '#FF5454', letters: '#B3261E', lettersInDark: '#FFB8B3' },
}

/** One of the people who share the club with the member, and what can be done about them. */
export function BeneficiaryCard({
  person,
  isBusy,
  mustWait,
  onEdit,
  onRemove,
  onResend,
}: BeneficiaryCardProps) {
  const { roles, isDark } = useTheme()
  const isPending = isAwaitingConfirmation(person)
  const name = displayName(person)
  const ink = isDark ? roles.text : roles.accent
  const { color, letters, lettersInDark } = states[isPending ? 'pending' : 'active']
  return (
    <View
      role="listitem"
      style={[styles.card, { borderColor: roles.divider, backgroundColor: roles.surface }]}
    >
      <View style={styles.head}>
        <AppText variant="label" style={styles.name}>
          {name}
        </AppText>
        <AppText variant="caption">{documentInWords(person)}</AppText>
      </View>
      <View style={styles.state}>
        <AppTranslatableText variant="caption">Estado:</AppTranslatableText>
        <View style={[styles.sign, { backgroundColor: `${color}${isDark ? '33' : '1F'}` }]}>
          {isBusy && <Spinner size={14} immediate />}
          <AppTranslatableText variant="caption" style={{ color: isDark ? lettersInDark : letters }}>
            {isBusy ? 'Un momento…' : person.status || (isPending ? 'Invitado sin confirmar' : 'Activo')}
          </AppTranslatableText>
        </View>
      </View>
      <View style={styles.actions}>
        {isPending && (
          <IconButton
            icon="edit"
            size={20}
            color={ink}
            label="Corregir los datos de"
            person={name}
            disabled={isBusy}
            onPress={onEdit}
          />
        )}
        <IconButton
          icon="trash"
          size={20}
          color={ink}
          label="Eliminar a"
          person={name}
          disabled={mustWait}
          onPress={onRemove}
        />
        {isPending && (
          <Button
            label="Reenviar invitación"
            kind="link"
            disabled={mustWait}
            onPress={onResend}
            style={styles.resend}
          />
        )}
      </View>
    </View>
  )
}

/** "C.C. 52000111", but "PPT 700801" */
const documentInWords = ({ document, documentType }: ClubBeneficiary) =>
  [documentType?.nameShort.replace(/^(\w)(\w)$/, '$1.$2.') || '-', document || '-'].join(' ')

const styles = StyleSheet.create({
  card: { padding: space.l, paddingBottom: space.xs, borderWidth: 1, borderRadius: radius.m },
  // Two relatives may differ in the end of their names: long ones have a line of their own.
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: space.m },
  name: font('IBMPlexSans', 600),
  state: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s, marginTop: space.s },
  sign: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.pill,
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -space.m },
  resend: { marginLeft: 'auto', marginRight: -space.s },
})
