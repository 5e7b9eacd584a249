import { StyleSheet, View } from 'react-native'
import type { ArticleSponsor } from '@/features/news/model/Article'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { SponsorLine } from './SponsorLine'

/** Stands over what somebody has paid for, whether or not we know who: nobody takes it for news. */
export function PaidHead({ sponsor }: { sponsor: ArticleSponsor }) {
  return (
    <View style={styles.head}>
      <AppTranslatableText variant="caption">Contenido patrocinado</AppTranslatableText>
      <SponsorLine sponsor={sponsor} />
    </View>
  )
}

const styles = StyleSheet.create({ head: { gap: space.s } })
