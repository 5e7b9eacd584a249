import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/ui/chips/Chip'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { ClubPage } from '../frame/ClubPage'
import { useScreenView } from '../frame/useScreenView'
import { useClubDoor } from '../member/useClubDoor'
import { type PreferenceGroup, preferenceGroups } from './ClubPreferencesProvider'

const groups = Object.keys(preferenceGroups) as PreferenceGroup[]

/** The member says what they like. */
export const PreferencesClubView = observer(function PreferencesClubView() {
  const { preferences } = useClub()
  const door = useClubDoor({ opensByItself: true })
  useScreenView('Club_Preferences', 'PreferencesClubView')
  const isMember = door.access === 'member'
  const names = useTranslations(groups.map((group) => preferenceGroups[group].label))
  return (
    <ClubPage title="Preferencias del club" door={door}>
      <View style={styles.content}>
        <AppTranslatableText variant="summary" tone="text" role="heading" aria-level={1}>
          Elige tus preferencias para ofrecerte excelentes beneficios.
        </AppTranslatableText>
        {groups.map((group, index) => {
          const { label, options } = preferenceGroups[group]
          return (
            <View key={group} role="group" aria-label={names?.[index] ?? label} style={styles.group}>
              <AppTranslatableText variant="smallTitle" role="heading">
                {label}
              </AppTranslatableText>
              <View style={styles.options}>
                {options.map((option) => {
                  const toggle = () => preferences.togglePreferenceOption(group, option)
                  // They may have chosen it already, before their session ended.
                  const choose = () => preferences.isSelected(group, option) || toggle()
                  return (
                    <Chip
                      key={option}
                      label={option}
                      // What waits for a member whose session has ended is nobody else's to see.
                      selected={isMember && preferences.isSelected(group, option)}
                      onPress={() => (isMember ? toggle() : door.openFor(choose))}
                    />
                  )
                })}
              </View>
            </View>
          )
        })}
      </View>
    </ClubPage>
  )
})

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: space.xl, paddingTop: 10, paddingBottom: space.xxl },
  group: { gap: space.m },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xs, rowGap: space.s },
})
