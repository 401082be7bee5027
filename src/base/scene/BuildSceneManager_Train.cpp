// Troops, spells, research and heroes: what they cost, and where troops go.
#include "api/items/InvUseItemEvent.h"
#include "api/player/GetVipDataEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/CConfirmBuild.h"
#include "base/scene/HomeBase.h"
#include "base/training/AlchemyFactory.h"
#include "base/training/Barracks.h"
#include "base/training/DarkOilFactory.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/Laboratory.h"
#include "base/training/MilitaryCamp.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/IntegratedTrainingUI.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "base_ui/training/TrainingUI.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "tutorial/QelTutorialManager.h"

using Paid = StatisticsLog::PAY_DIAMOND_WHERE_LIST;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

namespace {

// Of one unit at a level, or of learning the next one; none when the table has no such row.
std::optional<Price> priceOf(int id, int level, bool research) {
  // The same row holds both prices; research picks which pair of columns is read.
  const auto read = [research](const auto& row) {
    return research ? Price{row.upgradeResource, row.upgradeCost}
                    : Price{row.trainingResource, row.trainingCost};
  };
  const auto kind = QELObjectID(id);
  if (isSpell(id)) {
    const auto row = Conf::MagicConfManager::Instance()->GetUpgradeData(kind, level);
    const int levels = Conf::MagicConfManager::Instance()->GetMaxLevel(kind);
    // Research needs a level above the current one, so a spell at its highest level can be trained
    // but has no price for learning.
    if (row && level >= 1 && (!research || level < levels)) return read(*row);
  } else {
    const auto troop = Conf::AvatarConfManager::Instance()->GetConf(kind);
    // Zero for an unknown troop, which the next condition turns away. With 6 as the highest, level
    // 6 can be trained but not researched.
    const int highest = troop ? troop->upgradeData.highest() : 0;
    // A level that the table has lost counts as its last; there is no step beyond that.
    if (level >= 1 && highest > 0 && (!research || level < highest)) {
      return read(*troop->upgradeData.level(level));
    }
  }
  // Callers take the empty result as a refusal and stop before anything is charged or started.
  Log::error("{} has no price at level {}; nothing is {}.", enumText(kind), level,
             research ? "learned" : "trained");
  return {};
}

// The level is passed in because its meaning differs: training logs the current one, research the
// one being learned.
Deal dealOf(Where action, const QELBuilding& school, int id, int level) {
  return {.action = action,
          .building = school.objectID,
          .uid = school.uID,
          .buildingLevel = school.level(),
          .unit = id,
          .unitLevel = level};
}

// False while the window of another building still closes and takes taps.
bool teaches(bool spell, const AlchemyFactory* factory, const TrainingBuilding* school) {
  // A spell needs a factory and a troop a training building; the other pointer may well be null.
  // Callers rely on this before they use the matching one.
  if (spell ? factory != nullptr : school != nullptr) return true;
  ZVTools::ZVGdb::E(spell ? "selected one is not a AlchemyFactory!"
                          : "selected one is not a barrack or darkOilFactory!");
  return false;
}

}  // namespace

// Orders one unit in the selected building. ResumeTraining comes back through the training windows
// after an exchange, so all checks run on each call.
void BuildSceneManager::Train(int objectID) {
  if (!mSelected) return;
  const bool spell = isSpell(objectID);
  auto* factory = mSelected->get<AlchemyFactory>();
  auto* school = mSelected->get<TrainingBuilding>();
  if (!teaches(spell, factory, school)) return;
  const int level = player().GetSoldierLevel(objectID);
  const std::optional<Price> price = priceOf(objectID, level, false);
  if (!price) return;
  // Asked before the price, so that no gems are offered for a spell that has no place in the
  // factory.
  if (spell && factory->IsArmyFull(
                   objectID, *Conf::MagicConfManager::Instance()->GetData(QELObjectID(objectID)))) {
    return;
  }
  if (!HasEnoughResource(*price)) {
    // Set after the failed check, which has just cleared it.
    mTrainID = QELObjectID(objectID);
    return WaitForExchange(GemEventType::Train);
  }
  spell ? factory->Train(objectID) : school->Train(objectID);
  Purse::pay(*price, dealOf(spell ? Where::TrainMagic : Where::TrainArmy, *SelectedBuilding(),
                            objectID, level));
}

