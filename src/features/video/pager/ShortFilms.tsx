import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EndlessPager } from '@/ui/pager/EndlessPager'
import { ShortFilm, type ShortFilmItem } from './ShortFilm'
import { useLivePages } from './useLivePages'

/** Short films, one to a screen. After the last comes the first. */
export function ShortFilms({ films }: { films: readonly ShortFilmItem[] }) {
  const [page, setPage] = useState(0)
  const [readyPage, setReadyPage] = useState<number>()
  const isLive = useLivePages({ current: page, isReady: readyPage === page })
  const filmOf = (each: number) => films.at(each % films.length)!
  return (
    <View style={styles.room}>
      <EndlessPager
        page={page}
        onPageChange={setPage}
        label="Videos cortos"
        renderPage={(each) => (
          <ShortFilm
            film={filmOf(each)}
            isCurrent={each === page}
            isLive={isLive(each)}
            onReady={() => setReadyPage(each)}
          />
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({ room: { flex: 1, backgroundColor: '#000000' } })
