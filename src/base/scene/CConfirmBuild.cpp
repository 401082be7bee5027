/*
 * Carries out six kinds of gem purchase, each a small object that keeps what is to be bought until
 * the player agrees. stillNeeded tells whether the purchase still makes sense, payDiamondCount
 * gives the price, and Confirm writes the statistics and hands the work to the building, the
 * laboratory or the scene manager. A new building and an upgrade ask the building for the price
 * each time, while the other four keep the price they were made with. Prices and levels for the
 * statistics are read before the work is done, because the work can change them. Only the start of
 * a research calls Purse::spend here.
 */
#include "base/scene/CConfirmBuild.h"

#include "base/buildings/Hut.h"
#include "base/scene/BuildSceneManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/Laboratory.h"
#include "base/training/MilitaryCamp.h"
#include "base/training/TrainingBuilding.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "game/AtHand.h"
#include "game/buildings/BarracksData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"

using Paid = StatisticsLog::PAY_DIAMOND_WHERE_LIST;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

namespace {

// Both pointers are followed unchecked, so this is for use only while the camera and the home
// base's manager exist.
BuildSceneManager& homeBase() { return *QELCamera::instance()->buildSceneManager(); }

// The level is text and may be missing: a new building passes {} because it has no earlier level
// to report.
void count(Paid paid, QELObjectID object, int gems, const std::optional<std::string>& level) {
  StatisticsLog::instance()->payDiamond(paid, enumText(object), gems, level);
}

// The unit and its level stay -1 where the deal concerns the building alone, as when an upgrade is
// finished early.
Deal dealIn(const QELBuilding& building, Where action, int unit = -1, int unitLevel = -1) {
  return {.action = action,
          .building = building.objectID,
          .uid = building.uID,
          .buildingLevel = building.level(),
          .unit = unit,
          .unitLevel = unitLevel};
}

}  // namespace

DESCRIBE(BuildSceneManager_CConfirmBuild, GemPromptBox_IConfirmUseDiamond) {}

BuildSceneManager_CConfirmBuild::BuildSceneManager_CConfirmBuild(QELBuilding* building,
                                                                 Hut* idleHut)
    : mBuilding(building), mIdleHut(idleHut) {}

// The player may have given the place up meanwhile.
bool BuildSceneManager_CConfirmBuild::stillNeeded() const { return bool(mBuilding); }

void BuildSceneManager_CConfirmBuild::Confirm() {
  const int cost = payDiamondCount();  // what takes no time has the price of its next level then
  homeBase().ConfirmBuild(mBuilding, mIdleHut);
  count(Paid::BuyGemBuilding, mBuilding->objectID, cost, {});
}

int BuildSceneManager_CConfirmBuild::payDiamondCount() const { return mBuilding->upgradeCost(); }

DESCRIBE(BuildSceneManager_CConfirmUpgrade, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

BuildSceneManager_CConfirmUpgrade::BuildSceneManager_CConfirmUpgrade(QELBuilding* building,
                                                                     Hut* idleHut)
    : mBuilding(building), mIdleHut(idleHut) {}

// An upgrade that has begun in the meantime makes the offer pointless, and so does a building that
// is gone.
bool BuildSceneManager_CConfirmUpgrade::stillNeeded() const {
  return mBuilding && mBuilding->State() != STATE_Upgrade;
}

void BuildSceneManager_CConfirmUpgrade::Confirm() {
  // Asked again here, so that a late confirmation can't start a second upgrade or follow an empty
  // reference.
  if (!stillNeeded()) return;
  // Both are read before the upgrade is confirmed. One that takes no time could already have
  // raised the level, and a step from 3 to 4 has to be counted under 3 with the price of that
  // step.
  const int cost = payDiamondCount(), level = mBuilding->level();
  homeBase().ConfirmUpgradeBulding(mIdleHut, mBuilding);
  count(Paid::UpgradeGemBuilding, mBuilding->objectID, cost, std::to_string(level));
}

int BuildSceneManager_CConfirmUpgrade::payDiamondCount() const { return mBuilding->upgradeCost(); }

DESCRIBE(BuildSceneManager_CCResearch, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

BuildSceneManager_CCResearch::BuildSceneManager_CCResearch(QELObjectID objectID, int cost,
                                                           Laboratory* lab, int id, int level)
    : mOBjectId(objectID), mCostDimond(cost), mLab(lab), mId(id), mLevel(level) {}

// The laboratory studies one thing at a time, so a research that was started while the prompt was
// open rules this one out.
bool BuildSceneManager_CCResearch::stillNeeded() const { return mLab && !mLab->isResearch(); }

void BuildSceneManager_CCResearch::Confirm() {
  // Research for gems is written down with the level that the player has, other research with the
  // next one.
  Purse::spend({RESOURCE_Diamond, mCostDimond},
               {.action = Where::Research, .unit = mOBjectId, .unitLevel = mLevel + 1});
  Purse::log({RESOURCE_Diamond, mCostDimond}, dealIn(*mLab, Where::Research, mOBjectId, mLevel));
  count(Paid::Research, mOBjectId, mCostDimond, std::to_string(mLevel));
  // Comes last, when the gems are spent and the deal is written down.
  mLab->StartResearch(mOBjectId);
}

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Upgrade, GemPromptBox_IConfirmUseDiamond) {}

BuildSceneManager_CConfirmUseDiamond_Upgrade::BuildSceneManager_CConfirmUseDiamond_Upgrade(
    int count, QELBuilding* building)
    : mCount(count), mBuilding(building) {}

// The reverse of the test for a new upgrade: there is something to finish only while the building
// is in STATE_Upgrade. If the upgrade ends by itself first, nothing is left to buy.
bool BuildSceneManager_CConfirmUseDiamond_Upgrade::stillNeeded() const {
  return mBuilding && mBuilding->State() == STATE_Upgrade;
}

void BuildSceneManager_CConfirmUseDiamond_Upgrade::Confirm() {
  // Written before CompleteUpgrade, so the level is the one the upgrade started from: finishing
  // the step from 4 to 5 is recorded with 4.
  count(Paid::AccelerateBuilding, mBuilding->objectID, mCount, std::to_string(mBuilding->level()));
  Purse::log({RESOURCE_Diamond, mCount}, dealIn(*mBuilding, Where::AccelerateUpgrade));
  mBuilding->CompleteUpgrade();
}

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Train, GemPromptBox_IConfirmUseDiamond) {}

