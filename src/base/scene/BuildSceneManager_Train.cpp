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
#include "config/core/GameplayConfManager.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "core/QELUtility.h"
#include "core/logs/StatisticsLog.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/InstructionManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/QelTutorialManager.h"

using Paid = StatisticsLog::PAY_DIAMOND_WHERE_LIST;
using Where = StatisticsLog::USE_RESOURCE_WHERE_LIST;

namespace {

struct Price {
  Resource resource = RESOURCE_Gold;
  int cost = 0;
};

bool isSpell(int id) { return id > TMID_Begin && id < 899; }

// Of one unit, or of learning the next level.
Price priceOf(int id, int level, bool research) {
  const auto read = [research](const auto& row) {
    return research ? Price{row.upgradeResource, row.upgradeCost}
                    : Price{row.trainingResource, row.trainingCost};
  };
  const auto kind = QELObjectID(id);
  if (isSpell(id)) return read(*Conf::MagicConfManager::Instance()->GetUpgradeData(kind, level));
  const auto troop = Conf::AvatarConfManager::Instance()->GetConf(kind);
  return read(*troop->upgradeData.at(static_cast<std::size_t>(std::max(level - 1, 0))));
}

bool sharedQueue() {
  return Conf::GameplayConfManager::Instance()->GetConfField("IntegratedTraining") >= 1;
}


void wrongKind(const char* message) { ZVTools::ZVGdb::E(message); }

// Training and giving up a unit, in the log of actions and in the statistics.
void write(Where action, const QELBuilding& school, int id, int level, Price price, int amount) {
  const bool gained = amount < 0;
  StatisticsLog::instance()->useResource(action, enumText(QELObjectID(id)), price.resource,
                                         std::abs(amount), std::to_string(level), gained);
  Sns::InstructionManager::Instance()->AddTrainInstEx(
      static_cast<int>(action), school.objectID, school.uID, id, school.level(), level,
      price.resource, amount, true);
}

}  // namespace

void BuildSceneManager::PayTroop(int objectID, Resource resource, int change) {
  const int paid = ChangeResource(resource, change);
  if (!Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) return;
  SnsGlobal::instance()->SoldierDeal(objectID, player().GetSoldierLevel(objectID), resource,
                                     paid);
}

void BuildSceneManager::Train(int objectID) {
  if (!mSelected) return;
  const bool spell = isSpell(objectID);
  auto* factory = mSelected->get<AlchemyFactory>();
  auto* school = mSelected->get<TrainingBuilding>();
  if (spell && !factory) return wrongKind("selected one is not a AlchemyFactory!");
  if (!spell && !school) return wrongKind("selected one is not a barrack or darkOilFactory!");
  const int level = player().GetSoldierLevel(objectID);
  const Price price = priceOf(objectID, level, false);
  if (spell && factory->IsArmyFull(objectID, *Conf::MagicConfManager::Instance()->GetData(
                                                 QELObjectID(objectID)))) {
    return;
  }
  if (!HasEnoughResource(price.resource, -price.cost)) {
    mTrainID = QELObjectID(objectID);
    return WaitForExchange(GemEventType::Train);
  }
  spell ? factory->Train(objectID) : school->Train(objectID);
  if (spell) {
    ChangeResource(price.resource, -price.cost);
  } else {
    PayTroop(objectID, price.resource, -price.cost);
  }
  write(spell ? Where::TrainMagic : Where::TrainArmy, *SelectedBuilding(), objectID, level, price,
        price.cost);
}

