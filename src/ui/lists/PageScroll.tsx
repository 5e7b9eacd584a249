import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View } from 'react-native'
import { useEndRoom } from '@/ui/layout/FootRoom'

interface PageScrollProps extends ScrollViewProps {
  ref?: React.Ref<ScrollViewInstance>
}

/** A page that scrolls as a whole: its last lines come clear of what floats over its foot. */
export function PageScroll({ children, ...props }: PageScrollProps) {
  const endRoom = useEndRoom()
  return (
    <ScrollView {...props}>
      {children}
      {endRoom > 0 && <View style={{ height: endRoom }} />}
    </ScrollView>
  )
}
