import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { newsConfigArguments } from '@/navigation/screenArguments'
import { useWhenHere } from '@/navigation/useWhenHere'
import { useMyNews } from '../MyNewsScope'
import { TopicChoice } from './TopicChoice'
import { TopicNotifications } from './TopicNotifications'

/** The reader chooses topics: for the first time, later on, or together with the notifications for them. */
export const MyNewsConfigView = observer(function MyNewsConfigView() {
  const { entry } = usePage()
  const { myNews, analytics } = useMyNews()
  const { isUpdateConfig, isOpenProfile } = newsConfigArguments(entry)

  // Somebody may have chosen on another device while this one slept. What is switched here and not saved stays.
  useWhenHere(() => myNews.lookAgain(), [myNews])
  useEffect(() => {
    myNews.forgetUnsaved()
    // Another device may have changed the choice since.
    void (isUpdateConfig ? myNews.topics.refresh() : myNews.topics.ask())
    analytics.recordUsage('myNews')
    const isUpdate = isUpdateConfig && !isOpenProfile
    if (isUpdate) analytics.logScreenView('customize_news_home', 'MyNewsConfigView', { isNameKept: true })
    else analytics.logScreenView('Customize_News', 'MyNewsConfigView')
    // Articles on a topic say whether the reader follows it.
    return myNews.forgetUnsaved
  }, [myNews, analytics, isUpdateConfig, isOpenProfile])

  return isOpenProfile ? <TopicNotifications /> : <TopicChoice isUpdate={isUpdateConfig} />
})
