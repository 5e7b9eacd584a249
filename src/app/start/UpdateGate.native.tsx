import { observer } from 'mobx-react-lite'
import { UpdateDialog } from '@/features/updates/UpdateDialog'
import { useServices } from '../services/ServicesScope'

/** Where the splash asks about a newer version of the app. */
export const UpdateGate = observer(function UpdateGate() {
  const updates = useServices().late.value?.updates
  return updates ? <UpdateDialog updates={updates} /> : null
})
