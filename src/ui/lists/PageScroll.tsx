import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View, type ViewStyle } from 'react-native'
import { useEndRoom } from '@/ui/layout/FootRoom'

interface PageScrollProps extends ScrollViewProps {
  ref?: React.Ref<ScrollViewInstance>
}

/** A page that scrolls as a whole: its last lines come clear of what floats over its foot. */
export function PageScroll({ style, children, ...props }: PageScrollProps) {
  const endRoom = useEndRoom()
  return (
    <ScrollView {...props} style={[style, clearOfFoot(endRoom)]}>
      {children}
      {endRoom > 0 && <View style={{ height: endRoom }} />}
    </ScrollView>
  )
}

/** In browsers, what takes the focus there as well. */
const clearOfFoot = (endRoom: number) => ({ scrollPaddingBottom: endRoom }) as ViewStyle
