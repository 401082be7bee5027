/*
 * Shows a mission on two kinds of card: a skeleton with a single line of text, and a full one with
 * icon, progress, rewards and buttons. SetData moves the card's observer from the old mission to
 * the new one and then draws. The full card lets the skeleton draw first and replaces its text.
 * Its click handlers test the mission's state again before they start an intro or ask
 * QelTutorialManager for the reward, so they don't depend on which buttons are visible.
 */
#include "tutorial/QelTutorialCard.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/buildings/BuildingConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "tutorial/QelTutorialAndAchievementUI.h"
#include "tutorial/QelTutorialConfManager.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/RecAchArrowRoot.h"
#include "ui/windows/OpenScreen.h"

namespace QelTut {

using ::Conf::LangMappingKeys;

DESCRIBE(QelSkeletonTutorialCard, Component, Gof::IQelObserver) {
  PARTS(txtDesc);
  HANDLERS(OnDataChanged, OnClick);
}

void QelSkeletonTutorialCard::SetData(const std::shared_ptr<QelMissionData>& dt) {
  // The same mission given again is only redrawn, so the card is not added twice as its observer.
  if (dt != mData) {
    Clear();
    mData = dt;
    if (mData) mData->Observer()->AddObserver(this);
  }
  RefreshUI();
}

void QelSkeletonTutorialCard::Clear() {
  if (mData) mData->Observer()->RemoveObserver(this);
  mData = nullptr;
}

// The mission is shared and can outlive the card, so the registration has to be taken back here.
void QelSkeletonTutorialCard::onDestroy() { Clear(); }

// What is to be done. The number in the text is the count, or the level where one is enough.
static std::string goalOf(const QelTutorialConf& row) {
  // With complete_val 1 and args_2 "5" the text gets "5", a level; with complete_val 3 it gets
  // "3", a count.
  const bool isLevel = row.complete_val == 1 && !row.args_2.empty();
  return text::format(LangMappingKeys::GetStringEx(row.desc),
                      {isLevel ? row.args_2 : std::to_string(row.complete_val)});
}

void QelSkeletonTutorialCard::RefreshUI() {
  const auto row = mData ? mData->Conf() : nullptr;
  // Without a mission or its row the card keeps what it showed before, and is not hidden.
  if (!row) return;
  node().active(true);
  const bool isSide = row->type == enumText(TutorialType::Side);
  txtDesc->text(
      text::format(LangMappingKeys::GetString(isSide ? "IN_Mission_Side" : "IN_Mission_Main"),
                   {goalOf(*row), mData->progress, row->complete_val}));
}

void QelSkeletonTutorialCard::OnClick() {
  QelTutorialAndAchievementUI::Open(screenLayer())->OpenTutorial();
}

DESCRIBE(QelTutorialCard, QelSkeletonTutorialCard) {
  PARTS(txtName, iconBox, sprIcon, pfbReward, progressBar, txtProgress, btnIntro, btnClaim,
        txtIntro);
  HANDLERS(OnClick, OnIntroClick, OnClaimClick);
}

void QelTutorialCard::RefreshUI() {
  QelSkeletonTutorialCard::RefreshUI();
  const auto row = mData ? mData->Conf() : nullptr;
  if (!row) return;
  txtName->text(LangMappingKeys::GetStringEx(row->name));
  // Replaces the line just set by the skeleton, since progress has its own label and bar here.
  txtDesc->text(goalOf(*row));
  // A goal of zero gives a full bar instead of a division by zero.
  progressBar->fill(row->complete_val > 0 ? float(mData->progress) / float(row->complete_val) : 1);
  sprIcon->picture(row->icon);
  QELUtility::SetSpritePerfectScale(sprIcon, iconBox->size());
  SetRewards();
  txtProgress->text(fmt::format("{}/{}", mData->progress, row->complete_val));
  // The two buttons exclude each other, and a mission that is not completed and has no tutorial
  // shows neither.
  btnIntro->node().active(!mData->IsCompleted() && row->tutorial > 0);
  btnClaim->node().active(mData->IsCompleted());
  txtIntro->text(
      LangMappingKeys::GetString(CheckIntroAvalible() ? "NAMEQUEST_GO" : "NAMEQUEST_Running"));
}

void QelTutorialCard::SetRewards() {
  pfbReward->active(false);
  const std::vector<std::string>& rewards = mData->Conf()->Rewards();
  // Rewards come in pairs of picture and amount: four entries make two rewards, and an odd last
  // entry is left out.
  const std::size_t count = rewards.size() / 2;
  // Nodes are made only when there are too few and are kept for later missions; the loop below
  // hides the surplus.
  while (mRewardGos.size() < count) {
    mRewardGos.emplace_back(Node::instantiate(pfbReward.get(), pfbReward->parent()));
  }
  for (std::size_t i = 0; i < mRewardGos.size(); ++i) {
    mRewardGos[i]->active(i < count);
    if (i >= count) continue;
    Ref(mRewardGos[i]->find<Image>("IconDiamond"))->picture(rewards[2 * i]);
    Ref(mRewardGos[i]->find<Label>("DiamondNum"))->text(rewards[2 * i + 1]);
  }
  if (auto* const row = pfbReward->parent()->get<Grid>()) row->layout();
}

// Tells whether the player still has something to start. A Build mission for 3 with 2 counted
// gives true, and with 3 false, even if the mission is not completed yet. Missions that are
// neither Build nor Upgrade give true.
bool QelTutorialCard::CheckIntroAvalible() {
  const auto row = mData ? mData->Conf() : nullptr;
  if (!row) return false;
  if (row->category == enumText(TutCategory::Build)) {
    return QelTutorialManager::Instance()->GetBuildCount(row->TargetId()) < row->complete_val;
  }
  return !row->ContainsCategory(enumText(TutCategory::Upgrade)) ||
         GetBuildWithUpgradeNumber(*row) < row->complete_val;
}

// Those that have the level, or are on their way to it.
int QelTutorialCard::GetBuildWithUpgradeNumber(const QelTutorialConf& tCfg) {
  // Without args_2 the highest level is asked for. If args_2 is not a number the level becomes 0,
  // so that each building of the kind counts.
  int level = ::Conf::BuildingConfManager::Instance()->GetMaxLevel(QELObjectID(tCfg.TargetId()));
  if (!tCfg.args_2.empty() && !text::parse(tCfg.args_2, level)) level = 0;
  const auto buildings = QELCamera::instance()->buildSceneManager()->GetBuilding(tCfg.TargetId());
  return int(std::ranges::count_if(buildings, [level](const Ref<QELObject>& object) {
    // For level 5, buildings at 5, at 4 and at 3 with an upgrade running give 2: the upgrade
    // counts whatever level it leads to.
    return object->State() == STATE_Upgrade || object->level() >= level;
  }));
}

void QelTutorialCard::OnIntroClick() {
  // While the button says that the work is running, a click does nothing.
  if (!mData || !CheckIntroAvalible()) return;
  RecAchArrowRoot::StartIntros(mData->id);
  QelTutorialAndAchievementUI::Close();
}

void QelTutorialCard::OnClaimClick() {
  if (!mData || !mData->IsCompleted()) return;
  // Room is checked before the request is sent: with 2 empty cells and an item_num of 3 the player
  // gets the hint and the reward stays unclaimed.
  if (ItemDataManager::Instance()->EmptyCellNumber() < mData->Conf()->item_num) {
    tellPlayer(LangMappingKeys::ITEM_BagFullHint());
    return;
  }
  QelTutorialManager::Instance()->PickMision(mData);
}

}  // namespace QelTut
