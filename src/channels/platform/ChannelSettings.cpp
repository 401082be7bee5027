/*
 * Loads the channel settings of the build, and gives an empty record if they cannot be loaded, so
 * callers need no null check.
 */
#include "channels/platform/ChannelSettings.h"

#include "engine/store/Resources.h"

DESCRIBE(ChannelSettings, DataAsset) {
  FIELDS(receiptUrl, receiptSandboxUrl, gp3GameCode, gp3AppKey, gp3ChannelKey, videoAppKey,
         videoAppUid, awardOnlyCode, website);
}

const ChannelSettings& ChannelSettings::get() {
  static const ChannelSettings none;
  const auto* const settings = Resources::load<ChannelSettings>("ChannelSettings");
  return settings ? *settings : none;
}
