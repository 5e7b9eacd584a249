import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { serviceIsOff } from '@/core/position/PositionQuestion'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Chip } from '@/ui/chips/Chip'
import { growsFrom } from '@/ui/layout/growsFrom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessageView } from '@/ui/loading/MessageView'
import { Spinner } from '@/ui/loading/Spinner'
import { Pager } from '@/ui/pager/Pager'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import { type BenefitCategory, benefitCategories } from '../benefits/BenefitFiltersProvider'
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
  const { lead, dialog } = useDirections()
  const { category: chosen, index, isLocating, reader, trouble } = map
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
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="group"
        aria-label={useTranslated('Categorías')}
        contentContainerStyle={styles.categories}
      >
        <Chip label="Todos" icon="gift" selected={!chosen} onPress={() => selectCategory(undefined)} />
        {benefitCategories.map((category) => (
          <Chip
            key={category.id}
            label={category.name}
            icon={category.icon}
            selected={category.id === chosen?.id}
            onPress={() => selectCategory(category)}
          />
        ))}
      </ScrollView>
      {failure !== undefined && count === 0 ? (
        <FailureMessage
          failure={failure}
          title="No pudimos cargar los beneficios"
          onRetry={ask}
          fillsPage={false}
        />
      ) : count === 0 ? (
        <View style={styles.empty}>
          {isLoading || isLocating || !benefits ? (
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
            <AppTranslatableText variant="kicker" role="heading" style={styles.title}>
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
          <View style={{ height: 148 * growth - 24 }}>
            <Pager
              count={count}
              index={index}
              onIndexChange={onChoose}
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
                    onLead={(app) => lead(benefit, app)}
                  />
                )
              }}
            />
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
    paddingHorizontal: space.l,
    paddingTop: space.m,
  },
  categories: { gap: space.s, paddingHorizontal: space.l, paddingTop: space.m, paddingBottom: space.xs },
  empty: { minHeight: 96, justifyContent: 'center', padding: space.l },
  // Large letters make two lines of it.
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingLeft: space.l,
    paddingRight: space.s,
  },
  title: { flexGrow: 1, paddingVertical: space.s },
  steps: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  message: { padding: space.s },
})