// A troop gives back all of its price, a spell half.
void BuildSceneManager::CancelTrain(int objectID) {
  if (!mSelected) return;
  const bool spell = isSpell(objectID);
  auto* factory = mSelected->get<AlchemyFactory>();
  auto* school = mSelected->get<TrainingBuilding>();
  if (spell && !factory) return wrongKind("selected one is not a AlchemyFactory!");
  if (!spell && !school) return wrongKind("selected one is not a barrack or darkOilFactory!");
  if (!(spell ? factory->CancelTrain(objectID) : school->CancelTrain(objectID))) return;
  const int level = player().GetSoldierLevel(objectID);
  const Price price = priceOf(objectID, level, false);
  const int refund = spell ? price.cost / 2 : price.cost;
  if (spell) {
    ChangeResource(price.resource, refund);
  } else {
    PayTroop(objectID, price.resource, refund);
  }
  write(spell ? Where::CancelMagic : Where::CancelArmy, *SelectedBuilding(), objectID, level, price,
        -refund);
}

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
    const int free = camp->housingSpace() - camp->curHoused();
    housed += camp->curHoused();
    room += free;
    const int distance = QELUtility::Distance(birthPos, camp->OldBuildingCenter());
    Best& best = free >= space ? fitting : partly;
    if (free != 0 && distance < best.distance) best = {camp, distance};
  }
  QelTut::QelTutorialManager::Instance()->SetTrainMission(housed + space);
  const Ref<MilitaryCamp> camp = fitting.camp ? fitting.camp : partly.camp;
  const bool placed = room >= space && camp;
  if (placed) {
    const bool walks = state == TrainingBuilding_TrainState::Online;
    camp->CreateArmy(objectID, walks ? birthPos : camp->GetPatrolPosition());
  }
  InitMilitaryCampHint();
  constexpr int footmenTrained = 14;
  if (placed && objectID == AID_Footman) home::addToAchievement(footmenTrained, 1);
  return placed;
}

void BuildSceneManager::FinishNow_Train(QELBuilding* building) {
  if (!mSelected) return;
  if (!building) return wrongKind("error: this in not a currBuilding!!!");
  int gems = 0;
  if (const auto* factory = dynamic_cast<AlchemyFactory*>(building)) {
    gems = QELUtility::ConvertTrainTimeToGem(factory->totalTime());
  } else if (const auto* school = dynamic_cast<TrainingBuilding*>(building)) {
    gems = sharedQueue() ? QELUtility::ConvertTrainTimeToGemEx(
                               IntegratedTrainingManager::Instance()->GetCampQueueTrainTime())
                         : QELUtility::ConvertTrainTimeToGem(school->totalTime());
  }
  if (mPlayerData->GetGem() < gems) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(std::make_shared<CConfirmUseDiamond_Train>(gems, building));
}

void BuildSceneManager::DoFinishNow_Train(QELBuilding* building) {
  if (auto* school = dynamic_cast<TrainingBuilding*>(building)) {
    if (sharedQueue()) {
      if (mTrainUi) mTrainUi->DoFinishNow_Train();
      return;
    }
    school->TrainFinishNow();
    QuvGameManager::instance()->realTrainUI->OnCompleteTrain(school);
  } else if (auto* factory = dynamic_cast<AlchemyFactory*>(building)) {
    if (sharedQueue()) {
      if (const auto panel = std::exchange(mMagicUi, nullptr)) panel->DoFinishNow_Train();
      return;
    }
    factory->TrainFinishNow();
    QuvGameManager::instance()->magicTrainUI->OnCompleteTrain(factory);
  }
}

void BuildSceneManager::SetTrainExchangeResDlg(QuvUI::IntegratedTrainingUI* ui, int objectID) {
  mTrainUi = ui;
  mTrainID = QELObjectID(objectID);
  WaitForExchange(GemEventType::Train);
}

void BuildSceneManager::SetTrainExchangeResDlg(MagicTrainingUI* ui, int objectID) {
  mMagicUi = ui;
  mTrainID = QELObjectID(objectID);
  WaitForExchange(GemEventType::Train);
}

void BuildSceneManager::Research(int objectID) {
  if (!mSelected) return;
  auto* lab = mSelected->get<Laboratory>();
  if (!lab) return wrongKind("selected one is not a Lab!");
  const int level = player().GetSoldierLevel(objectID);
  const auto [resource, cost] = priceOf(objectID, level, true);
  const auto kind = QELObjectID(objectID);
  if (!HasEnoughResource(resource, -cost)) {
    mTrainID = kind;
    return WaitForExchange(GemEventType::Research);
  }
  if (resource == RESOURCE_Diamond) {
    return QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
        std::make_shared<CCResearch>(kind, cost, lab, objectID, level),
        Conf::LangMappingKeys::GetString("WM_USEDIAMOND"), false);
  }
  const int paid = ChangeResource(resource, -cost);
  if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->ResearchDeal(objectID, level, resource, paid);
  }
  StatisticsLog::instance()->useResource(Where::Research, enumText(kind), resource, cost,
                                         std::to_string(level + 1));
  Sns::InstructionManager::Instance()->AddResearchInstEx(static_cast<int>(Where::Research),
                                                         lab->objectID, lab->uID, objectID,
                                                         lab->level(), level + 1, resource, cost);
  lab->StartResearch(objectID);
}

