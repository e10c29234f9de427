const answers = {
  PREMATURE: {
    title: 'Premature Distribution',
    subtitle:
      "Select this option if you're withdrawing funds before the minimum distribution age specified by the IRS (59 1/2).",
  },
  NORMAL: {
    title: 'Normal Distribution',
    subtitle:
      "Select this option if you're withdrawing funds after the minimum distribution age specified by the IRS (59 1/2).",
  },
  EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE: {
    title: 'Removal of excess contribution',
    subtitle:
      "Select this option if you're removing an excess or unwanted contribution for the current or prior tax year.",
  },
  DEATH: {
    title: 'Death Distribution',
    subtitle: "Select this option if you're withdrawing funds after the death of the account owner.",
  },
  cash: {
    title: 'Other/Withdraw to Cash',
    subtitle: "Select this distribution if you're withdrawing funds from a Beneficiary (inherited) IRA.",
  },
};

type DistributionCode = keyof typeof answers;

/** Why money leaves an IRA, as the tax office wants to know it. */
export const getDistributionCodeProps = (code: string | null) =>
  code && Object.hasOwn(answers, code) ? answers[code as DistributionCode] : undefined;
