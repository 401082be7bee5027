/*
 * Describes FlurryManager and gives its event numbers their names.
 */
#include "channels/FlurryManager.h"

DESCRIBE(FlurryManager, Component) {}

// A new FEvent needs its name here besides its number in the enum.
DESCRIBE_ENUM(FlurryManager::FEvent) {
  MEMBERS(FirstPve, PveSearch, UpgradeWall, DonateEmpire, ChallengeSingleDungeon, LuxuryBuildings,
          AntiAddiction);
}
