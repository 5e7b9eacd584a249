import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { chosen } from '@/platform/screenReader/spoken'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import { Spinner } from '@/ui/loading/Spinner'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import type { ElectionMap } from './ElectionMap'

const national = 'national'
/** Where the reader is while nobody knows it. */
const unknown = 'unknown'
export const chipId = (code: string) => `department-${code}`

/** The country and its departments by name, in a strip over the map. The reader's own stands first. */
export const DepartmentChooser = observer(function DepartmentChooser({ map }: { map: ElectionMap }) {
  const { departments = [], selectedCode, ownCode, isFindingReader, isPlaceShared } = map
  const list = useRef<ScrollViewInstance>(null)
  const width = useRef(0)
  const widths = useRef(new Map<string, number>()).current
  /** Back from all results of a department, the strip is where it was. */
  const isPlaced = useRef(false)
  // Departments keep their names.
  const wholeCountry = useTranslated('Mapa nacional')
  const ownPlace = useTranslated('Tu ubicación')
  const own = departments.find(({ code }) => code === ownCode)
  const isOwnThere = isPlaceShared || isFindingReader
  const isOwnSelected = own !== undefined && own.code === selectedCode

  const chips: ChipProps[] = [
    {
      code: national,
      label: wholeCountry,
      isSelected: selectedCode === undefined,
      onPress: () => map.select(undefined, 'Cintillo'),
    },
    ...(isOwnThere
      ? [
          {
            code: own?.code ?? unknown,
            label: own?.name ?? ownPlace,
            isOwn: true,
            isBusy: isFindingReader,
            isSelected: isOwnSelected,
            isDisabled: own && !map.allows(own.code),
            onPress: map.findMe,
          },
        ]
      : []),
    ...departments
      .filter((department) => department !== own)
      .map(({ code, name }) => ({
        code,
        label: name,
        isSelected: code === selectedCode,
        isDisabled: !map.allows(code),
        onPress: () => map.select(code, 'Cintillo'),
      })),
  ]
  /** In the middle of the strip, as soon as all that stand before it have their widths. */
  const showSelected = () => {
    const before = chips.findIndex(({ isSelected }) => isSelected)
    const taken = chips.slice(0, before + 1).map(({ code }) => widths.get(code) ?? Number.NaN)
    const end = taken.reduce((x, each) => x + each + gap, edge - gap)
    const x = end - (width.current + (taken.at(-1) ?? 0)) / 2
    if (width.current === 0 || Number.isNaN(x)) return
    list.current?.scrollTo({ x: Math.max(0, x), animated: isPlaced.current && !prefersCalm() })
    isPlaced.current = true
  }
  // Whoever looks through the strip meanwhile stays where they are when their own place is found.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another one is selected, or stands first now
  useEffect(showSelected, [selectedCode, isOwnSelected])

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="group"
      accessibilityLabel={useTranslated('Departamentos')}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width
        showSelected()
      }}
      style={styles.strip}
      contentContainerStyle={styles.list}
    >
      {chips.map((chip) => (
        <DepartmentChip
          key={chip.code}
          {...chip}
          onWidth={(chipWidth) => {
            widths.set(chip.code, chipWidth)
            if (chip.isSelected) showSelected()
          }}
        />
      ))}
    </ScrollView>
  )
})

interface ChipProps {
  code: string
  label: string
  isSelected: boolean
  isDisabled?: boolean
  /** Where the reader is. */
  isOwn?: boolean
  isBusy?: boolean
  onPress: () => unknown
}

function DepartmentChip(props: ChipProps & { onWidth: (width: number) => void }) {
  const { code, label, isSelected, isDisabled, isOwn, isBusy, onPress, onWidth } = props
  const { roles } = useTheme()
  const place = useTranslated('tu ubicación')
  const isName = code !== national && code !== unknown
  const ink = isSelected ? roles.onAccent : isDisabled ? roles.textTertiary : roles.text
  return (
    <Pressable
      nativeID={chipId(code)}
      role="button"
      accessibilityLabel={isOwn && isName ? `${label}, ${place}` : label}
      {...chosen(isSelected)}
      disabled={isDisabled}
      onPress={() => {
        onPress()
        // The strip moves on, and brings another department under the finger.
        guardTap(true)
      }}
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      hitSlop={5}
      style={({ pressed }) => [
        styles.chip,
        {
          minWidth: chipWidth(label) + (isOwn ? 28 : 0),
          // The map shows through.
          backgroundColor: `${isSelected ? roles.accent : isDisabled ? roles.surfaceMuted : roles.raised}E6`,
        },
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
      <AppText
        ref={isName ? keepAsWritten : undefined}
        variant="label"
        style={[styles.label, { color: ink }]}
      >
        {label}
      </AppText>
    </Pressable>
  )
}

/** By the letters of its name, so that the strip has a calm rhythm. Wider names still get their room. */
const chipWidth = ({ length }: string) => (length < 12 ? 124 : length < 14 ? 126 : length < 16 ? 136 : 148)

const edge = 20
const gap = 10

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  list: { paddingHorizontal: edge, paddingVertical: 10, gap },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 34,
    paddingHorizontal: space.l,
    borderRadius: radius.pill,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  pressed: { opacity: 0.7 },
  mark: { width: 15, alignItems: 'center' },
  label: { ...font('IBMPlexSans', 700), fontSize: 12 },
})
