/*
 * Describes the kinds of battle in one table: which screen opens, which result is shown, which
 * requests are used and which rules hold. BattleKind::of finds the row of a type, and now does the
 * same for the battle type of the session. The requests are held as function pointers, so a
 * request is made only when its function is called, with the values of that moment.
 */
#include "battle_session/BattleKinds.h"

#include "battle_session/hud/BattleUI.h"
#include "game/AtHand.h"
#include "modes/championship/ChampionshipBattleCmdCallsEvent.h"
#include "modes/player_challenges/ChallengeEvent.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"

namespace {

// Makes a default request and returns it as its base, so functions for different requests have one
// signature and fit the same field.
template <class Request, class Base>
std::shared_ptr<Base> made() {
  return std::make_shared<Request>();
}

template <class Request>
std::shared_ptr<ZVSnsEvent> filled() {
  return requestWith<Request>();
}

std::shared_ptr<ZVSnsEvent> championshipBase() {
  const auto request = requestWith<Championship::ChampionshipSaveBattleMapEvent>();
  // What is passed is the time since the start: with BattleStartTime 1000 and serverNow 1060 it is
  // 60. A clock that is behind, say at 990, gives 0 and not -10.
  request->SetStartTime(std::max(0, serverNow() - SnsGameManager::instance()->BattleStartTime));
  return request;
}

// The order is save, commands, status. A nullptr means that the kind has no such request, so a
// caller must test before the call: ofChallenge has no commands, onlyEnd nothing but the status.
constexpr BattleRequests ofAttack{filled<SaveBattleMapEvent>, made<NewBattleCmdCallsEvent>,
                                  made<ChangeStatusEvent>},
    ofChallenge{filled<Pvp::PvpSaveBattleMapEvent>, nullptr, made<ChangeStatusEvent>},
    ofWar{filled<EWarSaveBattleMapEvent>, made<NewEWarBattleCmdCallsEvent>,
          made<EWarChangeStatusEvent>},
    ofChampionship{championshipBase, made<Championship::ChampionshipBattleCmdCallsEvent>,
                   made<Championship::ChampionshipChangeStatusEvent>},
    onlyEnd{nullptr, nullptr, made<ChangeStatusEvent>};

}  // namespace

const BattleKind& BattleKind::of(Type type) {
  // Fields that a row leaves out keep the defaults of BattleKind, so changing a default there
  // changes these rows as well. Designated initializers must follow the order in which the fields
  // are declared.
  static const BattleKind all[] = {
      {.type = Type::NormalBattle,
       .screen = &BattleUI::InitAttack,
       .result = &BattleUI::ShowAttackResult,
       .requests = ofAttack,
       .canBeWorldBattle = true},
      {.type = Type::AppointBattle,
       .screen = &BattleUI::InitAttack,
       .result = &BattleUI::ShowAttackResult,
       .requests = ofAttack,
       .canBeWorldBattle = true,
       .next = Next::None},
      {.type = Type::WorldWar,
       .screen = &BattleUI::InitAttack,
       .result = &BattleUI::ShowAttackResult,
       .requests = ofAttack},
      {.type = Type::Challenge,
       .screen = &BattleUI::InitAttack,
       .result = &BattleUI::ShowAttackResult,
       .requests = ofChallenge,
       .loot = Loot::None,
       .next = Next::None,
       .isChallenge = true},
      {.type = Type::LocalBattle,
       .screen = &BattleUI::InitStage,
       .result = &BattleUI::ShowStageResult,
       .requests = onlyEnd,
       .bringsPoints = false,
       .countsAsAttack = false,
       .loot = Loot::All,
       .isStage = true,
       .sparesAllies = false,
       .next = Next::None,
       .alliesHelp = false,
       .garrison = Garrison::OfBase,
       .isLocal = true,
       .isRecorded = false},
      {.type = Type::EmpireWar,
       .screen = &BattleUI::InitEmpireWar,
       .result = &BattleUI::ShowEmpireWarResult,
       .requests = onlyEnd,
       .bringsPoints = false,
       .next = Next::FromAlliance,
       .garrison = Garrison::None,
       .isRecorded = false},
      {.type = Type::NewUnionBattle,
       .screen = &BattleUI::InitEmpireWar,
       .result = &BattleUI::ShowUnionBattleResult,
       .requests = ofWar,
       .bringsPoints = false,
       .isCopy = true,
       .sparesAllies = false,
       .next = Next::None},
      {.type = Type::Championship,
       .screen = &BattleUI::InitEmpireWar,
       .result = &BattleUI::ShowChampionshipResult,
       .requests = ofChampionship,
       .bringsPoints = false,
       .isCopy = true,
       .sparesAllies = false,
       .next = Next::None,
       .hasSeason = true},
      {.type = Type::PetBattle,
       .screen = &BattleUI::InitPetDungeon,
       .result = &BattleUI::ShowPetResult,
       .requests = ofAttack,
       .bringsPoints = false,
       .loot = Loot::None,
       .sparesAllies = false,
       .next = Next::None,
       .alliesHelp = false,
       .woundsHeroes = false,
       .isLocal = true,
       .isRecorded = false},
      {.type = Type::PetPvp,
       .screen = &BattleUI::InitPetPvp,
       .result = &BattleUI::ShowPetPvpResult,
       .requests = ofAttack,
       .bringsPoints = false,
       .countsAsAttack = false,
       .loot = Loot::None,
       .sparesAllies = false,
       .next = Next::None,
       .alliesHelp = false,
       .isLocal = true,
       .isRecorded = false},
  };
  // The search goes by type, so rows may change places, except the first: it is also the answer
  // for a type without a row.
  const auto row = std::ranges::find(all, type, &BattleKind::type);
  return row == std::end(all) ? all[0] : *row;
}

const BattleKind& BattleKind::now() {
  const SnsGameManager* const session = SnsGameManager::instance();
  // Without a session the battle counts as a normal one.
  return of(session ? session->battleType : Type::NormalBattle);
}
