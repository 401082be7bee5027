#include "base_ui/building_buttons/BOReload.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/defences/GuardianEagle.h"
#include "battle/defences/HellTower.h"
#include "battle/defences/IConsumer.h"
#include "core/logs/StatisticsLog.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/buildings/QELBuilding.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/InstructionManager.h"

using Conf::LangMappingKeys;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

DESCRIBE(BOReload, BuildingOperate) {
  PARTS(spriteIcon, txtHint, barIron);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

DESCRIBE_ENUM(BOReload::EmIcon) {
  MEMBERS(BtnReload, BtnFull, BtnReloadCoin, BtnFullCoin, BtnReloadFood, BtnFullFood);
}

void BOReload::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  mTower = dynamic_cast<IConsumer*>(building);
  mBuildId = QELObjectID(building->objectID);
  RefreshUI();
}

bool BOReload::IsTowerFull() const {
  return mTower && mTower->ActiveTimesLeft() >= mTower->ActiveTimes();
}

void BOReload::RefreshUI() {
  if (!mTower) return;
  const bool full = IsTowerFull();
  barIron->node().active(!full);
  if (!full) barIron->value(float(mTower->ActiveTimesLeft()) / float(mTower->ActiveTimes()));
  txtHint->text(LangMappingKeys::GetString(full ? "PM_Reloaded" : "PM_Reload"));
  const Resource resource = mTower->ReloadResType();
  if (resource == RESOURCE_Iron) {
    spriteIcon->picture(enumText(full ? EmIcon::BtnFull : EmIcon::BtnReload));
  } else if (resource == RESOURCE_Food) {
    spriteIcon->picture(enumText(full ? EmIcon::BtnFullFood : EmIcon::BtnReloadFood));
  } else if (resource == RESOURCE_Gold) {
    spriteIcon->picture(enumText(full ? EmIcon::BtnFullCoin : EmIcon::BtnReloadCoin));
  }
}

void BOReload::OnOperateFlyEnd() { RefreshUI(); }

void BOReload::OnClick() {
  const Ref<BuildSceneManager> scene = sceneAs<BuildSceneManager>();
  if (!scene || !mTower || IsTowerFull()) return;
  const Resource resource = mTower->ReloadResType();
  const int cost = mTower->NeedCost();
  if (!scene->HasEnoughResource(resource, -cost)) {
    scene->UnSelect();
    scene->AttachExchangeEvent();
    return;
  }
  scene->ChangeResource(resource, -cost);
  mTower->Reload();
  RefreshUI();
  StatisticsLog::instance()->useResource(Where::Reload, enumText(mBuildId), resource, cost,
                                         std::to_string(mBuilding->level()));
  Sns::InstructionManager::Instance()->AdReloadInstEx(int(Where::Reload), mBuilding->level(),
                                                      mBuildId, mBuilding->uID, resource, cost);
}

DESCRIBE(BOShifter, BuildingOperate) {
  PARTS(txtMode);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

void BOShifter::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  mHellTower = dynamic_cast<HellTower*>(building);
  mGuardianEagle = dynamic_cast<GuardianEagle*>(building);
  RefreshUI();
}

void BOShifter::RefreshUI() {
  if (mHellTower) {
    txtMode->text(LangMappingKeys::GetString("PM_" + enumText(mHellTower->attackMode())));
  } else if (mGuardianEagle && mGuardianEagle->attackMode() == TARGETS_Ground) {
    txtMode->text(LangMappingKeys::GetString("TT_GROUND"));
  } else if (mGuardianEagle && mGuardianEagle->attackMode() == TARGETS_GroundAndAir) {
    txtMode->text(LangMappingKeys::GetString("TT_BOTH_SHORT"));
  }
}

void BOShifter::OnClick() {
  if (mHellTower) mHellTower->ShiftAttackMode();
  if (mGuardianEagle) mGuardianEagle->ShiftAttackMode();
  RefreshUI();
}

void BOShifter::OnOperateFlyEnd() { RefreshUI(); }
