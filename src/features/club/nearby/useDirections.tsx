import { type ReactNode, useState } from 'react'
import { Platform } from 'react-native'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { Dialog } from '@/ui/sheets/Dialog'
import { useClub } from '../ClubScope'
import type { NearbyBenefit } from './NearbyBenefit'

export type MapApp = 'google_maps' | 'waze'

const missing = {
  waze: {
    title: 'Aplicación no instalada',
    message:
      'Waze no está instalado en tu dispositivo. Por favor, instálalo desde la tienda de aplicaciones.',
  },
  google_maps: { title: 'Error', message: 'No se pudo abrir Google Maps' },
}

/** Leads the reader to a place with the app that they know. */
export function useDirections(): { lead: (benefit: NearbyBenefit, app: MapApp) => void; dialog: ReactNode } {
  const { analytics } = useClub()
  const [absent, setAbsent] = useState<MapApp>()
  const close = () => setAbsent(undefined)
  return {
    lead: (benefit, app) => {
      const { benefitId, name, address } = benefit
      analytics.tellCampaigns('club_navigation_started', {
        map_app: app,
        benefit_name: name.trim(),
        benefit_id: benefitId,
        ...(address.trim() && { benefit_address: address.trim() }),
        source: 'club_map',
      })
      openFirst(addressesOf(benefit, app)).catch(() => setAbsent(app))
    },
    dialog: (
      <Dialog
        isOpen={absent !== undefined}
        onClose={close}
        {...missing[absent ?? 'google_maps']}
        confirm={{ label: 'OK', onPress: close }}
      />
    ),
  }
}

/** In browsers only pages open for sure. */
function addressesOf({ latitude, longitude }: NearbyBenefit, app: MapApp): string[] {
  const place = `${latitude},${longitude}`
  const isPhone = Platform.OS !== 'web'
  if (app === 'waze')
    return [isPhone ? `waze://?ll=${place}&navigate=yes` : `https://www.waze.com/ul?ll=${place}&navigate=yes`]
  const page = `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(place)}`
  return Platform.OS === 'android' ? [`google.navigation:q=${place}`, page] : [page]
}

async function openFirst([address, ...others]: string[]): Promise<void> {
  try {
    await outsideApps.open(address!)
  } catch (error) {
    if (others.length === 0) throw error
    await openFirst(others)
  }
}
