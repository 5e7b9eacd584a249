import { observer } from 'mobx-react-lite'
import { useServices } from '../services/ServicesScope'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** The second tab: short videos, or the bulletin where the newsroom has none. */
export const HomeExpressScreen = observer(function HomeExpressScreen() {
  const { config } = useServices()
  if (config.isHomeExpressVideoEnabled) return <LateScreenView screen={lateScreens.shortVideos} given={{}} />
  return <LateScreenView screen={lateScreens.express} given={{}} />
})
