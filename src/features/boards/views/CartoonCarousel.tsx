import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { useRowState } from '@/ui/lists/useRowState'
import { Pager } from '@/ui/pager/Pager'
import { useTranslation } from '@/ui/text/translation/TranslationScope'
import { useGrowth } from '@/ui/text/useGrowth'
import { BoardHeading } from '../BoardHeading'
import { CartoonCard, CartoonCardWide, cartoonCardHeight } from '../cards/CartoonCard'
import type { BoardViewProps } from './BoardViewProps'
import { StepButtons } from './StepButtons'

/** One cartoon a page, with the arrows beside the title. */
export const CartoonCarousel = observer(function CartoonCarousel({ board, width, onPress }: BoardViewProps) {
  const { articles, name } = board
  const [page, setCurrent] = useRowState('page', 0)
  // The next edition may have fewer.
  const current = Math.min(page, articles.length - 1)
  const isWide = holds(useColumn(width), 'double')
  const Card = isWide ? CartoonCardWide : CartoonCard
  const growth = useGrowth()
  const letters = { growth, isTranslated: useTranslation()?.isEnabled === true }
  const height = isWide
    ? 330 * growth
    : Math.max(...articles.map((article) => cartoonCardHeight(article, width, letters)))
  return (
    <View>
      <BoardHeading title={name}>
        {articles.length > 1 && (
          <StepButtons
            onBack={current > 0 ? () => setCurrent(current - 1) : undefined}
            onForward={current < articles.length - 1 ? () => setCurrent(current + 1) : undefined}
          />
        )}
      </BoardHeading>
      <View style={{ height }}>
        <Pager
          count={articles.length}
          index={current}
          onIndexChange={setCurrent}
          renderPage={(index) => {
            const article = articles[index]
            return article && <Card article={article} width={width} onPress={onPress} />
          }}
          label={`Carrusel de ${name}`}
          hint="Deslice horizontalmente para ver más contenido"
        />
      </View>
    </View>
  )
})
