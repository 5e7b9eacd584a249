import type { screen } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'

type Native = (typeof screen)['container']

export interface Stop {
  name: string
  role: string
  /** What the reader may do here besides opening it. */
  actions: string[]
}

/** What a screen reader stops at, in its order, and what it says there. */
export function stopsIn(view: Native, isInControl = false): Stop[] {
  const { props, type } = view
  if (isSilent(view)) return []
  const isText = type === 'Text' && !isInControl && textOf(view) !== ''
  const isStop = isText || props.accessible || type === 'TextInput'
  const inside = view.children.flatMap((child) =>
    typeof child === 'string' ? [] : stopsIn(child, isInControl || isStop),
  )
  if (!isStop) return inside
  const stop = { name: nameOf(view), role: roleOf(view), actions: actionsOf(view) }
  // iPhones hear nothing inside of a control; Android stops at the controls in it.
  return Platform.OS === 'ios' ? [stop] : [stop, ...inside]
}

const isSilent = ({ props }: Native) =>
  props['aria-hidden'] ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  StyleSheet.flatten(props.style)?.display === 'none'

function nameOf(view: Native): string {
  const { accessibilityLabel, 'aria-label': label, placeholder, accessibilityValue } = view.props
  const name = accessibilityLabel ?? label ?? (textOf(view) || placeholder) ?? ''
  return [name, accessibilityValue?.text].filter(Boolean).join(', ').trim()
}

function textOf(view: Native): string {
  if (isSilent(view)) return ''
  const isText = view.type === 'Text'
  return view.children
    .map((child) => (typeof child === 'string' ? child : (child.props.accessibilityLabel ?? textOf(child))))
    .filter(Boolean)
    .join(isText ? '' : ', ')
}

function roleOf({ type, props }: Native): string {
  const role = props.accessibilityRole ?? props.role ?? (type === 'TextInput' ? 'field' : '')
  const { selected = props['aria-selected'], disabled } = props.accessibilityState ?? {}
  return [role, selected && 'selected', disabled && 'disabled'].filter(Boolean).join(' ')
}

const actionsOf = ({ props }: Native): string[] =>
  (props.accessibilityActions ?? []).map(({ label, name }: { label?: string; name: string }) => label ?? name)
