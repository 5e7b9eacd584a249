import type { SettingKey } from '@/core/config/settings'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { AppText } from '@/ui/text/AppText'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useAccount } from '../AccountScope'
import type { RegisterForm } from './registration'

interface ConsentsProps {
  form: RegisterForm
  onChange: (changes: Partial<RegisterForm>) => void
}

/** What a reader must agree to, with the pages where it stands. */
export function Consents({ form, onChange }: ConsentsProps) {
  return (
    <>
      <BorderedCheckTile
        checked={form.acceptsTerms}
        onChanged={(acceptsTerms) => onChange({ acceptsTerms })}
        label="Acepto los términos y condiciones"
        title={
          <AppText variant="summary">
            <TranslatableTextBuilder text="He leido y autorizo" />{' '}
            <PageLink page="TERMS_CONDITIONS">Términos y condiciones</PageLink>{' '}
            <TranslatableTextBuilder text="del portal" />
          </AppText>
        }
      />
      <BorderedCheckTile
        checked={form.acceptsDataProcessing}
        onChanged={(acceptsDataProcessing) => onChange({ acceptsDataProcessing })}
        label="Autorizo el tratamiento de mis datos"
        title={
          <AppText variant="summary">
            <PageLink page="AUTHORIZATION">Autorizo</PageLink> <TranslatableTextBuilder text="tratamiento" />{' '}
            <PageLink page="PRIVACY_POLICY">Datos personales</PageLink>{' '}
            <TranslatableTextBuilder text="a Kovarelo Casa Editorial, con su" />{' '}
            <PageLink page="POLICY_COOKIES">Política de Cookies</PageLink>
          </AppText>
        }
      />
    </>
  )
}

function PageLink({ page, children }: { page: SettingKey; children: string }) {
  const { environment, openWebPage } = useAccount()
  const address = environment.get(page)
  const words = useTranslated(children)
  if (!address) return words
  return (
    <AppText
      variant="summary"
      tone="accent"
      role="link"
      onPress={(event) => {
        // Not a tick in the box that the words stand in.
        event.stopPropagation()
        openWebPage(address)
      }}
      style={{ textDecorationLine: 'underline' }}
    >
      {words}
    </AppText>
  )
}
