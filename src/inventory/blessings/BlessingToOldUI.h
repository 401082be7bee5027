// Adds what blessings do to the information panels of buildings, troops and heroes.
#pragma once

#include "engine/object/Component.h"

class BlessingToOldUI : public Component {
 public:
  void addToBuildingInfo(int uid, const std::string& hpIcon, const std::string& attackIcon);
  void addToSoldierInfo(int objectId);
  void addToHeroInfo(int objectId);
  DESCRIBED(BlessingToOldUI)
};
