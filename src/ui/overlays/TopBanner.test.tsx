// @vitest-environment happy-dom
import { act, cleanup, configure, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { type BannerMessage, misNoticiasBanner, offlineBanner } from '@/core/network/banner/bannerMessages'
import { GlobalBannerStore } from '@/core/network/banner/GlobalBannerStore'
import { LastingBanner } from './LastingBanner'
import { TopBanner } from './TopBanner'

// A busy machine takes longer than a second to end an animation.
configure({ asyncUtilTimeout: 20_000 })
afterEach(cleanup)

/** A busy machine draws late. */
const patience = { timeout: 10_000 }

it('shows one banner after the other, and lets the reader close what may be closed', async () => {
  const connectivity = { mayAskForeignHosts: false, hasNetwork: async () => true, subscribe: () => () => {} }
  const lifecycle = { isInForeground: true, subscribe: () => () => {} }
  const banners = new GlobalBannerStore({ hasInternet: async () => true }, connectivity, lifecycle)
  render(
    <>
      <LastingBanner banners={banners} />
      <TopBanner banners={banners} />
    </>,
  )
  const show = (message: BannerMessage) => act(() => banners.showBanner(message))

  show(offlineBanner)
  expect(screen.queryAllByText(offlineBanner.title)).toHaveLength(1)
  expect(screen.queryByRole('button')).toBeNull()

  show(misNoticiasBanner('Guardado, míralo en la campanita'))
  await waitFor(() => expect(screen.queryByText(offlineBanner.title)).toBeNull(), patience)
  // In bold, as the place to look.
  expect(screen.getByText('la campanita')).toBeTruthy()
  fireEvent.click(screen.getByRole('button', { name: 'Cerrar' }))
  await waitFor(() => expect(screen.queryByText('la campanita')).toBeNull(), patience)
})
