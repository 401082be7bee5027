/*
 * Describes a Component with no registered fields or handlers; its three methods hold NOT_BUILT()
 * alone.
 */
#include "inventory/BlessingToOldUI.h"

DESCRIBE(BlessingToOldUI, Component) {}

void BlessingToOldUI::addToBuildingInfo(int /*uid*/, const std::string& /*hpIcon*/,
                                        const std::string& /*attackIcon*/) {
  NOT_BUILT();
}

// Takes one object id and no icon names, unlike addToBuildingInfo.
void BlessingToOldUI::addToSoldierInfo(int /*objectId*/) { NOT_BUILT(); }

void BlessingToOldUI::addToHeroInfo(int /*objectId*/) { NOT_BUILT(); }
