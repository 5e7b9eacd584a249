import { expect, test } from 'vitest'
import { SoundFloor } from './SoundFloor'

test('one is heard at a time, in whichever tab, and may begin again', () => {
  const tabs: (() => void)[] = []
  const openTab = () =>
    new SoundFloor((onCall) => {
      tabs.push(onCall)
      return () => {
        for (const call of tabs) if (call !== onCall) call()
      }
    })
  const heard = new Set<string>()
  const speaker = (name: string) => ({ pause: () => void heard.delete(name) })
  const begin = (floor: SoundFloor, name: string, each: ReturnType<typeof speaker>) => {
    heard.add(name)
    floor.take(each)
    return [...heard]
  }
  const [here, there] = [openTab(), openTab()]
  const [article, film, bulletin] = ['article', 'film', 'bulletin'].map(speaker)

  expect(begin(here, 'article', article!)).toEqual(['article'])
  expect(begin(here, 'film', film!)).toEqual(['film'])
  expect(begin(there, 'bulletin', bulletin!)).toEqual(['bulletin'])
  expect(begin(here, 'film', film!)).toEqual(['film'])
  expect(begin(there, 'bulletin', bulletin!)).toEqual(['bulletin'])
})
