import { tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'

/** Whom the site takes the reader for: it keeps a name of its own, which may be that of an earlier reader. */
export default function siteReader(): void {
  whenReady(() => {
    const cookie = (name: string) => new RegExp(`(?:^|; )${name}=([^;]*)`).exec(document.cookie)?.[1] ?? ''
    const kept = (storage: Storage) => storage.getItem('userName') || storage.getItem('userEmail') || ''
    const names = [cookie('userName')]
    try {
      names.push(kept(localStorage), kept(sessionStorage))
    } catch {
      // A page without storage keeps no names either.
    }
    tellApp('siteReader', names.filter(Boolean), cookie('userId'))
  })
}
