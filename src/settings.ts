// Settings for the publisher of the game. An empty one switches its feature off.

/** Numbers of the ad units, from the publisher's ad account. */
export const InterstitialAdUnitId: string = ''
export const RewardedVideoAdUnitId: string = ''

/** The web page behind the title's coin. */
export const DonationPageAddress: string = ''
