/*
 * Runs the ship as a fixed building whose place and name come from the ship's configuration
 * instead of a player's record. Intro fills the required level into its text, and OperateCodes
 * adds the shop when there is a build scene.
 */
#include "base/buildings/QELVipShip.h"

#include "base/scene/BuildSceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "game/buildings/OperateType.h"
#include "game/objects/QELObjectID.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(ShipData, BuildingData) {}

DESCRIBE(QELVipShip::VipshipLimitedConf) { FIELDS(vipship_limit_vip_lv); }

DESCRIBE(QELVipShip, QELBuilding) {}

void QELVipShip::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  // A record of another kind leaves mSvData null.
  mSvData = std::dynamic_pointer_cast<ShipData>(data);
}

void QELVipShip::InitWithPredefinedData() {
  ReadPlace(*Conf::BuildingConfManager::Instance()->ship);
  mCanMove = false;
}

// It stands in the scene from the beginning, and nobody gives it a record.
void QELVipShip::onStart() {
  QELBuilding::onStart();
  // The root or its collider may be missing; the ship then goes on without enabling one.
  auto* collider = buildingRoot ? buildingRoot->get<BoxCollider>() : nullptr;
  if (collider) collider->enabled(true);
  mCanMove = false;
  mName = Conf::BuildingConfManager::Instance()->ship->name;
}

std::string QELVipShip::Intro() const {
  // Without settings the text shows 0; the default of 11 counts only when the settings object
  // exists.
  const auto settings = Conf::GameSettingsConfManager::Instance()->GetConfig<VipshipLimitedConf>();
  return text::format(Conf::LangMappingKeys::GetString("INTRO_" + enumText(BID_VipShip)),
                      {settings ? settings->vipship_limit_vip_lv : 0});
}

QELBuilding::OperateList QELVipShip::OperateCodes() {
  InitBaseCode();
  if (BuildMgr()) AddOperateCode(OPERATE_VipShop);
  return mOps;
}
