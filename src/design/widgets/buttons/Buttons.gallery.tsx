import { ScrollView, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { Row } from '../../foundations/layout/Layout';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import { AssetTypeButton } from './AssetTypeButton';
import { BackButton } from './BackButton';
import { BoxButton } from './BoxButton';
import { Button } from './Button';
import { ButtonIcon, ButtonLabel, ButtonShadow } from './ButtonParts';
import type { ButtonVariant } from './buttonVariants.data';
import { Buttons } from './older/Buttons';
import { VDLButton } from './older/VDLButton';
import { ThemedSwitch, Toggle } from './Toggle';

const nothing = () => {};
const wide = { width: '100%' } as const;

const sections: [ButtonVariant, string, string][] = [
  ['primary', 'Primary Action', 'Primary Action'],
  ['secondary', 'Secondary Action', 'Secondary Action'],
  ['tertiary', 'Tertiary Action', 'Tertiary Action'],
  ['quaternary', 'Quaternary Action', 'Quaternary Action'],
  ['destructive', 'Danger', 'Destructive Action'],
];

const ButtonSandbox = () => (
  <ScrollView
    contentContainerStyle={{
      alignItems: 'flex-start',
      justifyContent: 'center',
      minHeight: '100%',
      paddingVertical: 20,
    }}
  >
    <VelorText.Heading1>Buttons</VelorText.Heading1>
    {sections.map(([variant, title, label]) => (
      <View key={variant} style={wide}>
        <Spacer.V spacing={10} />
        <VelorText.Heading3>{title}</VelorText.Heading3>
        <Spacer.V spacing={6} />
        {variant === 'primary' && <Button style={{ alignSelf: 'flex-start', marginBottom: 12 }}>{label}</Button>}
        <Button variant={variant}>{label}</Button>
        <Spacer.V spacing={3} />
        <Button variant={variant} loading>
          {label}
        </Button>
        <Spacer.V spacing={3} />
        <Button variant={variant} disabled>
          {label}
        </Button>
      </View>
    ))}
    <Spacer.V spacing={10} />
    <VelorText.Heading3>Custom Builds</VelorText.Heading3>
    <Spacer.V spacing={6} />
    <Button variant="secondary" style={wide}>
      <ButtonIcon icon={VelorIcon.ActivityBell} width={20} height={20} />
      <Spacer.H spacing={2} />
      <ButtonLabel>Notifications</ButtonLabel>
    </Button>
    <Spacer.V spacing={3} />
    <Button variant="tertiary" style={{ height: 36, paddingHorizontal: 16 }}>
      <ButtonLabel variant="secondary">Individual</ButtonLabel>
      <Spacer.H spacing={2} />
      <ButtonIcon variant="secondary" icon={VelorIcon.ChevronDown} />
    </Button>
  </ScrollView>
);

const Floating = () => (
  <ButtonShadow style={{ alignSelf: 'center', marginVertical: 44 }}>
    <Button>Invest</Button>
  </ButtonShadow>
);

const VDL = () => (
  <View style={{ gap: 12 }}>
    {(['primary', 'secondary', 'tertiary', 'card'] as const).map((variant) => (
      <View key={variant} style={{ gap: 12 }}>
        <VDLButton variant={variant} text={`Continue (${variant})`} onPress={nothing} />
        <Row style={{ gap: 12 }}>
          <View style={{ flex: 1 }}>
            <VDLButton variant={variant} text="Inactive" active={false} />
          </View>
          <View style={{ flex: 1 }}>
            <VDLButton variant={variant} loading />
          </View>
        </Row>
      </View>
    ))}
    <VDLButton variant="secondary" text="Share" LeftElement={<VelorIcon.Lock width={16} height={16} />} />
  </View>
);

const OlderText = () => (
  <View style={{ gap: 12 }}>
    <Buttons.Primary active text="Primary" onPress={nothing} />
    <Buttons.Primary text="Primary, inactive" onPress={nothing} />
    <Buttons.Async_DEPRECATED status="pressed" text="Async" onPress={nothing} />
    <Buttons.Alternate text="Alternate" onPress={nothing} />
    <Buttons.Border active text="Border" onPress={nothing} />
    <Buttons.Destructive text="Destructive" onPress={nothing} />
    <Buttons.Tertiary text="Tertiary" onPress={nothing} />
    <Buttons.Text text="Text" rightIcon="ShareBoxUp" onPress={nothing} />
    <Buttons.Text text="Text, underlined" underline leftIcon="InfoCircle" onPress={nothing} />
    <Buttons.CTAText text="CTAText" rightIcon="ArrowForward" onPress={nothing} />
    <Buttons.Link text="Link" onPress={nothing} />
  </View>
);

const Shaped = () => (
  <View style={{ gap: 12 }}>
    <Row style={{ gap: 12 }}>
      <Buttons.CircleArrow active onPress={nothing} />
      <Buttons.CircleArrow active variant="highlighted" direction="backward" onPress={nothing} />
      <Buttons.CircleArrow active variant="white" onPress={nothing} />
      <Buttons.CircleVideo active variant="dark" onPress={nothing} />
      <Buttons.CircleArrow onPress={nothing} />
    </Row>
    <Row style={{ gap: 12 }}>
      <Buttons.Pill text="Pill" onPress={nothing} />
      <Buttons.Pill text="Bordered" borderColor="divider" onPress={nothing} />
      <Buttons.Pill text="Not pressable" IconLeft={<VelorIcon.Lock width={12} height={12} />} />
    </Row>
    <Row style={{ gap: 12 }}>
      {(['Close', 'ChevronLeft', 'InfoCircle', 'Cog', 'TrashCan', 'Plus'] as const).map((icon, place) => (
        <Buttons.Icon key={icon} icon={icon} showBackground={place % 2 > 0} onPress={nothing} />
      ))}
    </Row>
    <Row style={{ gap: 12 }}>
      <Buttons.BorderedWithIcon icon="ChevronDown" text="Sort" onPress={nothing} />
      <Buttons.BorderedWithIcon icon="Close" text="Bonds" variant="light" onPress={nothing} />
    </Row>
    <Buttons.Banner text="Banner" onPress={nothing} />
    <Buttons.Banner text="Banner without a press" />
    <Buttons.GDA emphasized text="GDA, emphasized" onPress={nothing} />
    <Buttons.GDA text="GDA" onPress={nothing} />
  </View>
);

const AssetType = () => (
  <View style={{ gap: 12 }}>
    {['cash', 'bonds', 'crypto'].map((asset) => (
      <View key={asset} style={{ gap: 12 }}>
        <AssetTypeButton assetTypeColor={asset} label={`Invest in ${asset}`} buttonProps={{ variant: 'primary' }} />
        <AssetTypeButton assetTypeColor={asset} label="Learn more" buttonProps={{ variant: 'secondary' }} />
      </View>
    ))}
  </View>
);

const Switches = () => (
  <Row style={{ gap: 20 }}>
    <BackButton onPress={nothing} />
    <Toggle value />
    <Toggle value={false} />
    <ThemedSwitch value />
    <ThemedSwitch value={false} />
  </Row>
);

const Boxes = () => (
  <>
    <BoxButton title="A choice" subtitle="What it means" onPress={nothing}>
      <VelorText.SubtitleTwo>Done in 2 minutes</VelorText.SubtitleTwo>
    </BoxButton>
    <BoxButton title="One that waits" active={false} onPress={nothing} />
  </>
);

export const examples = { ButtonSandbox, Floating, VDL, OlderText, Shaped, Boxes, AssetType, Switches };
