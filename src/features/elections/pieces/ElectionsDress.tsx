import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { space } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { useIsInSection } from '../useIsInSection'
import { ElectionsLogo } from './ElectionsLogo'

/** Over the stories of an election, in place of a title. Only their own section, which has one, can do without. */
export const ElectionsHeading = observer(function ElectionsHeading() {
  const { hasSectionLogo } = useElections().settings
  // No room is kept for it: with nothing in it, something would seem to be missing.
  if (useIsInSection() && !hasSectionLogo) return null
  return (
    <View style={styles.heading}>
      <ElectionsLogo isHeading />
    </View>
  )
})

/** Under them. */
export const ElectionsEndBanner = observer(function ElectionsEndBanner(props: { isApart?: boolean }) {
  if (!useElections().settings.hasEndBanner) return null
  return (
    <View style={[styles.end, props.isApart && styles.apart]}>
      <FlagLine height={8} />
    </View>
  )
})

const styles = StyleSheet.create({
  heading: { marginBottom: space.xl },
  end: { marginTop: space.xl, borderRadius: 4, overflow: 'hidden' },
  apart: { marginBottom: space.xxxl },
})
