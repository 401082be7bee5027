/*
 * Sells a timed boost for a building and counts down the one that is running. Init takes the
 * building's current boost, RefreshUI switches between price and countdown, and onFrame keeps the
 * display up to date. A click goes through the gem prompt: OnClick packs building, price and
 * callback into a purchase object, whose Confirm sends the request, and OnPurchaseFinished picks
 * up the new boost.
 */
#include "base_ui/building_buttons/BOAccelerate.h"

#include "base/resources/ProductiveManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/Barracks.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "config/buildings/ProductiveConfManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/objects/AccelerateData.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/hud/CommomUI.h"

using Conf::LangMappingKeys;
using Conf::ProductiveConfManager;

DESCRIBE(BOAccelerate, BuildingOperate) {
  PARTS(lblAccGem, lblInfo, lblTime);
  HANDLERS(OnClick, OnOperateFlyEnd, OnPurchaseFinished);
}

void BOAccelerate::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  mData = building->AccData();
}

void BOAccelerate::OnOperateFlyEnd() {
  BuildingOperate::OnOperateFlyEnd();
  RefreshUI();
}

void BOAccelerate::RefreshUI() {
  // A boost whose end time equals the server's time is over: with endTime 100 the button is free
  // again at 100, not at 101.
  isAvailable = !mData || serverNow() >= mData->endTime;
  lblInfo->text(LangMappingKeys::GetString(isAvailable ? "ITT_Accelerate" : "ITT_Accelerating"));
  // The label's parent is switched, so whatever else sits beside the price disappears with it.
  lblAccGem->node().parent()->active(isAvailable);
  if (!isAvailable) {
    lblAccGem->text("");
    lblTime->text(QELUtility::ConvertToString(mData->endTime - serverNow()));
    return;
  }
  const auto price =
      ProductiveConfManager::Instance()->GetAccCostConfig(mBuilding->AccType(), mBuilding->level());
  lblTime->text("");
  lblAccGem->text(price ? std::to_string(price->num) : "");
}

// Without a boost, or when the building cannot be boosted, the whole display is redrawn in each
// frame. Otherwise only the countdown is rewritten, about once a second.
void BOAccelerate::onFrame() {
  if (!mBuilding) return;
  if (!mBuilding->CanAccelerate() || !mData) return RefreshUI();
  mElapseTime += Clock::frameTime();
  if (mElapseTime >= OneSecond) {
    // Subtracting keeps the remainder, so the ticks do not drift: 1.02 seconds leave 0.02 for the
    // next one.
    mElapseTime -= OneSecond;
    lblTime->text(QELUtility::ConvertToString(mData->endTime - serverNow()));
  }
  // Stays behind the countdown update: if a tick falls after the end, RefreshUI replaces the
  // negative time in the same frame.
  if (mData->endTime < serverNow()) RefreshUI();
}

void BOAccelerate::OnClick() {
  if (!isAvailable) return;
  auto* table = ProductiveConfManager::Instance();
  const auto boost = table->GetAccCfg(mBuilding->AccType());
  const auto price = table->GetAccCostConfig(mBuilding->AccType(), mBuilding->level());
  if (!boost || !price) return;
  GemPromptBox& prompt = *QuvGameManager::instance()->gemPrompUI;
  // Too few gems lead to the shop, and no purchase is prepared.
  if (player().GetGem() < price->num) return prompt.EnterGemShop();
  const bool barracks = dynamic_cast<Barracks*>(mBuilding.get());
  const std::string question =
      text::format(LangMappingKeys::GetString(barracks ? "WM_AccBarracks" : "WM_AccCollector"),
                   {price->num, QELUtility::ConvertToString(boost->time)});
  // Barracks differ in the question and in the manager that gets the request; the rest of the
  // purchase is filled in alike through the base type.
  const auto purchase =
      barracks ? std::make_shared<CCTrainAccelerate>() : std::make_shared<CCAccelerate>();
  purchase->mBuilding = mBuilding;
  purchase->mGemCost = price->num;
  purchase->evtConfirmCall = {this, &BOAccelerate::OnPurchaseFinished};
  prompt.ConfirmUseDiamond(purchase, question, false);
}

// The result comes after the prompt, when the button may have lost its building or be hidden. Code
// 0 means success; with any other code the old boost data stays.
void BOAccelerate::OnPurchaseFinished(int code) {
  if (!mBuilding || !node().activeInScene()) return;
  if (code == 0) mData = mBuilding->AccData();
  RefreshUI();
}

DESCRIBE(BOAccelerate::CCAccelerate, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mBuilding, mGemCost);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void BOAccelerate::CCAccelerate::Confirm() {
  ProductiveManager::Instance()->PurchaseAccelerateTime(
      mBuilding, static_cast<int>(mBuilding->AccType()), mBuilding->level(), evtConfirmCall);
}

DESCRIBE(BOAccelerate::CCTrainAccelerate, BOAccelerate::CCAccelerate) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// Unlike the base class, sends just the boost type, without building or level.
void BOAccelerate::CCTrainAccelerate::Confirm() {
  IntegratedTrainingManager::Instance()->PurchaseTrainAccelerateTime(
      static_cast<int>(mBuilding->AccType()), evtConfirmCall);
}

DESCRIBE(BOMoreUpgrades, BuildingOperate) { HANDLERS(OnClick); }

void BOMoreUpgrades::OnClick() { mCommonUI->ShowMoreItems(mBuilding); }