// A troop gives back all of its price, a spell half.
void BuildSceneManager::CancelTrain(int objectID) {
  if (!mSelected) return;
  const bool spell = isSpell(objectID);
  auto* factory = mSelected->get<AlchemyFactory>();
  auto* school = mSelected->get<TrainingBuilding>();
  if (!teaches(spell, factory, school)) return;
  // The refund follows the level of today, not the one at which the unit was ordered.
  const int level = player().GetSoldierLevel(objectID);
  const std::optional<Price> price = priceOf(objectID, level, false);
  // Gives nothing back unless the building really removed the unit from its queue.
  if (!price || !(spell ? factory->CancelTrain(objectID) : school->CancelTrain(objectID))) return;
  Purse::earn(
      {price->resource, spell ? price->amount / 2 : price->amount},
      dealOf(spell ? Where::CancelMagic : Where::CancelArmy, *SelectedBuilding(), objectID, level));
}

// Houses a finished unit in a camp and returns whether that worked. On false no unit has been
// created, and the caller still has to keep it.
bool BuildSceneManager::CompleteTrain(int objectID, const MapPos& birthPos,
                                      TrainingBuilding_TrainState state) {
  const auto camps = militaryCampList();
  if (camps.empty()) {
    ZVTools::ZVGdb::W("No military camp is found in the scene!!!");
    return false;
  }
  const int space =
      Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(objectID))->housingSpace;
  int housed = 0, room = 0;
  // The nearest with room for it; or else the nearest with any, which then holds a little more.
  struct Best {
    Ref<MilitaryCamp> camp;
    int distance = std::numeric_limits<int>::max();
  } fitting, partly;
  for (const Ref<MilitaryCamp>& camp : camps) {
    // A camp that holds more than its space gives a negative number. That lowers the sum in room,
    // so one overfilled camp uses up space of the others.
    const int free = camp->housingSpace() - camp->curHoused();
    housed += camp->curHoused();
    room += free;
    const int distance = QELUtility::Distance(birthPos, camp->OldBuildingCenter());
    // A reference to one of the two candidates, so the line below updates that one alone. At equal
    // distance the earlier camp stays.
    Best& best = free >= space ? fitting : partly;
    if (free != 0 && distance < best.distance) best = {camp, distance};
  }
  // The new unit is counted in already.
  QelTut::QelTutorialManager::Instance()->SetTrainMission(housed + space);
  const Ref<MilitaryCamp> camp = fitting.camp ? fitting.camp : partly.camp;
  // The total decides, not the single camp. For a unit of 5, camps with 2 and 3 free have room
  // together; the nearer takes it and holds more than its space. With 2 and 2 free it is refused.
  const bool placed = room >= space && camp;
  if (placed) {
    // A unit finished while the player is there walks from its building; in other states it
    // appears at a patrol position in the camp.
    const bool walks = state == TrainingBuilding_TrainState::Online;
    camp->CreateArmy(objectID, walks ? birthPos : camp->GetPatrolPosition());
  }
  // Refreshed after a refusal too, since full camps are what the player should see then.
  InitMilitaryCampHint();
  if (placed && objectID == AID_Footman) home::addToAchievement(Achievement::FootmenTrained, 1);
  return placed;
}

// Works out the gems for the remaining time and asks the player. Nothing is paid or finished here;
// the confirmation object gets the gems and the building.
void BuildSceneManager::FinishNow_Train(QELBuilding* building) {
  if (!mSelected) return;
  if (!building) return Log::error("error: this in not a currBuilding!!!");
  int gems = 0;
  if (const auto* factory = dynamic_cast<AlchemyFactory*>(building)) {
    gems = QELUtility::ConvertTrainTimeToGem(factory->totalTime());
  } else if (const auto* school = dynamic_cast<TrainingBuilding*>(building)) {
    // With shared training the time is that of the common camp queue, not of this building, and it
    // has its own conversion to gems.
    gems = IntegratedTrainingManager::IsOn()
               ? QELUtility::ConvertTrainTimeToGemEx(
                     IntegratedTrainingManager::Instance()->GetCampQueueTrainTime())
               : QELUtility::ConvertTrainTimeToGem(school->totalTime());
  }
  // Without enough gems the shop opens in place of the question.
  if (mPlayerData->GetGem() < gems) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<CConfirmUseDiamond_Train>(gems, building));
}

