import { StyleSheet, View } from 'react-native'
import { flag } from './look'

/** The country's colours, from edge to edge. */
export function FlagLine({ height = 5 }: { height?: number }) {
  return (
    <View aria-hidden style={[styles.line, { height }]}>
      {flag.map(([color, width]) => (
        <View key={color} style={{ flex: width, backgroundColor: color }} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignSelf: 'stretch' } })
