import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import type { MyNewsCategory } from '../data/MyNewsCategory'
import { useMyNews } from '../MyNewsScope'
import { articleSection } from '../topics/articleSection'
import { TopicsPickerSheet } from '../topics/TopicsPickerSheet'
import { type OfferedTopic, topicGroup, topicOfSection } from '../topics/topicGroup'
import { asSaved, type TopicSwitches } from '../topics/topicSwitches'
import { ArticleTopicMyNewsCard } from './ArticleTopicMyNewsCard'

interface Offer {
  topics: readonly OfferedTopic[]
  switches: TopicSwitches
}

/** Invites to follow the topic of an article, unless the reader does so already. */
export const ArticleTopic = observer(function ArticleTopic({ url }: { url: string }) {
  const { myNews } = useMyNews()
  const section = useMemo(() => articleSection(url), [url])
  const topic = section && topicOfSection(section, myNews.categories)
  // Whoever follows it here still sees that they do: nothing vanishes from the middle of a text.
  const [isOffered, setOffered] = useState<boolean>()
  if (isOffered === undefined && topic && myNews.isReady) setOffered(!myNews.isSelected(topic.id))

  useEffect(() => void myNews.ensureCategories(), [myNews])

  if (!topic || !isOffered) return null
  return (
    <View style={styles.place}>
      <FollowedTopic topic={topic} url={url} />
    </View>
  )
})

const FollowedTopic = observer(function FollowedTopic({
  topic,
  url,
}: {
  topic: MyNewsCategory
  url: string
}) {
  const services = useMyNews()
  const { myNews, menu, session, subsections, renderSectionNotifications, followTopics, tellSaved } = services
  const snackBars = useSnackBars()
  const [step, setStep] = useState<'choosing' | 'asking'>()
  const [offer, setOffer] = useState<Offer>({ topics: [], switches: new Map() })
  const section = articleSection(url)

  const add = async () => {
    if (!(await session.ensureSignedIn())) return
    await Promise.all([menu.ensureLoaded(), myNews.ensureCategories()])
    const { categories } = myNews
    const topics = topicGroup({ category: topic, section, menu: menu.excludeFixedHomeSections, categories })
    if (topics.length === 0) return snackBars.showTimed('No hay categorías disponibles en este momento')
    const parts = new Set(Object.values(subsections.read()).flat())
    const isFollowed = ({ id }: OfferedTopic) => myNews.isSelected(id) || parts.has(id)
    // Whoever follows nothing of it yet has just asked for it: it is on already.
    const isNew = !topics.some(isFollowed)
    setOffer({ topics, switches: new Map(topics.map((each) => [each.id, isNew || isFollowed(each)])) })
    setStep('choosing')
  }

  const save = async ({ topics, switches }: Offer, hasNotifications: boolean): Promise<boolean> => {
    const known = new Set(myNews.categories.map(({ id }) => id))
    if (!(await myNews.save(new Map([...switches].filter(([id]) => known.has(id)))))) return false
    void myNews.loadNews({ noCache: true })
    try {
      const nameOf = ({ name }: OfferedTopic) => name
      const chosen = hasNotifications ? topics.filter(({ id }) => switches.get(id)) : []
      await followTopics({ chosen: chosen.map(nameOf), all: topics.map(nameOf) })
      await subsections.keep(topics, switches)
      return true
    } catch (error) {
      log.debug(`MyNews notifications onSave error: ${error}`)
      return false
    }
  }

  const apply = async (chosen: TopicSwitches) => {
    const switches = asSaved(offer.topics, chosen)
    setOffer({ ...offer, switches })
    const hasTopics = [...switches.values()].includes(true)
    setStep(hasTopics ? 'asking' : undefined)
    // Of nothing there is nothing to hear.
    if (!hasTopics && !(await save({ ...offer, switches }, false)))
      snackBars.showTimed('No pudimos aplicar tus preferencias. Inténtalo nuevamente.')
  }

  return (
    <>
      <ArticleTopicMyNewsCard
        topicName={topic.name}
        imageUrl={topic.img}
        isAdded={myNews.isSelected(topic.id)}
        isLoading={myNews.isSaving}
        onAdd={() => void add()}
      />
      <TopicsPickerSheet
        isOpen={step === 'choosing'}
        topics={offer.topics}
        initialSelection={offer.switches}
        onClose={() => setStep(undefined)}
        onApply={(chosen) => void apply(chosen)}
      />
      {renderSectionNotifications({
        isOpen: step === 'asking',
        title: topic.name || section?.displayName || 'Mis noticias',
        onSave: (hasNotifications) => save(offer, hasNotifications),
        // Closed without an answer, it has changed nothing.
        onClose: (isSaved) => {
          setStep(undefined)
          if (isSaved) tellSaved()
        },
      })}
    </>
  )
})

const styles = StyleSheet.create({
  place: { paddingVertical: 16 },
})