// Finishes the queue without looking at gems, so payment is up to the caller. The training window
// is told after the queue has been finished.
void BuildSceneManager::DoFinishNow_Train(QELBuilding* building) {
  if (auto* school = dynamic_cast<TrainingBuilding*>(building)) {
    // Shared training replaces the queue for troops alone; spells go on through their factory
    // below.
    if (IntegratedTrainingManager::IsOn()) {
      return IntegratedTrainingManager::Instance()->TrainFinishNow();
    }
    school->TrainFinishNow();
    QuvGameManager::instance()->realTrainUI->OnCompleteTrain(school);
  } else if (auto* factory = dynamic_cast<AlchemyFactory*>(building)) {
    factory->TrainFinishNow();
    QuvGameManager::instance()->magicTrainUI->OnCompleteTrain(factory);
  }
}

// For the shared window, which checks the price itself. Call it after HasEnoughResource has
// returned false, since that check clears the unit and event stored here. ResumeTraining then
// hands the order back to this window.
void BuildSceneManager::SetTrainExchangeResDlg(QuvUI::IntegratedTrainingUI* ui, int objectID) {
  mTrainUi = ui;
  mTrainID = QELObjectID(objectID);
  WaitForExchange(GemEventType::Train);
}

// The same for spells. ResumeTraining uses this window while shared training is on and otherwise
// takes the ordinary one.
void BuildSceneManager::SetTrainExchangeResDlg(MagicTrainingUI* ui, int objectID) {
  mMagicUi = ui;
  mTrainID = QELObjectID(objectID);
  WaitForExchange(GemEventType::Train);
}

// Starts learning the next level in the selected laboratory. It is also the way back after an
// exchange, so selection, level and price are all read anew.
void BuildSceneManager::Research(int objectID) {
  if (!mSelected) return;
  auto* lab = mSelected->get<Laboratory>();
  if (!lab) return Log::error("selected one is not a Lab!");
  if (lab->isResearch()) return;  // another one has begun while gems were exchanged
  const int level = player().GetSoldierLevel(objectID);
  // Empty at the highest level, so research ends here for a unit that has nothing left to learn.
  const std::optional<Price> price = priceOf(objectID, level, true);
  if (!price) return;
  const auto kind = QELObjectID(objectID);
  if (!HasEnoughResource(*price)) {
    mTrainID = kind;
    return WaitForExchange(GemEventType::Research);
  }
  // A price in gems is put to the player first. Returning here keeps the payment and the start
  // below from happening before the answer.
  if (price->resource == RESOURCE_Diamond) {
    return QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
        std::make_shared<CCResearch>(kind, price->amount, lab, objectID, level),
        Conf::LangMappingKeys::WM_USEDIAMOND(), false);
  }
  // The deal names the level being learned: from level 3 it logs 4.
  Purse::pay(*price, dealOf(Where::Research, *lab, objectID, level + 1));
  lab->StartResearch(objectID);
}

// Asks for the gems in the same way as FinishNow_Train, but from the time left for research and
// with the general conversion.
void BuildSceneManager::FinishNow_Research() {
  if (!mSelected) return;
  auto* lab = mSelected->get<Laboratory>();
  if (!lab) return Log::error("error: this is not a laboratory!!!");
  const int gems = QELUtility::ConvertTimeToGem(lab->researchLeftTime());
  if (mPlayerData->GetGem() < gems) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<CConfirmUseDiamond_Research>(gems, lab));
}

// The state of a hero in the shrine; none for one that does not recover there.
static std::shared_ptr<HeroState> recovering(const Ref<Shrine>& shrine, int hero) {
  if (!shrine) {
    Log::error("error: this is not a shrine!!!");
    return nullptr;
  }
  const auto state = shrine->heroStateDict().get(QELObjectID(hero));
  // A hero without a state and a healthy one both give null, so callers need a single check.
  return state && !state->isHealth() ? state : nullptr;
}

// Pays and heals at once, with no question in between, unlike the other ways of finishing early.
void BuildSceneManager::RecoverHeroHP(int objectID) {
  const auto state = recovering(shrine(), objectID);
  if (!state) return;
  const int gems = QELUtility::ConvertTrainTimeToGem(state->recoverTime());
  if (mPlayerData->GetGem() < gems) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  ChangeResource(RESOURCE_Diamond, -gems);
  StatisticsLog::instance()->payDiamond(Paid::RecoverHeroHP, enumText(QELObjectID(objectID)), gems);
  // The unitLevel of this entry carries the recovery time, not a level. It is read before the hero
  // is healed below.
  Purse::log({RESOURCE_Diamond, gems}, {.action = Where::RecoveryHero,
                                        .building = shrine()->objectID,
                                        .uid = shrine()->uID,
                                        .unit = objectID,
                                        .unitLevel = state->recoverTime()});
  shrine()->CompleteRecoverHero(objectID);
}

