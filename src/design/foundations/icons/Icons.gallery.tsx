/*
 * Renders sample sheets of the icon sets, with each icon in a quarter-width cell above its own
 * name. Plain sets are enumerated by object key, so a new member shows up without an edit here.
 * Members that are groups, or that need their own props, are taken out first and placed by hand.
 * The exported examples are components, which lets them read theme colours through hooks while
 * rendering.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { VelorText } from '../text/Text';
import { useColor } from '../theme/colors';
import { DynamicIcons } from './DynamicIcons';
import { Icon } from './Icon';
import { LineDrawing } from './LineDrawing';
import { VelorIcon } from './VelorIcon';

/**
 * Prop types are erased because the grids pass one set of props to icons whose own props differ;
 * the compiler therefore doesn't check them.
 */
type AnyIcon = ComponentType<Record<string, unknown>>;

const Grid = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 }}>{children}</View>
);

const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ width: '25%', alignItems: 'center', justifyContent: 'flex-end', gap: 4 }}>
    {children}
    <VelorText.Caption numberOfLines={1} style={{ fontSize: 8, lineHeight: 10 }}>
      {name}
    </VelorText.Caption>
  </View>
);

/**
 * Each value in icons must be a component, as it is rendered directly under its key. The same
 * props go to every member, including those that have no use for them.
 */
const Set = ({ icons, props }: { icons: object; props?: Record<string, unknown> }) => (
  <Grid>
    {Object.entries(icons as Record<string, AnyIcon>).map(([name, Member]) => (
      <Sample key={name} name={name}>
        <Member {...props} />
      </Sample>
    ))}
  </Grid>
);

/**
 * Circle and InvestmentPreference hold icons as members, so rendering them as components in the
 * loop would fail.
 */
const { Circle, InvestmentPreference, ...icons } = Icon;
const { ShareBoxUp, ...named } = VelorIcon;

const Named = () => <Set icons={named} props={{ complete: true, selected: true, isEyeOpen: true }} />;
const Dynamic = () => <Set icons={DynamicIcons} props={{ color: useColor('icon.primary') }} />;

// Some icons take a colour setting's name, others a colour value.
const inkKeys = ['PlayIconV2', 'PlayVideoCircleV2', 'ReplayV2', 'PauseIconV2', 'CircleEmpty'];
const inkColors = ['Shield', 'Funnel', 'Rocket', 'Laurel', 'Search', 'Cellular'];

const General = () => {
  const ink = useColor('icon.primary');
  // PlayIconV2 gets the setting name 'black-white', Shield gets the resolved ink, and other names
  // get undefined, so a default in the icon can apply. The fill pattern matches only at the start
  // of a name.
  return (
    <Grid>
      {Object.entries(icons as unknown as Record<string, AnyIcon>).map(([name, Member]) => (
        <Sample key={name} name={name}>
          <Member
            color={
              inkKeys.includes(name) || name.includes('Hollow')
                ? 'black-white'
                : inkColors.includes(name)
                  ? ink
                  : undefined
            }
            fill={/^(Pool|Warning|AlertCircle|RightArrow)/.test(name) ? ink : undefined}
          />
        </Sample>
      ))}
      <Sample name="Circle.Gift">
        <Circle.Gift />
      </Sample>
      <Sample name="Recommended">
        <InvestmentPreference.Recommended fill={ink} />
      </Sample>
      <Sample name="DIY">
        <InvestmentPreference.DIY fill={ink} />
      </Sample>
    </Grid>
  );
};

const States = () => (
  <Grid>
    <Sample name="Checkmark">
      <VelorIcon.Checkmark />
    </Sample>
    <Sample name="checkmarkOnly">
      <VelorIcon.Checkmark checkmarkOnly fill={useColor('icon.primary')} />
    </Sample>
    <Sample name="not complete">
      <VelorIcon.FilledCircleCheckmark />
    </Sample>
    <Sample name="ShareBoxUp">
      <ShareBoxUp colorSetting="icon.primary" />
    </Sample>
    <Sample name="closed">
      <VelorIcon.Eye isEyeOpen={false} />
    </Sample>
  </Grid>
);

/**
 * The disc spans 4 to 92 in both directions. The envelope and then its flap come later in the
 * list, so they lie on top.
 */
const Illustration = () => (
  <LineDrawing
    box={[96, 96]}
    shapes={[
      { d: 'M4 48a44 44 0 1 0 88 0a44 44 0 1 0 -88 0Z', fill: 'ground' },
      { d: 'M28 44h40v28h-40Z', fill: 'paper', stroke: 'line', width: 2.5 },
      { d: 'M28 44l20 16l20 -16', stroke: 'accent', width: 2.5 },
    ]}
  />
);

export const examples = { Named, States, Dynamic, General, Illustration };
