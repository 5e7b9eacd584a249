import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { toSpanishTitleCase } from '@/core/text/titleCase'
import type { Entry } from '@/navigation/Router'
import { usePage } from '@/navigation/RouterScope'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { useVisibleFraction } from '@/ui/lists/useVisibleFraction'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import type { MyNewsCategory } from '../data/MyNewsCategory'
import { useMyNews } from '../MyNewsScope'
import { TopicsPickerSheet } from '../topics/TopicsPickerSheet'
import { articleSection, type OfferedTopic, topicGroup, topicOfSection } from '../topics/topicGroup'
import { asSaved, asShown, type TopicSwitches } from '../topics/topicSwitches'
import { ArticleTopicMyNewsCard } from './ArticleTopicMyNewsCard'

/**
 * Whoever follows the topic here still sees that they do: nothing vanishes from the middle of a text. So it is decided once
 * for each page; lists on phones make their rows anew for readers who come back.
 */
const offers = new WeakMap<Entry, boolean>()

/** Invites to follow the topic of an article, unless the reader does so already. */
export const ArticleTopic = observer(function ArticleTopic({ url }: { url: string }) {
  const { myNews } = useMyNews()
  const section = articleSection(url)
  const topic = section && topicOfSection(section, myNews.categories)
  const { entry } = usePage()
  const place = useRef<ViewInstance>(null)
  // What comes late waits until nobody looks: the text would jump under the reader's eyes.
  const [isLate] = useState(!myNews.isReady)
  const [seenPart, setSeenPart] = useState(0)
  if (myNews.isReady && seenPart === 0 && !offers.has(entry))
    offers.set(entry, !!topic && !myNews.isSelected(topic.id))
  useVisibleFraction(place, isLate && !offers.has(entry) ? setSeenPart : undefined)

  useEffect(() => void myNews.ensureCategories(), [myNews])

  if (!offers.has(entry)) return <View ref={place} collapsable={false} style={styles.closed} />
  if (!section || !topic || !offers.get(entry)) return null
  return (
    <View style={styles.place}>
      <FollowedTopic topic={topic} section={section} />
    </View>
  )
})

const FollowedTopic = observer(function FollowedTopic({
  topic,
  section,
}: {
  topic: MyNewsCategory
  section: string
}) {
  const services = useMyNews()
  const { myNews, menu, session, subsections, renderSectionNotifications, followTopics, tellSaved } = services
  const snackBars = useSnackBars()
  const isOnTop = useIsOnTop()
  const [step, setStep] = useState<'choosing' | 'asking'>()
  const [topics, setTopics] = useState<readonly OfferedTopic[]>([])
  const [switches, setSwitches] = useState<TopicSwitches>(new Map())
  const [isPreparing, setPreparing] = useState(false)

  const add = async () => {
    if (!(await session.ensureSignedIn())) return
    // There always is a menu: nobody waits for a newer one.
    void menu.ensureLoaded()
    setPreparing(true)
    await myNews.ensureCategories()
    setPreparing(false)
    // Whoever reads something else by now would find the question at their return.
    if (!isOnTop()) return
    const { categories } = myNews
    const group = topicGroup({ category: topic, section, menu: menu.excludeFixedHomeSections, categories })
    if (group.length === 0) return snackBars.showTimed('No hay categorías disponibles en este momento')
    const parts = new Set(Object.values(subsections.read()).flat())
    const isFollowed = ({ id }: OfferedTopic) => myNews.isSelected(id) || parts.has(id)
    // Whoever follows nothing of it yet has just asked for it: it is on already.
    const isNew = !group.some(isFollowed)
    setTopics(group)
    setSwitches(asShown(group, new Map(group.map((each) => [each.id, isNew || isFollowed(each)]))))
    setStep('choosing')
  }

  const save = async (hasNotifications: boolean): Promise<boolean> => {
    const wanted = asSaved(topics, switches)
    const known = new Set(myNews.categories.map(({ id }) => id))
    if (!(await myNews.save(new Map([...wanted].filter(([id]) => known.has(id)))))) return false
    void myNews.stories.refresh()
    try {
      const nameOf = ({ name }: OfferedTopic) => name
      const chosen = hasNotifications ? topics.filter(({ id }) => wanted.get(id)) : []
      await followTopics({ chosen: chosen.map(nameOf), all: topics.map(nameOf) })
      await subsections.keep(topics, wanted)
      return true
    } catch (error) {
      log.debug(`MyNews notifications onSave error: ${error}`)
      return false
    }
  }

  const apply = async () => {
    const hasTopics = [...switches.values()].includes(true)
    setStep(hasTopics ? 'asking' : undefined)
    if (hasTopics) return
    // Of nothing there is nothing to hear.
    if (await save(false)) tellSaved()
    else snackBars.showTimed('No pudimos aplicar tus preferencias. Inténtalo nuevamente.')
  }

  return (
    <>
      <ArticleTopicMyNewsCard
        topicName={topic.name}
        imageUrl={topic.img}
        isAdded={myNews.isSelected(topic.id)}
        isLoading={isPreparing || myNews.isSaving}
        onAdd={() => void add()}
      />
      <TopicsPickerSheet
        isOpen={step === 'choosing'}
        topics={topics}
        switches={switches}
        onChange={setSwitches}
        onApply={() => void apply()}
        onClose={() => setStep(undefined)}
      />
      {renderSectionNotifications({
        isOpen: step === 'asking',
        title: topic.name || toSpanishTitleCase(section.replace(/[-_]+/g, ' ')),
        onSave: save,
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
  // Only what has a height can be seen; in Safari also only what gives its row one.
  closed: { height: 1 },
  place: { paddingVertical: 16 },
})
