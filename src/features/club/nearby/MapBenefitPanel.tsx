import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { serviceIsOff } from '@/core/position/PositionQuestion'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { growsFrom } from '@/ui/layout/growsFrom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessageView } from '@/ui/loading/MessageView'
import { Spinner } from '@/ui/loading/Spinner'
import { Pager } from '@/ui/pager/Pager'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import { BenefitCategoriesGrid } from '../benefits/BenefitCategoriesGrid'
import type { BenefitCategory } from '../benefits/BenefitFiltersProvider'
import { SearchEntry } from '../benefits/BenefitSearchBox'
import { useClub } from '../ClubScope'
import type { BenefitsMapProvider } from './BenefitsMapProvider'
import { distanceBetween } from './NearbyBenefit'
import { NearbyBenefitCard } from './NearbyBenefitCard'
import { useDirections } from './useDirections'

const troubles = {
  refused: { text: 'Activa tu ubicación para ver primero lo que tienes cerca.', action: 'Activar ubicación' },
  off: { text: serviceIsOff, action: 'Reintentar' },
  lost: { text: 'No pudimos saber dónde estás.', action: 'Reintentar' },
}

/** Of what is found. Its place is kept: nothing moves under a finger when it comes. With large letters the map needs the room. */
const foundHeight = 192

interface MapBenefitPanelProps {
  map: BenefitsMapProvider
  onChoose: (index: number) => void
}