void BuildSceneManager::FinishNow_Research() {
  if (!mSelected) return;
  auto* lab = mSelected->get<Laboratory>();
  if (!lab) return wrongKind("error: this is not a laboratory!!!");
  const int gems = QELUtility::ConvertTimeToGem(lab->researchLeftTime());
  if (mPlayerData->GetGem() < gems) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(std::make_shared<CConfirmUseDiamond_Research>(gems, lab));
}

// The state of a hero in the shrine; none for one that does not recover there.
static std::shared_ptr<HeroState> recovering(const Ref<Shrine>& shrine, int hero) {
  if (!shrine) {
    wrongKind("error: this is not a shrine!!!");
    return nullptr;
  }
  return shrine->heroStateDict().get(QELObjectID(hero));
}

void BuildSceneManager::RecoverHeroHP(int objectID) {
  const auto state = recovering(shrine(), objectID);
  if (!state) return;
  const int gems = QELUtility::ConvertTrainTimeToGem(state->recoverTime());
  if (mPlayerData->GetGem() < gems) return QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  ChangeResource(RESOURCE_Diamond, -gems);
  StatisticsLog::instance()->payDiamond(Paid::RecoverHeroHP, enumText(QELObjectID(objectID)), gems);
  Sns::InstructionManager::Instance()->AddTrainInstEx(
      static_cast<int>(Where::RecoveryHero), shrine()->objectID, shrine()->uID, objectID, -1,
      state->recoverTime(), RESOURCE_Diamond, gems, true);
  shrine()->CompleteRecoverHero(objectID);
}

void BuildSceneManager::RecoverHeroHPByItem(int objectID) {
  const auto& potions = Conf::ItemConfManager::Instance()->cnf_item_alchemies;
  if (!recovering(shrine(), objectID) || potions.empty()) return;
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(potions.front()->item_code);
  if (!item) return;
  shrine()->RecoverHeroSomeTime(objectID, potions.front()->recoverTime);
  const auto request = std::make_shared<InvUseItemEvent>();
  request->setTargetAndGuid(InvUseItemEvent::ToWhat::Hero, objectID, item->item_guid);
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void BuildSceneManager::RecoverHeroHPByVipItem(int objectID) {
  if (!recovering(shrine(), objectID)) return;
  const auto request = std::make_shared<VipHeroRecoveryEvent>();
  request->setData(objectID);
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void BuildSceneManager::DestroyArmy(int objectID) {
  const auto shared = IntegratedTrainingManager::Instance()->Data();
  if (QuvData::IntegratedCampManager::Instance()->IsReleased()) {
    if (shared) shared->RemoveArmyDataFromCamp(objectID);
    return;
  }
  const auto camps = militaryCampList();
  std::ranges::any_of(camps, [&](const auto& camp) { return camp->DestroyArmy(objectID); });
  for (const Ref<MilitaryCamp>& camp : camps) camp->full(false);
  if (shared) shared->CalculateSoldierSpaces();
}

void BuildSceneManager::DestoryMagic(int objectID) {
  if (const auto factory = alchemyFactory()) factory->DestroyMagic(objectID);
}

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
    EmpireCastle::mMilitaryBuf->push_back(data);
  }
}

void BuildSceneManager::BoardcastMoreSpaceToBarracks() {
  for (const auto& [uid, object] : ObjectDict(mDictOther)) {
    auto* school = dynamic_cast<TrainingBuilding*>(object.get());
    if (school) school->CheckTrainBuffer();
  }
}

template <class T>
Ref<T> BuildSceneManager::Highest(int objectID) const {
  Ref<QELObject> best;
  for (const auto& [uid, object] : mDictOther) {
    if (!object || object->objectID != objectID) continue;
    if (object->level() > (best ? best->level() : 0)) best = object;
  }
  return dynamic_cast<T*>(best.get());
}

Ref<Barracks> BuildSceneManager::GetHighestLevelBarrack() { return Highest<Barracks>(BID_Barracks); }

Ref<AlchemyFactory> BuildSceneManager::GetHighestLevelAlchemyFactory() {
  return Highest<AlchemyFactory>(BID_AlchemyFactory);
}

Ref<::DarkOilFactory> BuildSceneManager::GetHighestLevelDarkOilFactory() {
  return Highest<::DarkOilFactory>(BID_DarkOilFactory);
}
