#include "battle_session/scenes/HighLimitSceneManger.h"

#include "base/EmpireCastleStateMachine.h"
#include "battle/defences/Defence.h"
#include "battle/defences/DefenceStateMachine.h"
#include "battle/magic/DefensePostStateMachine.h"
#include "battle/magic/RallyPointStateMachine.h"
#include "battle/units/ArmyStateMachine_BattleMode.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/Hero.h"
#include "battle/units/HeroStateMachine.h"
#include "battle/units/NPCStateMachine.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "engine/object/Node.h"
#include "game/BuildingStateMachine.h"
#include "game/MessageRouter.h"
#include "game/PlayerData.h"
#include "pets/PetStateMachine_BattleMode.h"

DESCRIBE(HighLimitSceneManger, SceneManager) {}

void HighLimitSceneManger::Enter() { NOT_BUILT(); }

void HighLimitSceneManger::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::LateOnCreate() { NOT_BUILT(); }

void HighLimitSceneManger::AttachStateMachine(QELObject* object) {
  const int id = object->objectID;
  if (id > TMID_Begin && id < TMID_End) return;  // spells have none
  if (id > HID_Begin && id < HID_End) return AttachHeroMachine(object);
  QELStateMachine* machine = nullptr;
  bool starts = false;
  if (id == AID_Farmer || id == AID_Worker) {
    machine = object->add<NPCStateMachine>();
  } else if (id >= AID_Footman && id < AID_Footman + PlayerData::SoliderTypeCount) {
    machine = object->add<ArmyStateMachine_BattleMode>();
    starts = true;
  } else if (id >= 4000 && id < 5000) {
    machine = object->add<PetStateMachine_BattleMode>();
    starts = true;
  } else if (dynamic_cast<Defence*>(object)) {
    machine = object->add<DefenceStateMachine>();
  } else if (id == BID_RallyPoint) {
    machine = object->add<RallyPointStateMachine>();
  } else if (id == BID_DefensePost) {
    machine = object->add<DefensePostStateMachine>();
  } else if (id == BID_EmpireCastle) {
    machine = object->add<EmpireCastleStateMachine>();
  } else {
    machine = object->add<BuildingStateMachine>();
  }
  object->SetStateMachine(machine);
  if (starts) Start(*object);
}

// Defending heroes stroll until their post or rally point lets them fight.
void HighLimitSceneManger::AttachHeroMachine(QELObject* object) {
  auto* hero = dynamic_cast<Hero*>(object);
  if (!hero) return;
  hero->ClearOldState();
  const bool fights = hero->friend_() || dynamic_cast<ReplaySceneManager*>(this);
  QELStateMachine* machine = fights ? static_cast<QELStateMachine*>(hero->add<HeroStateMachine>())
                                    : hero->add<ArmyStateMachine_BuildMode>();
  hero->SetStateMachine(machine);
  if (hero->friend_()) Start(*hero);
}

void HighLimitSceneManger::Start(const QELObject& object) {
  if (mBattleEnd) return;
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, object.uID, object.uID, 0);
}

void HighLimitSceneManger::Exit() { NOT_BUILT(); }

void HighLimitSceneManger::onStep() { NOT_BUILT(); }

void HighLimitSceneManger::AddFollowPet(const std::shared_ptr<QelPet::PetData>& /*pet*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::FixedUpdateFollowPets() { NOT_BUILT(); }

void HighLimitSceneManger::AddBattlePetCount() { NOT_BUILT(); }

void HighLimitSceneManger::StartBattle() { NOT_BUILT(); }

void HighLimitSceneManger::EndBattle() { NOT_BUILT(); }

void HighLimitSceneManger::ObjectDestroyed(QELObject* /*obj*/) { NOT_BUILT(); }

std::shared_ptr<HeroData> HighLimitSceneManger::GetBattleHeroData(QELObjectID /*hid*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::RecordData(const std::shared_ptr<AvatarData>& /*data*/) { NOT_BUILT(); }

int HighLimitSceneManger::GetBattleAvatarLevel(QELObjectID /*id*/) { NOT_BUILT(); }

void HighLimitSceneManger::RemoveArmyFromBuildScene(const std::shared_ptr<AvatarData>& /*data*/) {
  NOT_BUILT();
}

void HighLimitSceneManger::RushToBattleField(const Action& /*done*/) { NOT_BUILT(); }

bool HighLimitSceneManger::RecordBirthPosition(Vec3 /*hitPos*/) { NOT_BUILT(); }

void HighLimitSceneManger::CalculateArmyCount() { NOT_BUILT(); }

void HighLimitSceneManger::CheckAliveArmy() { NOT_BUILT(); }

void HighLimitSceneManger::SubtractionAliveCont(Army* /*army*/) { NOT_BUILT(); }

void HighLimitSceneManger::SetBattleBuildTotalDestroy() { NOT_BUILT(); }

void HighLimitSceneManger::SetDefenseAdditions() { NOT_BUILT(); }

void HighLimitSceneManger::UpdateAI() {
  for (const ObjectDict* dict : {&mDictEnemyArmy, &mDictBattleEnemyArmy}) {
    for (const auto& [uid, unit] : *dict) {
      if (!unit || unit->State() != STATE_Seek) continue;
      MessageRouter::instance()->SendSetStateMessage(STATE_Seek, unit->uID, unit->uID, 0);
    }
  }
}

void HighLimitSceneManger::UpdateSameLineAI(QelPet::UIQelPet* /*pet*/) { NOT_BUILT(); }

void HighLimitSceneManger::UpdateDictAI(const ObjectDict& /*dict*/, QelPet::UIQelPet* /*pet*/) {
  NOT_BUILT();
}

std::vector<Ref<QelPet::UIQelPet>> HighLimitSceneManger::GetBattlePets(bool /*friendly*/) {
  NOT_BUILT();
}

Ref<QelPet::UIQelPet> HighLimitSceneManger::GetMinCdPet(bool /*friendly*/) { NOT_BUILT(); }

Ref<QELAvatar> HighLimitSceneManger::GetWeakestTarget(bool /*friendly*/,
                                                      const Conf::RangeDataConf* /*excluded*/) {
  NOT_BUILT();
}

int HighLimitSceneManger::score() const { NOT_BUILT(); }

int HighLimitSceneManger::overallDamageRatio() const { NOT_BUILT(); }

std::vector<std::vector<int>> HighLimitSceneManger::BattleMapNodes() const { NOT_BUILT(); }

void HighLimitSceneManger::MagicHero(Hero* /*hero*/) { NOT_BUILT(); }

void HighLimitSceneManger::ClearFollowPets() { NOT_BUILT(); }

void HighLimitSceneManger::ClearArmies(const ObjectDict& /*dict*/) { NOT_BUILT(); }
