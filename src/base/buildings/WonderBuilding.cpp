#include "base/buildings/WonderBuilding.h"

#include "base/scene/HomeBase.h"
#include "config/buildings/WonderConfManager.h"
#include "core/QELUtility.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/scenes/WonderData.h"
#include "game/scenes/WonderSceneManager.h"
#include "ui/above_objects/UIExpBar.h"
#include "ui/hud/WonderUI.h"

namespace QuvLua {

DESCRIBE(WonderBuilding, QELBuilding, Gof::IQelObserver) { PROPERTIES(Data); }

static bool onOwnMap() {
  const Ref<WonderSceneManager> scene = sceneAs<WonderSceneManager>();
  return scene && scene->InHomeWonder();
}

void WonderBuilding::InitGift(const std::shared_ptr<WonderData>& data) {
  mBuildingData = mData = data;
  mObjData = data;
  mLevel = data->level;
  uID = data->uniqueID;
  State(QELStateID(data->buildingState));
  InitWithPredefinedData();
  ShowWonderExp();
  home::putDown(*this, QELUtility::OneDimenToTwoDimen(data->leftTopPos, OT_Building));
  data->Observer()->AddObserver(this);
}

void WonderBuilding::InitWithPredefinedData() {
  const auto row = mData->DataConf();
  mName = row->name;
  mUIYOffset = float(row->uiYOffset) / 100;
  mWidth = row->buildingWidth;
  mHeight = row->buildingHeight;
  mColliderWidth = row->colliderWidth;
  mColliderHeight = row->colliderHeight;
  mCanMove = onOwnMap();
}

void WonderBuilding::Clear() {
  QELBuilding::Clear();
  if (mExpBar) mExpBar->Clear();
  mExpBar = nullptr;
  if (mData) mData->Observer()->ClearObservers();
}

// The map saves its wonders itself.
void WonderBuilding::StateIdle() { Dirty(false); }

void WonderBuilding::StateUpgrade() { Dirty(false); }

void WonderBuilding::Upgrade() { Dirty(false); }

void WonderBuilding::CompleteUpgrade() {
  LoadMeshMats();
  Dirty(false);
}

void WonderBuilding::Select() {
  QELBuilding::Select();
  QuvUI::WonderUI* hud = QuvUI::WonderUI::sInstance();
  if (hud && onOwnMap() && mData->NeedRepair()) hud->ShowReload(this);
}

void WonderBuilding::UnSelect() {
  QELBuilding::UnSelect();
  if (QuvUI::WonderUI* hud = QuvUI::WonderUI::sInstance()) hud->HideReload();
}

QELBuilding::OperateList WonderBuilding::OperateCodes() { return mOps; }

void WonderBuilding::OnDataChanged() {
  if (mData->NeedRepair()) ShowWonderExp();
}

void WonderBuilding::ShowWonderExp() {
  const auto& levels = mData->DataConf()->upgrade_cfgs;
  if (mLevel < 0 || mLevel >= static_cast<int>(levels.size())) return;
  const int cost = levels[mLevel]->upgrade_cost;
  if (cost <= 0) return;
  if (!mExpBar) mExpBar = add<UIExpBar>();
  if (onOwnMap()) {
    mExpBar->Init(mUIYOffset, mData->exp, cost, "abc", fmt::format("{}/{}", mData->exp, cost));
  } else {
    mExpBar->Init(mUIYOffset, mData->percent, 100, "abc", "");
  }
}

}  // namespace QuvLua
