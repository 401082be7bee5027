/*
 * Puts a sign for daily iron over the building and builds the list of buttons shown when it is
 * selected. The sign is brought up to date on Init, Reset and UnSelect, and Collect takes it down
 * once iron is fetched. An upgrade in progress stops both the sign's update and the gain display.
 */
#include "base/buildings/Smithy.h"

#include "base/scene/HomeBase.h"
#include "config/shop/VipConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/animation/MineAnim.h"
#include "game/buildings/OperateType.h"
#include "game/player/PlayerData.h"
#include "heroes/data/SkinDataManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/above_objects/CollectResource.h"
#include "ui/above_objects/ResourceCount.h"

DESCRIBE(Smithy, QELBuilding) {}

void Smithy::Clear() {
  QELBuilding::Clear();
  if (mCollectUI) mCollectUI->Clear();
  if (ResourceCount* count = get<ResourceCount>()) count->Clear();
}

void Smithy::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  UpdateResourceCount();
}

void Smithy::Reset() {
  QELBuilding::Reset();
  UpdateResourceCount();
}

void Smithy::StateIdle() {
  QELBuilding::StateIdle();
  // Without a build scene the base idle stays and the work animation is not set.
  if (!BuildMgr()) return;
  if (auto* anim = dynamic_cast<MineAnim*>(mAnim.get())) anim->SetWork();
}

void Smithy::UnSelect() {
  QELBuilding::UnSelect();
  UpdateResourceCount();
}

QELBuilding::OperateList Smithy::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  if (State() != STATE_Upgrade) AddOperateCode(OPERATE_ViewSmithy);
  Conf::VipConfManager* vip = Conf::VipConfManager::Instance();
  const auto& spent = player().vip;
  // What was spent gives the VIP level, and the level gives the iron; a level with none gets no
  // button.
  if (spent && vip->GetIronNum(vip->GetVipLevel(spent->cost)) > 0) {
    AddOperateCode(OPERATE_GetDailyIron);
  }
  if (QuvData::SkinDataManager::Instance()->NewSkinSystem()) AddOperateCode(OPERATE_ViewSkin);
  return mOps;
}

void Smithy::Collect(int iron) {
  if (State() == STATE_Upgrade) return;
  home::showDailyGain(*this, RESOURCE_Iron, iron);
  if (mCollectUI) mCollectUI->Clear();
}

// The sign is created once and then reused: Clear hides it, and Init runs again only when it is
// not in the hint list.
void Smithy::UpdateResourceCount() {
  if (State() == STATE_Upgrade) return;
  const auto& vip = player().vip;
  if (vip && vip->GetNumber(VipAssets_PrivilegeType::GetIron) > 0) {
    if (!mCollectUI) mCollectUI = add<CollectResource>();
    if (!mCollectUI->inHintList()) mCollectUI->Init(mUIYOffset, RESOURCE_Iron);
  } else if (mCollectUI) {
    mCollectUI->Clear();
  }
}
