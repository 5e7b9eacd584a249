import { StyleSheet, View } from 'react-native'
import { Environment } from '@/core/config/environment'
import { newsroomOrigin } from '@/platform/newsroom/newsroomOrigin'
import { HighlightCard } from '@/ui/cards/HighlightCard'
import { AudioLevelBars, VoiceLevelBars } from '@/ui/loading/LevelBars'
import { MessageView } from '@/ui/loading/MessageView'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { Spinner } from '@/ui/loading/Spinner'
import { TypingDots } from '@/ui/loading/TypingDots'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space, useTheme } from '@/ui/theme'
import { Row, Section } from './Section'

const nothing = () => {}

export function ContentSections() {
  const { roles, colors } = useTheme()
  // With live reload the page comes from another server than its content.
  const uploads = `${new Environment(newsroomOrigin()).apiUrl}files/image_1200_675/uploads`
  return (
    <>
      <Section title="Imágenes">
        <NetworkPicture url={`${uploads}/3500201.jpg`} alt="Imagen de portada" aspectRatio={16 / 9} />
        <Row>
          <NetworkPicture url={`${uploads}/3500202.jpg`} alt="" style={styles.card} />
          <NetworkPicture url={`${uploads}/perdida.jpg`} alt="" style={styles.card} />
          <NetworkPicture url="" alt="" style={styles.card} />
          <NetworkPicture url={`${uploads}/3500203.jpg`} alt="" round style={styles.portrait} />
          <NetworkPicture url={undefined} alt="" round style={styles.portrait} />
        </Row>
      </Section>
      <Section title="Tarjetas">
        <HighlightCard
          text="Editorial: Una ciudad que aprende a vivir con menos agua"
          body="Los embalses se recuperan, pero las costumbres que nos trajeron hasta aquí siguen intactas."
        />
        <HighlightCard
          leadIn="La frase"
          text="“Nadie cuida lo que no conoce”, dice la bióloga"
          body="Treinta años de caminatas por los páramos de Boyacá."
        />
      </Section>
      <Section title="Esperas">
        <Row>
          <Spinner />
          <TypingDots color={roles.accent} />
          <VoiceLevelBars color={roles.accent} />
          <AudioLevelBars color={colors.brandGreen} />
          <AudioLevelBars color={roles.textTertiary} isActive={false} />
        </Row>
        <View style={styles.shimmer}>
          <ShimmerGlow height={20} />
        </View>
        <SkeletonLines count={3} />
        <MessageView
          icon="offline"
          title="No pudimos cargar las noticias"
          message="Revisa tu conexión e inténtalo de nuevo."
          action={{ label: 'Reintentar', onPress: nothing }}
        />
      </Section>
    </>
  )
}

const styles = StyleSheet.create({
  card: { width: 104, height: 78 },
  portrait: { width: 64 },
  shimmer: { gap: space.m },
})
