import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { chosen } from '@/platform/screenReader/spoken'
import { Icon } from '@/ui/icons/Icon'
import { Spinner } from '@/ui/loading/Spinner'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import type { ElectionMap } from './ElectionMap'

const national = 'national'
export const chipId = (code: string) => `department-${code}`

/** The country and its departments by name, in a strip over the map. The reader's own stands first. */
export const DepartmentChooser = observer(function DepartmentChooser({ map }: { map: ElectionMap }) {
  const { departments = [], selectedCode, ownCode, isFindingReader } = map
  const list = useRef<ScrollViewInstance>(null)
  const width = useRef(0)
  const places = useRef(new Map<string, { x: number; width: number }>()).current
  // Departments keep their names.
  const wholeCountry = useTranslated('Mapa nacional')
  const ownPlace = useTranslated('Tu ubicación')
  const own = departments.find(({ code }) => code === ownCode)

  useEffect(() => {
    const place = places.get(selectedCode ?? national)
    if (place) list.current?.scrollTo({ x: Math.max(0, place.x - (width.current - place.width) / 2) })
  }, [places, selectedCode])

  const chip = (key: string, more: Omit<ChipProps, 'id' | 'onPlace'>) => (
    <DepartmentChip key={key} id={chipId(key)} {...more} onPlace={(place) => places.set(key, place)} />
  )
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="group"
      accessibilityLabel={useTranslated('Departamentos')}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
      }}
      style={styles.strip}
      contentContainerStyle={styles.list}
    >
      {chip(national, {
        label: wholeCountry,
        isSelected: selectedCode === undefined,
        onPress: () => map.select(undefined, 'Cintillo'),
      })}
      {(own || isFindingReader) &&
        chip(own?.code ?? 'own', {
          label: own?.name ?? ownPlace,
          isOwn: true,
          isBusy: isFindingReader,
          isSelected: own !== undefined && own.code === selectedCode,
          isDisabled: own && !map.allows(own.code),
          onPress: map.findMe,
        })}
      {departments.map(
        ({ code, name }) =>
          code !== own?.code &&
          chip(code, {
            label: name,
            isSelected: code === selectedCode,
            isDisabled: !map.allows(code),
            onPress: () => map.select(code, 'Cintillo'),
          }),
      )}
    </ScrollView>
  )
})

interface ChipProps {
  id: string
  label: string
  isSelected: boolean
  isDisabled?: boolean
  /** Where the reader is. */
  isOwn?: boolean
  isBusy?: boolean
  onPress: () => unknown
  onPlace: (place: { x: number; width: number }) => void
}

function DepartmentChip({ id, label, isSelected, isDisabled, isOwn, isBusy, onPress, onPlace }: ChipProps) {
  const { roles } = useTheme()
  const place = useTranslated('tu ubicación')
  const ink = isSelected ? roles.onAccent : isDisabled ? roles.textTertiary : roles.text
  return (
    <Pressable
      nativeID={id}
      role="button"
      accessibilityLabel={isOwn ? `${label}, ${place}` : label}
      {...chosen(isSelected)}
      disabled={isDisabled}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onPlace(nativeEvent.layout)}
      style={({ pressed }) => [
        styles.chip,
        { backgroundColor: isSelected ? roles.accent : isDisabled ? roles.surfaceMuted : roles.raised },
        pressed && styles.pressed,
      ]}
    >
      {isOwn && (
        <View style={styles.mark}>
          {isBusy ? (
            <Spinner size={14} color={ink} immediate />
          ) : (
            <Icon name="location" size={15} color={ink} />
          )}
        </View>
      )}
      <AppText variant="label" style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  list: { paddingHorizontal: space.m, paddingVertical: 10, gap: space.s },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 36,
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.18)',
  },
  pressed: { opacity: 0.7 },
  mark: { width: 15, alignItems: 'center' },
  label: { ...font('IBMPlexSans', 600), fontSize: 13 },
})
