/*
 * Shows a wonder of the map from its WonderData, with its level, its progress bar and a button for
 * the next step. InitGift ties the building to the data and registers it as an observer; later
 * changes come in through OnDataChanged and redraw it. The state and upgrade overrides skip the
 * base behaviour and only clear the dirty flag.
 */
#include "base/buildings/WonderBuilding.h"

#include "base/scene/HomeBase.h"
#include "config/buildings/WonderConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/animation/ObjectAnim.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/WonderData.h"
#include "game/scenes/WonderSceneManager.h"
#include "ui/above_objects/UIExpBar.h"
#include "ui/hud/WonderUI.h"

namespace QuvLua {

DESCRIBE(WonderBuilding, QELBuilding, Gof::IQelObserver) { PROPERTIES(Data); }

static bool onOwnMap() {
  const Ref<WonderSceneManager> scene = QELCamera::ActiveScene<WonderSceneManager>();
  return scene && scene->InHomeWonder();
}

// The data must be stored first, since InitWithPredefinedData and ShowStep both read mData.
void WonderBuilding::InitGift(const std::shared_ptr<WonderData>& data) {
  mBuildingData = mData = data;
  mObjData = data;
  uID = data->uniqueID;
  State(QELStateID(data->buildingState));
  InitWithPredefinedData();
  ShowStep();
  home::putDown(*this, QELUtility::OneDimenToTwoDimen(data->leftTopPos, OT_Building));
  data->Observer()->AddObserver(this);
  LoadMeshMats();
}

void WonderBuilding::ShowStep() {
  mLevel = mData->level;
  if (mAnim) mAnim->SetIdle();
  SetLevelUp();
  ShowWonderExp();
  ShowBriefInfo();
}

void WonderBuilding::InitWithPredefinedData() {
  const auto row = mData->DataConf();
  ReadPlace(*row);
  mUIYOffset /= 100;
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
  OfferStep();
}

// The button needs the player's own map, a wonder that needs repair and a step with a cost; at the
// last level StepCost is 0 and nothing is offered.
void WonderBuilding::OfferStep() {
  QuvUI::WonderUI* hud = QuvUI::WonderUI::sInstance();
  if (hud && onOwnMap() && mData->NeedRepair() && StepCost() > 0) hud->ShowReload(this);
}

// Its name stays: it is not alone on the map.
void WonderBuilding::UnSelect() {
  QELBuilding::UnSelect();
  ShowBriefInfo();
  if (QuvUI::WonderUI* hud = QuvUI::WonderUI::sInstance()) hud->HideReload();
}

QELBuilding::OperateList WonderBuilding::OperateCodes() { return mOps; }

void WonderBuilding::OnDataChanged() {
  if (mData->NeedRepair()) ShowStep();
}

// The level is the index of the next step: with three steps, levels 0 to 2 have a cost, while
// level 3 or a negative one gives 0.
int WonderBuilding::StepCost() const {
  const auto& steps = mData->DataConf()->upgrade_cfgs;
  return mLevel >= 0 && mLevel < static_cast<int>(steps.size()) ? steps[mLevel]->upgrade_cost : 0;
}

void WonderBuilding::ShowWonderExp() {
  const int cost = StepCost();
  if (cost <= 0) {
    if (mExpBar) mExpBar->Clear();
    return;
  }
  if (!mExpBar) mExpBar = add<UIExpBar>();
  const std::string& icon = mData->DataConf()->icon;
  // On the own map the bar shows points, such as 30 of 120 with the text "30/120"; elsewhere just
  // a percentage without text.
  if (onOwnMap()) {
    mExpBar->Init(mUIYOffset, mData->exp, cost, icon, fmt::format("{}/{}", mData->exp, cost));
  } else {
    mExpBar->Init(mUIYOffset, mData->percent, 100, icon, "");
  }
  mExpBar->Show();
}

}  // namespace QuvLua