/** The same benefits one by one: also those that stand too close together for a finger. */
export const MapBenefitPanel = observer(function MapBenefitPanel({ map, onChoose }: MapBenefitPanelProps) {
  const { analytics, filters } = useClub()
  const router = useRouter()
  const { bottom } = useSafeInsets()
  const growth = useGrowth()
  const isLarge = growth > 1.3
  const { lead, dialog } = useDirections()
  const [isOpen, setIsOpen] = useState(false)
  const { category: chosen, index, isLocating, reader, selected, trouble } = map
  const { value: benefits, failure, isLoading, ask } = map.found
  const count = benefits?.length ?? 0
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what has just come leads anywhere
  useEffect(() => {
    if (benefits && map.leadsToKind()) onChoose(map.index)
  }, [benefits])
  const selectCategory = (category: BenefitCategory | undefined) => {
    if (category)
      analytics.tellCampaigns('club_category_selected', {
        category_id: category.id,
        category_name: category.name,
        source: 'club_map',
      })
    // Back on the club's first page they go on with it.
    filters.selectCategory(category)
    void map.selectCategory(category)
  }
  const isBusy = isLoading || isLocating || !benefits
  return (
    <View style={{ paddingBottom: bottom + space.s }}>
      {trouble && (
        <Trouble text={troubles[trouble].text}>
          <Button
            label={troubles[trouble].action}
            kind="link"
            onPress={() => void map.locate({ isWished: true })}
          />
        </Trouble>
      )}
      {/* Where there is nothing at all, nobody looks for a kind of it. */}
      {(count > 0 || chosen || isBusy) && (
        <View style={[styles.kinds, isOpen && styles.unfolded]}>
          <SearchEntry
            label={chosen?.name ?? 'Categorías'}
            isOpen={isOpen}
            onPress={() => setIsOpen(!isOpen)}
          />
          {isOpen && (
            <>
              <AppTranslatableText variant="label" role="heading" style={styles.title}>
                CATEGORÍAS
              </AppTranslatableText>
              <BenefitCategoriesGrid
                selected={chosen}
                // Chosen once more, it gives way to all kinds.
                onSelect={(category) => selectCategory(category === chosen ? undefined : category)}
              />
            </>
          )}
        </View>
      )}
      {failure !== undefined && count === 0 ? (
        <FailureMessage
          failure={failure}
          title="No pudimos cargar los beneficios"
          onRetry={ask}
          fillsPage={false}
        />
      ) : count === 0 ? (
        <View style={[styles.empty, !isLarge && { minHeight: foundHeight * growth }]}>
          {isBusy ? (
            <Spinner />
          ) : chosen ? (
            <AppTranslatableText variant="summary">
              No hay beneficios de esta categoría por aquí. Mueve el mapa o elige otra.
            </AppTranslatableText>
          ) : (
            <MessageView
              icon="map"
              title="¡No te pierdas las promociones exclusivas que el Club Kovarelo tiene para ti!"
              message="Aunque por ahora no encontramos comercios cercanos a tu ubicación, te invitamos a revisar nuevamente el mapa cuando estés más cerca de un centro urbano. Así podrás aprovechar todos los beneficios y descuentos disponibles para nuestros afiliados."
              style={styles.message}
            />
          )}
        </View>
      ) : (
        <>
          {failure !== undefined && !isLoading && (
            <Trouble text="No pudimos buscar beneficios en esta zona.">
              <Button label="Reintentar" kind="link" onPress={() => void ask()} />
            </Trouble>
          )}
          <View style={styles.head}>
            <AppTranslatableText
              variant="label"
              role="heading"
              style={[styles.title, styles.near, growsFrom(132 * growth)]}
            >
              RECOMENDACIONES CERCANAS
            </AppTranslatableText>
            <View style={styles.steps}>
              <IconButton
                icon="chevronLeft"
                label="Beneficio anterior"
                size={20}
                disabled={index === 0}
                onPress={() => onChoose(index - 1)}
              />
              <AppTranslatableText variant="caption">{`${index + 1} de ${count}`}</AppTranslatableText>
              <IconButton
                icon="chevronRight"
                label="Beneficio siguiente"
                size={20}
                disabled={index === count - 1}
                onPress={() => onChoose(index + 1)}
              />
            </View>
          </View>
          <View style={{ height: (isLarge ? 106 : 100) * growth }}>
            <Pager
              count={count}
              index={index}
              onIndexChange={onChoose}
              // Large letters need all of the width: names would be cut.
              share={isLarge ? 1 : 0.85}
              label="Recomendaciones cercanas"
              hint="Deslice horizontalmente para ver más contenido"
              renderPage={(page) => {
                const benefit = benefits![page]!
                return (
                  <NearbyBenefitCard
                    benefit={benefit}
                    distance={reader && distanceBetween(reader, benefit)}
                    onOpen={() =>
                      router.pushNamed('detail-benefit-view', { idBenefit: String(benefit.benefitId) })
                    }
                  />
                )
              }}
            />
          </View>
          {/* Not on the map: keys and screen readers get at them here, and what lies around stays in sight. */}
          <View style={styles.ways}>
            <AppTranslatableText variant="kicker" tone="text" style={growsFrom(isLarge ? 240 : 64)}>
              Cómo llegar?
            </AppTranslatableText>
            <Button
              label="Google Maps"
              icon="map"
              kind="link"
              onPress={() => lead(selected!, 'google_maps')}
            />
            <Button label="Waze" icon="location" kind="link" onPress={() => lead(selected!, 'waze')} />
          </View>
        </>
      )}
      {dialog}
    </View>
  )
})

interface TroubleProps {
  text: string
  /** Where the page has nothing else to say. */
  role?: 'heading'
  children: ReactNode
}

export function Trouble({ text, role, children }: TroubleProps) {
  return (
    <View style={styles.trouble}>
      <AppTranslatableText variant="summary" role={role} style={growsFrom(180)}>
        {text}
      </AppTranslatableText>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  trouble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.m,
    rowGap: space.s,
    paddingHorizontal: space.xl,
    paddingTop: space.m,
  },
  kinds: { paddingHorizontal: space.xl, paddingTop: 23, paddingBottom: 21 },
  // Close together: the panel leaves room for the map.
  unfolded: { gap: 10, paddingBottom: 13 },
  empty: { minHeight: 96, justifyContent: 'center', padding: space.l },
  // Large letters make two lines of it.
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingLeft: space.xl,
    paddingRight: space.s,
  },
  title: font('IBMPlexSans', 700),
  near: { paddingVertical: space.xs },
  steps: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  ways: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingLeft: space.xl,
    paddingRight: space.s,
    paddingTop: space.xs,
  },
  // Lower than on a page of its own: the map above stays in sight.
  message: { paddingHorizontal: space.xs, paddingVertical: space.s },
})
