/*
 * Runs the research of one kind of troop or spell at a time and shows it on the building. The
 * record holds what is researched and the server time at which it ends; the bar and the hint are
 * made when first needed and follow from that record. CheckResearchState picks between hint, bar
 * and completion when the building is set up, is reset or carries a research on after an upgrade.
 * While the building itself is upgraded the research rests: its end is put off first and corrected
 * afterwards.
 */
#include "base/training/Laboratory.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/units/Army.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "core/json/ServerNameAttribute.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/ProductAnim.h"
#include "game/buildings/OperateType.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "tutorial/QelTutorialManager.h"
#include "ui/above_objects/OperateHint.h"
#include "ui/above_objects/ResearchBar.h"

DESCRIBE(LaboratoryData, BuildingData) {
  FIELDS(isResearch, researchID, researchEndTime);
  MARK(isResearch, ServerNameAttribute{"is_research"});
  MARK(researchID, ServerNameAttribute{"research_id"});
  MARK(researchEndTime, ServerNameAttribute{"research_end_time"});
}

DESCRIBE(Laboratory, QELBuilding) {}

namespace {

struct Research {
  int time;  // seconds
  Resource paidWith;
};

template <class Row>
Research researchOf(const Row& row) {
  return {
      QELUtility::ConvertToSec(row.upgradeTimeDay, row.upgradeTimeHour, row.upgradeTimeMinute, 0),
      row.upgradeResource};
}

// From a level to the next; none when the tables have no such step.
std::optional<Research> researchOf(int kind, int level) {
  // Spells may start from level 0, troops from 1. For a troop the row of the present level holds
  // the time and the resource of the step to the next, so level 3 asks for row 3 and leads to 4.
  const auto id = QELObjectID(kind);
  if (isSpell(kind)) {
    const auto row = Conf::MagicConfManager::Instance()->GetUpgradeData(id, level);
    if (row && level >= 0) return researchOf(*row);
  } else if (const auto troop = Conf::AvatarConfManager::Instance()->GetConf(id)) {
    const auto& levels = troop->upgradeData;
    if (level >= 1 && level <= levels.highest()) return researchOf(*levels.level(level));
  }
  Log::error("there is no research of {} from level {}", enumText(id), level);
  return {};
}

}  // namespace

void Laboratory::Clear() {
  QELBuilding::Clear();
  if (mResearchBar) mResearchBar->Clear();
  if (mOperateHint) mOperateHint->Clear();
}

void Laboratory::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  mLaboratoryData = std::dynamic_pointer_cast<LaboratoryData>(data);
  if (!mLaboratoryData) throw std::runtime_error("the record of a laboratory is of another kind");
  mResearchID = QELObjectID(mLaboratoryData->researchID);
  CheckResearchState();
}

void Laboratory::Reset() {
  QELBuilding::Reset();
  CheckResearchState();
}

void Laboratory::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  // Until a record is set here or in Init, isResearch() answers false.
  mLaboratoryData = std::dynamic_pointer_cast<LaboratoryData>(mBuildingData);
}

void Laboratory::Upgrade() {
  if (isResearch()) {
    // The end moves by the whole length of the upgrade: an end at 1600 and an upgrade of 600
    // seconds give 2200. ContinueResearch later takes back what the upgrade did not use.
    mLaboratoryData->researchEndTime += mUpgradeTime;
    if (mResearchBar) mResearchBar->Clear();
    if (mOperateHint) mOperateHint->Clear();
  }
  QELBuilding::Upgrade();
}

void Laboratory::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  home::setAchievement(Achievement::LaboratoryLevel, mLevel);
  if (mLevel == 1) PlayerManager::instance()->UpdateRecAchievements({26}, false);
  // Comes after the base call, because CheckResearchState does nothing while the state is
  // STATE_Upgrade.
  ContinueResearch();
  QuvMusicManager::instance()->PlaySE("09-buildingFinish");
}

void Laboratory::CancelUpgrade() {
  QELBuilding::CancelUpgrade();
  ContinueResearch();
}

void Laboratory::Select() {
  QELBuilding::Select();
  if (mOperateHint) mOperateHint->Clear();
}

void Laboratory::UnSelect() {
  QELBuilding::UnSelect();
  if (mOperateHint && mLaboratoryData && !isResearch() && State() != STATE_Upgrade) {
    mOperateHint->Init(mUIYOffset, "OH_RESEARCH");
  }
}

QELBuilding::OperateList Laboratory::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  // A running research takes the upgrade off the list, so this must follow InitUpgradeCode.
  if (isResearch()) ClearOperateCodeEx(OPERATE_Upgrade);
  if (State() != STATE_Upgrade) AddOperateCode(OPERATE_Research);
  return mOps;
}

