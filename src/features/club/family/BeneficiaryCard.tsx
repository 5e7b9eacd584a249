import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Spinner } from '@/ui/loading/Spinner'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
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

const activeColor = '#03B447'
const pendingColor = '#FF5454'

/** One of the people who share the club with the member, and what can be done about them. */
export function BeneficiaryCard({
  person,
  isBusy,
  mustWait,
  onEdit,
  onRemove,
  onResend,
}: BeneficiaryCardProps) {
  const { roles } = useTheme()
  const isPending = isAwaitingConfirmation(person)
  const name = displayName(person)
  return (
    <View
      role="listitem"
      style={[styles.card, { borderColor: roles.divider, backgroundColor: roles.surface }]}
    >
      <View style={styles.head}>
        <View style={styles.person}>
          <AppText variant="label" style={styles.name}>
            {name}
          </AppText>
          <AppText variant="caption">{documentInWords(person)}</AppText>
        </View>
        {isPending && (
          <IconButton
            icon="edit"
            size={20}
            label="Corregir los datos de"
            person={name}
            disabled={isBusy}
            onPress={onEdit}
          />
        )}
        <IconButton
          icon="trash"
          size={20}
          label="Eliminar a"
          person={name}
          disabled={mustWait}
          onPress={onRemove}
        />
      </View>
      <View style={styles.foot}>
        <View style={styles.state}>
          <AppTranslatableText variant="caption">Estado:</AppTranslatableText>
          {isBusy ? (
            <Spinner size={14} immediate />
          ) : (
            <View style={[styles.dot, { backgroundColor: isPending ? pendingColor : activeColor }]} />
          )}
          <AppTranslatableText variant="caption" tone="text" style={styles.words}>
            {isBusy ? 'Un momento…' : person.status || (isPending ? 'Invitado sin confirmar' : 'Activo')}
          </AppTranslatableText>
        </View>
        {isPending && (
          <Button label="Reenviar invitación" kind="link" disabled={mustWait} onPress={onResend} />
        )}
      </View>
    </View>
  )
}

/** "C.C. 52000111", but "PPT 700801" */
const documentInWords = ({ document, documentType }: ClubBeneficiary) =>
  [documentType?.nameShort.replace(/^(\w)(\w)$/, '$1.$2.') || '-', document || '-'].join(' ')

const styles = StyleSheet.create({
  card: { padding: space.m, paddingLeft: space.l, borderWidth: 1, borderRadius: radius.m },
  head: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, gap: 2 },
  name: { fontWeight: '600' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    maxWidth: '100%',
    paddingVertical: space.s,
  },
  words: { flexShrink: 1 },
  dot: { width: 9, height: 9, borderRadius: 5 },
})
