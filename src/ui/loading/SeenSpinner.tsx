import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { View, type ViewInstance } from 'react-native'
import { whenSeen } from '@/ui/layout/whenSeen'
import { Spinner } from './Spinner'

/** Turns only where the reader waits: what is made ahead, further down a list, has mostly come by then. */
export function SeenSpinner(props: ComponentProps<typeof Spinner>) {
  const place = useRef<ViewInstance>(null)
  const [isSeen, setSeen] = useState(false)
  useEffect(() => whenSeen(place.current, () => setSeen(true)), [])
  return <View ref={place}>{isSeen && <Spinner {...props} />}</View>
}
