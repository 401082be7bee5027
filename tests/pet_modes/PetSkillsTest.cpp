// Each pet has a skill of its own. Here all of them are seen in duels of four against four, of whom
// one waits until another has fallen; and the records of these duels show the same again.
#include <gtest/gtest.h>

#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "engine/time/Clock.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetPvpReplayLogData.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "tests/api/RunningGame.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace {

using namespace QelPet;
using Ids = std::vector<std::string>;

std::shared_ptr<PlayerPetPvpData> sideOf(const std::string& name, const Ids& pets, int level) {
  const auto side = std::make_shared<PlayerPetPvpData>();
  side->info = std::make_shared<PlayerInfo>();
  side->info->nickname = name;
  side->pet_list = std::make_shared<std::vector<std::shared_ptr<PetItem>>>();
  side->pet_battle_list = std::make_shared<std::vector<std::shared_ptr<BattlePet>>>();
  for (const std::string& id : pets) {
    const auto& item = side->pet_list->emplace_back(std::make_shared<PetItem>());
    item->pet_id = id;
    item->pet_level = level;
    side->pet_battle_list->push_back(
        std::make_shared<BattlePet>(BattlePet{id, int(side->pet_list->size())}));
  }
  return side;
}

HighLimitSceneManger& arena() { return *QELCamera::ActiveScene<HighLimitSceneManger>(); }

// The hit points of everybody who lives, by number.
std::map<int, int> field() {
  std::map<int, int> points;
  for (const bool own : {true, false}) {
    for (const auto& pet : arena().GetBattlePets(own)) {
      if (pet->IsAlive()) points[pet->uID] = pet->curHP();
    }
  }
  return points;
}

// To a blow: one may fall a step earlier in the record.
bool alike(const std::map<int, int>& lived, const std::map<int, int>& shown) {
  constexpr int blow = 60;
  return std::ranges::equal(lived, shown, [](const auto& one, const auto& other) {
    return one.first == other.first && std::abs(one.second - other.second) <= blow;
  });
}

bool isOver() {
  const auto stands = [](const auto& pet) { return pet->IsAlive() && !pet->Data()->IsDummy(); };
  return std::ranges::none_of(arena().GetBattlePets(true), stands) ||
         std::ranges::none_of(arena().GetBattlePets(false), stands);
}

void begin(const std::shared_ptr<PlayerPetPvpData>& own,
           const std::shared_ptr<PlayerPetPvpData>& other) {
  PetManager& pets = *PetManager::Instance();
  pets.EnterPvp();
  pets.SetPlayerPetPvpData(own, true);
  pets.SetPlayerPetPvpData(other, false);
  const auto battle = PlayerManager::instance()->battleData;
  battle->BattlePets(own->PvpBattlePets());
  battle->OppoPets(other->PvpBattlePets());
  SnsGameManager::instance()->battleType = SnsGameManager::BattleType::PetPvp;
  CloudFadeUI::instance()->animEndDelegate = {Owner::always(),
                                              [] { QuvGameManager::instance()->BuildToPetPvp(); }};
  CloudFadeUI::instance()->FadeIn();
}

// As a player taps the card of the skill once it helps.
void useSkills(const std::vector<std::shared_ptr<PetData>>& pets) {
  for (const auto& pet : pets) {
    const bool strikes = pet->UiPet() && pet->UiPet()->State() == STATE_Attack;
    if (strikes && pet->CanSkill() && pet->CanUseSkill() && pet->CanAutoTriggerSkill())
      pet->UseSkill();
  }
}

void picture(const std::string& name) {
  if (!std::getenv("PICTURES")) return;
  Display::resize(1280, 720);
  FrameLoop::frame(0);
  Driver::savePicture(std::getenv("PICTURES") + ("/" + name + ".png"));
  Display::resize(480, 270);
}

