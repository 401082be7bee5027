// Adds up talent points of a base and tells how each came about.
#pragma once

#include "engine/object/Component.h"

class SceneManager;

class ArmoyTalentDebug : public Component {
 public:
  static int CulculateDefenceBuildingPoint(SceneManager* scenceManager,
                                           std::vector<std::string>& detailInfoList);
  static int CulculateDefenceHeroPoint(SceneManager* scenceManager,
                                       std::vector<std::string>& detailInfoList);
  static int CulculateArmyPoint(SceneManager* scenceManager,
                                std::vector<std::string>& detailInfoList);
  DESCRIBED(ArmoyTalentDebug)
};
