import type { ReactNode } from 'react';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { VelorBold } from '../../../design/foundations/text/Text';
import type { ColorToken } from '../../../design/foundations/theme/palettes';
import { Disclaimer } from '../../../design/widgets/basics/Disclaimer';

// Why something is asked, and what it is not used for.

type LockNoteProps = { color?: ColorToken; children: ReactNode };

export const LockNote = ({ color = 'icon.primary', children }: LockNoteProps) => (
  <Disclaimer TextJSX={children} IconElement={<VelorIcon.Lock width={20} height={20} colorSetting={color} />} />
);

export const TaxNote = ({ color }: { color?: ColorToken }) => (
  <LockNote color={color}>Federal law requires us to collect this information for tax reporting purposes.</LockNote>
);

export const IdentityNote = ({ color }: { color?: ColorToken }) => (
  <LockNote color={color}>Federal law requires us to collect this information to verify your identity.</LockNote>
);

export const AddressNote = () => (
  <LockNote color="icon.accent">
    We use your address to verify your identity and protect you and your investments from fraud.
  </LockNote>
);

const size = { width: 20, height: 20 };

export const SecurityNotes = () => (
  <>
    <IdentityNote color="icon.secondary" />
    <Disclaimer
      TextJSX="Security is our top priority. Your information is protected with bank-grade SSL encryption."
      IconElement={<VelorIcon.CheckmarkCircle {...size} colorSetting="icon.secondary" />}
    />
    <Disclaimer
      TextJSX="We will never perform a credit check or report with your information."
      IconElement={<VelorIcon.EyeClose {...size} colorSetting="icon.secondary" />}
    />
  </>
);

export const AccessNote = () => (
  <Disclaimer
    TextJSX={
      <>
        Your employment status <VelorBold>does not</VelorBold> affect your access to Velor investment strategies.
      </>
    }
    IconElement={<VelorIcon.CheckmarkCircle {...size} />}
  />
);

export const EmployerNote = () => (
  <Disclaimer
    TextJSX={
      <>
        Velor will <VelorBold>never</VelorBold> contact your employer.
      </>
    }
    IconElement={<VelorIcon.Phone {...size} />}
  />
);