// The step is told in the log, and who comes is written before who made room for him.
void checkLog(const std::string& text) {
  const auto log = recordOf<PetPvpReplayLogData>(ZVSnsProxy::jsonDecode(text));
  EXPECT_EQ(log->fixedDeltaTime, 20);
  EXPECT_EQ(log->replayVer, "100");
  EXPECT_EQ(log->total_battle_time, 360);
  const auto comes = std::ranges::find_if(
      log->cmds, [](const auto& one) { return dynamic_cast<RCmdStandbyToBattle*>(one.get()); });
  ASSERT_LT(comes - log->cmds.begin() + 1, std::ssize(log->cmds));
  EXPECT_TRUE(dynamic_cast<RCmdDead*>(comes[1].get()));
  EXPECT_EQ(comes[0]->releaseTime, comes[1]->releaseTime);
}

}  // namespace

TEST(PetSkills, AreSeenInDuelsAndInTheirRecords) {
  // What each skill leaves in the record: its own number where it only hurts, or else its buff.
  struct Side {
    Ids pets, marks;
  };
  const std::vector<Side> sides = {{{"4001", "4002", "4003", "4004"}, {"burn", "5004", "cure"}},
                                   {{"4004", "4005", "4006", "4007"}, {"5001", "ghosts", "dizzy"}},
                                   {{"4007", "4008", "4010", "4009"}, {"charm", "5009", "kiss"}},
                                   {{"4009", "4011", "4012", "4001"}, {"2090002", "rain", "lost"}}};
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/petskills");
  game.name("Cato");
  PetReplayManager& record = *PetReplayManager::Instance();
  const auto mode = [] { return QuvGameManager::instance()->currentMode(); };
  const float step = Clock::stepTime();
  for (std::size_t i = 0; i < sides.size(); ++i) {
    const auto& [pets, marks] = sides[i];
    SCOPED_TRACE(pets.front());
    Driver::click(Vec2{5, 5});  // or else the game asks whether anybody is there
    begin(sideOf("Cato", pets, 5), sideOf("Brutus", sides[(i + 1) % sides.size()].pets, 5));
    ASSERT_TRUE(FrameLoop::runUntil(
        [&] { return mode() == Mode_PetPvp && !arena().GetBattlePets(true).empty(); }));
    const auto own = PlayerManager::instance()->battleData->BattlePets();
    std::map<int, std::map<int, int>> lived;
    while (!isOver() && lived.size() < 6000) {
      useSkills(own);
      FrameLoop::frame(step);
      lived[record.FixedUpdateCount()] = field();
      if (lived.size() % 25 == 0 && lived.size() < 600)
        picture(fmt::format("{}_{}", pets.front(), lived.size()));
    }
    FrameLoop::run(0.5);
    record.EndRecord();
    const std::string log = ZVSnsProxy::jsonEncode(record.Logs());
    record.RegisterCmdParser();
    checkLog(log);
    for (const std::string& mark : marks) EXPECT_NE(log.find(mark), log.npos) << mark;
    QuvGameManager::instance()->BattleToBuild();
    Driver::wait(3);

    ASSERT_TRUE(record.StartJsonReplay(log));
    ASSERT_TRUE(FrameLoop::runUntil([&] { return record.InReplaying(); }));
    int different = 0;
    for (int now = 0; now < lived.rbegin()->first; now = record.FixedUpdateCount()) {
      FrameLoop::frame(step);
      different += !alike(lived[record.FixedUpdateCount()], field());
    }
    EXPECT_LT(different, 50) << "more than the steps in which they die, of " << lived.size();
    QuvGameManager::instance()->PetReplayToBuild();
    Driver::wait(3);
  }
  // A record without an end goes on for a while after its last order.
  ASSERT_TRUE(record.StartJsonReplay(R"({"attacks": {}, "defenses": {}, "cmds": [
      {"rType": 60, "recvUid": 1, "releaseTime": 4321}]})"));
  EXPECT_EQ(
      recordOf<PetPvpReplayLogData>(ZVSnsProxy::jsonDecode(ZVSnsProxy::jsonEncode(record.Logs())))
          ->battleEndTime,
      4421);
}
