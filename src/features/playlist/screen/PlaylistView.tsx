import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAudio } from '@/features/audio/AudioScope'
import { locationOf } from '@/navigation/location'
import { useIsUncovered, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { useWhenLeft } from '@/navigation/useWhenLeft'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { SnackBarScope } from '@/ui/overlays/SnackBarScope'
import { useTheme } from '@/ui/theme'
import { onboardingShown } from '../onboarding/onboardingShown'
import { usePlaylist } from '../PlaylistScope'
import { NoSavedAudios } from './NoSavedAudios'
import { PlaylistBar } from './PlaylistBar'
import { PlaylistEntries } from './PlaylistEntries'

/** What the reader has kept to hear: played as a whole, one by one, mixed, or in short versions. */
export const PlaylistView = observer(function PlaylistView() {
  const { playlist, playback, events, preferences, session } = usePlaylist()
  const { player } = useAudio()
  const router = useRouter()
  const { roles } = useTheme()
  const { items, load } = playlist
  const { value } = playlist.list
  const failure = useNewFailure(playlist.list, useIsUncovered())
  usePageTitle('Lista de reproducción')

  useEffect(() => events.opened(), [events])
  // It leads back here. Where the phone's storage can't be opened, it would do so without end.
  useEffect(() => {
    if (preferences.isReady && !preferences.getBool(onboardingShown))
      router.replace(locationOf('playlist_onboarding'))
  }, [preferences, router])
  useWhenHere(load, [load])
  // Whoever leaves the list finds it paused in the small player. The bulletin, or whatever else is heard, goes on here and
  // afterwards: looking at the list is no wish to hear it instead.
  useWhenLeft(() => {
    if (playback.isOn) player.pause()
  })

  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} title="Lista de reproducción" />
      <View style={styles.content}>
        <SnackBarScope>
          {items.length > 0 ? (
            <PlaylistEntries />
          ) : value || !session.isSignedIn ? (
            <NoSavedAudios />
          ) : failure ? (
            <FailureMessage failure={failure} title="No pudimos cargar tu lista" onRetry={load} />
          ) : (
            <View style={styles.waiting}>
              <Spinner size={32} />
            </View>
          )}
        </SnackBarScope>
      </View>
      {player.current && <PlaylistBar />}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