// Uses the first potion in the table, and does nothing if the player owns none of that kind. The
// item is named to the backend by its guid.
void BuildSceneManager::RecoverHeroHPByItem(int objectID) {
  const auto& potions = Conf::ItemConfManager::Instance()->cnf_item_alchemies;
  if (!recovering(shrine(), objectID) || potions.empty()) return;
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(potions.front()->item_code);
  if (!item) return;
  const auto request = std::make_shared<InvUseItemEvent>();
  request->setTargetAndGuid(InvUseItemEvent::ToWhat::Hero, objectID, item->item_guid);
  // The recovery time is copied into the callback now, so the reply does not depend on the table.
  askBackend(this, request, [this, objectID, time = potions.front()->recoverTime](const auto&) {
    // Asked again because the hero may have recovered, or the shrine gone, before the reply came.
    if (recovering(shrine(), objectID)) shrine()->RecoverHeroSomeTime(objectID, time);
  });
}

// Sends the request for a hero that is still recovering; no gems or potions are spent here.
void BuildSceneManager::RecoverHeroHPByVipItem(int objectID) {
  if (!recovering(shrine(), objectID)) return;
  const auto request = std::make_shared<VipHeroRecoveryEvent>();
  request->setData(objectID);
  askBackend(this, request, [](const auto& recovered) { recovered->getData(); });
}

// Removes one unit. When IsReleased() is true, the shared data is the one place changed and the
// camps are left alone.
void BuildSceneManager::DestroyArmy(int objectID) {
  const auto shared = IntegratedTrainingManager::Instance()->Data();
  if (QuvData::IntegratedCampManager::Instance()->IsReleased()) {
    if (shared) shared->RemoveArmyDataFromCamp(objectID);
    return;
  }
  const auto camps = militaryCampList();
  // Stops at the first camp that gives up the unit; going on would take one from other camps too.
  std::ranges::any_of(camps, [&](const auto& camp) { return camp->DestroyArmy(objectID); });
  for (const Ref<MilitaryCamp>& camp : camps) camp->full(false);
  // Comes after the removal, so that the shared spaces are counted without the unit.
  if (shared) shared->CalculateSoldierSpaces();
}

void BuildSceneManager::DestoryMagic(int objectID) {
  if (const auto factory = alchemyFactory()) factory->DestroyMagic(objectID);
}

// Returns the first camp in the list that accepts, and leaves the later ones unasked; null when
// none does.
Ref<MilitaryCamp> BuildSceneManager::PredeletedArmy(int objectID) {
  for (const Ref<MilitaryCamp>& camp : militaryCampList()) {
    if (camp->PreDestroyArmy(objectID)) return camp;
  }
  return nullptr;
}

void BuildSceneManager::RecvDonatedArmy(const std::shared_ptr<ArmyData>& data) {
  if (const auto castle = empireCastle()) {
    castle->GetArmy(data);
  } else {
    // Without a castle the donated troops wait in the castle class's own buffer instead of being
    // lost.
    EmpireCastle::mMilitaryBuf->push_back(data);
  }
}

void BuildSceneManager::BoardcastMoreSpaceToBarracks() {
  // Runs over a copy, so that a building may change mDictOther while it handles its buffer.
  for (const auto& [uid, object] : ObjectDict(mDictOther)) {
    auto* school = dynamic_cast<TrainingBuilding*>(object.get());
    if (school) school->CheckTrainBuffer();
  }
}

// Finds the object of this id with the highest level, starting from 0, so one at level 0 is not
// returned. Of the levels 0, 3, 5 and 5 the 5 met first wins. The result is null when there is
// none or when it is not a T.
template <class T>
Ref<T> BuildSceneManager::Highest(int objectID) const {
  Ref<QELObject> best;
  for (const auto& [uid, object] : mDictOther) {
    if (!object || object->objectID != objectID) continue;
    if (object->level() > (best ? best->level() : 0)) best = object;
  }
  return dynamic_cast<T*>(best.get());
}

// Null while there is no barracks above level 0; the two methods below behave alike for their
// buildings.
Ref<Barracks> BuildSceneManager::GetHighestLevelBarrack() {
  return Highest<Barracks>(BID_Barracks);
}

Ref<AlchemyFactory> BuildSceneManager::GetHighestLevelAlchemyFactory() {
  return Highest<AlchemyFactory>(BID_AlchemyFactory);
}

Ref<::DarkOilFactory> BuildSceneManager::GetHighestLevelDarkOilFactory() {
  return Highest<::DarkOilFactory>(BID_DarkOilFactory);
}