void Laboratory::StartResearch(int objectID) {
  // The step is looked up before anything changes, so a kind without a next level leaves the
  // record as it was.
  const auto research = researchOf(objectID, player().GetSoldierLevel(objectID));
  if (!research) return;
  mResearchID = QELObjectID(objectID);
  mLaboratoryData->isResearch = true;
  mLaboratoryData->researchID = objectID;
  // A research of 3600 seconds begun at 5000 ends at 8600. The end must be set before
  // ShowResearch, which reads it from the record.
  mLaboratoryData->researchEndTime = research->time + serverNow();
  Dirty(true);
  ShowResearch(research->time);
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->UpdateBuildingOperate();
}

void Laboratory::ShowResearch(int time) {
  if (!mResearchBar) mResearchBar = add<ResearchBar>();
  // The time given here is the whole length of the step, even when half of it has passed; how far
  // it has come follows from the end.
  mResearchBar->Init(mUIYOffset, mLaboratoryData->researchEndTime, time, mResearchID);
  if (auto* anim = dynamic_cast<ProductAnim*>(mAnim.get())) anim->SetProdect();
}

void Laboratory::CompleteResearch() {
  if (isResearch()) FinishResearch();
}

void Laboratory::FinishResearch() {
  PlayerData& player = ::player();
  const int kind = mLaboratoryData->researchID;
  // Read before AddSoldierLevel raises it: the step in the tables, the old material and each level
  // + 1 below count from this value.
  const int level = player.GetSoldierLevel(kind);
  // Cleared before the tables are asked, so a research whose step they lack still ends, though
  // without a new level. The list of operations below also needs the new state.
  mLaboratoryData->isResearch = false;
  Dirty(true);
  if (mResearchBar) mResearchBar->Clear();
  ShowHint();
  if (auto* anim = dynamic_cast<ProductAnim*>(mAnim.get())) anim->SetIdle();

  const Ref<BuildSceneManager> scene = BuildMgr();
  if (scene && scene->Selected() == &node()) scene->UpdateBuildingOperate();
  const auto research = researchOf(kind, level);
  if (!research) return;
  if (!isSpell(kind)) QelArmyMaterialsUtil::Instance()->FreeAvatarMaterial(kind, level);
  player.AddSoldierLevel(kind, 1);
  QelTut::QelTutorialManager::Instance()->SetResearchMission(kind, level + 1);
  // The amount is 0, since the price was paid before the start.
  Purse::log({research->paidWith, 0},
             {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::CompleteResearch,
              .building = objectID,
              .uid = uID,
              .buildingLevel = mLevel,
              .unit = mResearchID,
              .unitLevel = level + 1});
  // Units already in the scene carry a level of their own and would otherwise keep the old one.
  for (const Ref<QELAvatar>& unit : QELCamera::ActiveScene()->GetAvatarList()) {
    if (!unit || unit->objectID != kind) continue;
    unit->level(level + 1);
    if (auto* army = dynamic_cast<Army*>(unit.get())) army->LevelChange(level + 1);
  }
}

int Laboratory::researchLeftTime() const { return mResearchBar ? mResearchBar->leftTime() : 0; }

std::string Laboratory::researchLeftTimeText() const {
  return mResearchBar ? mResearchBar->timeText() : "";
}

void Laboratory::CheckResearchState() {
  if (!BuildMgr() || State() == STATE_Upgrade) return;
  if (!isResearch()) {
    ShowHint();
  } else if (serverNow() >= mLaboratoryData->researchEndTime) {
    // An end that has passed before this call, say while the player was away, is completed at
    // once.
    CompleteResearch();
  } else if (const auto research = researchOf(mResearchID, player().GetSoldierLevel(mResearchID))) {
    // The level rises only on completion, so the present level still names the step in progress
    // and its row gives the bar the whole length.
    ShowResearch(research->time);
  }
}

void Laboratory::ShowHint() {
  if (operateState() != OperateState::Static) return;
  if (!mOperateHint) mOperateHint = add<OperateHint>();
  mOperateHint->Init(mUIYOffset, "OH_RESEARCH");
}

void Laboratory::ContinueResearch() {
  if (!isResearch()) return;
  // Only the unused rest of the upgrade comes off. Take an end moved from 1600 to 2200 by an
  // upgrade that runs from 1000 to 1600: stopped at 1200 it has 400 left, so the end becomes 1800
  // and 600 seconds remain, as before the upgrade. One that ran its full time gives back 0. The
  // base class must have left updateEndTime in place.
  mLaboratoryData->researchEndTime -= std::max(mLaboratoryData->updateEndTime - serverNow(), 0);
  Dirty(true);
  CheckResearchState();
}
