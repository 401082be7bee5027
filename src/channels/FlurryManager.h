/*
 * Declares FlurryManager and its numbered events.
 */
#pragma once

#include "engine/object/Component.h"

class FlurryManager : public Component {
 public:
  /* The numbers are set by hand and have gaps. A name added after PveSearch without a number would
     become 12. */
  enum class FEvent : int {
    FirstPve = 7,
    PveSearch = 11,
    UpgradeWall = 20,
    DonateEmpire = 25,
    ChallengeSingleDungeon = 30,
    LuxuryBuildings = 40,
    AntiAddiction = 41
  };
  DESCRIBED(FlurryManager)
};
