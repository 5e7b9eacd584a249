import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { holds, useColumn } from '@/ui/layout/columns'
import { useRowState } from '@/ui/lists/useRowState'
import { Pager } from '@/ui/pager/Pager'
import { useTranslation } from '@/ui/text/translation/TranslationScope'
import { useGrowth } from '@/ui/text/useGrowth'
import { useIsLow } from '@/ui/theme'
import { BoardHeading } from '../BoardHeading'
import { CartoonCard, CartoonCardWide, cartoonCardHeight } from '../cards/CartoonCard'
import { newsIdentityKey } from '../model/itemKeys'
import type { BoardViewProps } from './BoardViewProps'
import { StepButtons } from './StepButtons'

/** One cartoon a page, with the arrows beside the title. */
export const CartoonCarousel = observer(function CartoonCarousel({ board, width, onPress }: BoardViewProps) {
  const { articles, name } = board
  const keyOf = ownKeys()
  const keys = articles.map((article) => keyOf(newsIdentityKey(article)))
  // The next edition may have others. Whoever has leafed to one stays there, all others begin with the newest.
  const [chosen, choose] = useRowState('page', '')
  const current = Math.max(0, keys.indexOf(chosen))
  const setCurrent = (page: number) => choose(page > 0 ? keys[page]! : '')
  // Browsers stay at a page that another one comes before: whoever is to see the newest gets new pages.
  const [newest, setNewest] = useState({ key: keys[0], count: 0 })
  if (newest.key !== keys[0])
    setNewest({ key: keys[0], count: newest.count + Number(!keys.includes(chosen)) })
  const column = useColumn(width)
  const Card = holds(column, 'double') ? CartoonCardWide : CartoonCard
  const look = {
    growth: useGrowth(),
    isTranslated: useTranslation()?.isEnabled === true,
    isLow: useIsLow(),
    column,
  }
  const height = Math.max(...articles.map((article) => cartoonCardHeight(article, width, look)))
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
          key={newest.count}
          count={articles.length}
          index={current}
          onIndexChange={setCurrent}
          keyOf={(index) => keys[index]!}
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
