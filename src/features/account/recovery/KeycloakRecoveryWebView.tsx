import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { afterPatience } from '@/core/async/afterPatience'
import { seconds } from '@/core/time/durations'
import { parseLink } from '@/navigation/links/parseLink'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useTheme } from '@/ui/theme'
import { KeyboardRoom } from '@/ui/webPage/KeyboardRoom'
import { isWithoutPage } from '@/ui/webPage/PageError'
import { WebPage } from '@/ui/webPage/WebPage'
import type { PageRequest } from '@/ui/webPage/WebPageProps'
import { useAccount } from '../AccountScope'
import { useWhenBack } from '../ground/useWhenBack'
import { isHandBack } from './isHandBack'

/** A server that says nothing by then is tried again. */
const patience = 20 * seconds

/** The identity server's own page for a forgotten password. */
export function KeycloakRecoveryWebView() {
  const { analytics, config } = useAccount()
  const address = accountText(usePage().entry)
  const router = useRouter()
  const whenBack = useWhenBack()
  const snackBars = useSnackBars()
  const { roles } = useTheme()
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setHasFailed] = useState(false)
  const [isThere, setThere] = useState(false)
  const isHandled = useRef(false)
  usePageTitle('Restablecer contraseña')

  const finishIfBack = (target: string): boolean => {
    if (!isHandBack(target, config)) return false
    if (isHandled.current) return true
    isHandled.current = true
    analytics.resetPassword()
    whenBack(() => {
      snackBars.show('Si pediste un enlace, te llegará por correo.')
      router.back()
    })
    return true
  }
  const mayOpen = (target: string, { isTap }: PageRequest) => {
    const isBack = finishIfBack(target)
    // Where a password is chosen, nobody else's page takes the place of the newspaper's.
    const leadsAway = isTap && parseLink(target)?.host !== parseLink(address)?.host
    if (!isBack && leadsAway) outsideApps.open(target).catch(() => {})
    return !isBack && !leadsAway
  }
  const retry = () => {
    setHasFailed(false)
    setThere(false)
    setAttempt((now) => now + 1)
  }
  const isAwaited = address !== '' && !hasFailed && !isThere
  useEffect(() => (isAwaited ? afterPatience(patience, () => setHasFailed(true)) : undefined), [isAwaited])
  const connection = useConnection()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time it is the same
  useEffect(() => (hasFailed ? connection.reloadAfterLoss(retry) : undefined), [connection, hasFailed])

  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} title="Restablecer contraseña" />
      {address === '' || hasFailed ? (
        <MessagePage
          role="alert"
          icon="warning"
          title="No se pudo abrir la recuperación de contraseña."
          action={
            hasFailed
              ? { label: 'Reintentar', onPress: retry }
              : { label: 'Volver a iniciar sesión', onPress: () => router.replace('/login') }
          }
        />
      ) : (
        <View style={styles.page}>
          <KeyboardRoom>
            <WebPage
              key={attempt}
              kind="site"
              source={{ address }}
              title="Restablecer contraseña"
              mayOpen={mayOpen}
              onReady={() => setThere(true)}
              onLoad={({ address }) => {
                setThere(true)
                // An answer to a form may lead there without asking.
                finishIfBack(address)
              }}
              // What is wrong in the form the server says there.
              onError={({ status }) => setHasFailed(!status || isWithoutPage(status))}
            />
          </KeyboardRoom>
          {isAwaited && <LoadingLine />}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