BuildSceneManager_CConfirmUseDiamond_Train::BuildSceneManager_CConfirmUseDiamond_Train(
    int count, QELBuilding* building)
    : mCount(count), mBuilding(building) {}

// "AID_Footman-1-20|AID_Archer-2-5"
static std::string queueText(const QELBuilding& building) {
  // One entry for each kind in the queue, made of its name, the level the player has now and the
  // number still to train. An empty queue gives an empty text, which stillNeeded relies on.
  std::vector<std::string> entries;
  const auto add = [&](const auto& data) {
    if (!data) return;
    for (const auto& entry : data->trainList) {
      const int level = player().GetSoldierLevel(entry->avatar_id);
      entries.push_back(
          fmt::format("{}-{}-{}", enumText(QELObjectID(entry->avatar_id)), level, entry->mNum));
    }
  };
  // The record is tried as both kinds. A cast that doesn't fit gives null, which add passes over,
  // so a building that is neither ends up with an empty text.
  add(std::dynamic_pointer_cast<BarracksData>(building.BuildingData()));
  add(std::dynamic_pointer_cast<AlchemyData>(building.BuildingData()));
  return fmt::format("{}", fmt::join(entries, "|"));
}

// Troops also need room in the camps: without it they would wait, paid for, where they are. A
// shared queue goes on until there is none.
bool BuildSceneManager_CConfirmUseDiamond_Train::stillNeeded() const {
  const auto* school = dynamic_cast<const TrainingBuilding*>(mBuilding.get());
  // What is no TrainingBuilding, such as a spell factory, needs no room in the camps: a queue that
  // isn't empty is enough. An empty reference gets here too, since the cast of null is null.
  if (!school) return mBuilding && !queueText(*mBuilding).empty();
  const int room = MilitaryCamp::SpaceOfAll().left();
  if (!IntegratedTrainingManager::IsOn()) {
    // The building's own queue is finished as a whole, so all of it has to fit: with 20 in the
    // queue and 15 places left the answer is no.
    return school->curUnitNum() > 0 && school->curUnitNum() <= room;
  }
  const auto& queue = IntegratedTrainingManager::Instance()->Data()->trainList;
  if (queue.empty()) return false;
  // For the shared queue only the first entry has to fit. A unit that takes 5 places is refused
  // when 4 are left, even if smaller ones wait behind it, and so is one without a row in the
  // table.
  const auto row =
      Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(queue.front()->avatar_id));
  return row && row->housingSpace <= room;
}

void BuildSceneManager_CConfirmUseDiamond_Train::Confirm() {
  // Calls the log directly, since count would write the name of one object and here the whole
  // queue is the subject. The text has to be made before DoFinishNow_Train works the queue off.
  StatisticsLog::instance()->payDiamond(Paid::AccelerateArmy, queueText(*mBuilding), mCount);
  Purse::log({RESOURCE_Diamond, mCount}, dealIn(*mBuilding, Where::AccelerateArmy));
  homeBase().DoFinishNow_Train(mBuilding);
}

DESCRIBE(BuildSceneManager_CConfirmUseDiamond_Research, GemPromptBox_IConfirmUseDiamond) {}

BuildSceneManager_CConfirmUseDiamond_Research::BuildSceneManager_CConfirmUseDiamond_Research(
    int count, Laboratory* lab)
    : mCount(count), mBuilding(lab) {}

bool BuildSceneManager_CConfirmUseDiamond_Research::stillNeeded() const {
  return mBuilding && mBuilding->isResearch();
}

void BuildSceneManager_CConfirmUseDiamond_Research::Confirm() {
  // The subject and its level are taken while the research still runs; after CompleteResearch the
  // laboratory need not know them any more, and the level may have gone up.
  const auto studied = QELObjectID(mBuilding->researchID());
  const int level = player().GetSoldierLevel(studied);
  count(Paid::AccelerateResearch, studied, mCount, std::to_string(level));
  Purse::log({RESOURCE_Diamond, mCount},
             dealIn(*mBuilding, Where::AccelerateResearch, studied, level));
  mBuilding->CompleteResearch();
}
