#include "devtools/npc/ArmoyTalentDebug.h"

DESCRIBE(ArmoyTalentDebug, Component) {}

int ArmoyTalentDebug::CulculateDefenceBuildingPoint(SceneManager* /*scenceManager*/,
                                                    std::vector<std::string>& /*detailInfoList*/) {
  NOT_BUILT();
}

int ArmoyTalentDebug::CulculateDefenceHeroPoint(SceneManager* /*scenceManager*/,
                                                std::vector<std::string>& /*detailInfoList*/) {
  NOT_BUILT();
}

int ArmoyTalentDebug::CulculateArmyPoint(SceneManager* /*scenceManager*/,
                                         std::vector<std::string>& /*detailInfoList*/) {
  NOT_BUILT();
}
