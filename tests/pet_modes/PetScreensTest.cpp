// What the screens of pets show and keep, with numbers worked out by hand.
#include "base_ui/army/SoldierCard_Camp.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonConf.h"
#include "config/pets/PetItemConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetRaidConf.h"
#include "engine/store/Resources.h"
#include "engine/store/Settings.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerData.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cultivation/UICultivateMoshen.h"
#include "pet_modes/cultivation/UIPetCultivateLevelUpView.h"
#include "pet_modes/cultivation/UIPetCultivateManager.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidCard.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidMap.h"
#include "pet_modes/line_up/UIPetPickup.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/requests/ServerPetRaidModel.h"
#include "tests/api/RunningGame.h"
#include "tests/backend/SampleData.h"
#include "tests/battle/Battlefield.h"

using namespace QelPet;
using Place = PetItem::EmbattleMode;

namespace {

struct PetScreens : BaseWithTables {
  PetScreens() { load<Conf::PetConfManager, Conf::PetItemConfManager>(); }

  static std::shared_ptr<PetItem> own(const std::string& id, int level = 1, int evolution = 1) {
    const auto pet = std::make_shared<PetItem>();
    pet->pet_id = pet->item_code = pet->item_guid = id;
    pet->pet_level = level;
    pet->evolution = evolution;
    PetManager::Instance()->SetPetItem(pet);
    return PetManager::Instance()->GetPetItem(id);
  }
};

bool shows(Node& screen, const std::string& text) {
  return std::ranges::any_of(screen.allBelow<Label>(true),
                             [&](const Label* label) { return label->text() == text; });
}

}  // namespace

TEST_F(PetScreens, ALineUpIsKeptAndOpensTheBattleOnceItIsComplete) {
  PlayerManager::instance()->Player->GUID = "7";
  const auto hawk = own("4001"), wolf = own("4002");
  const auto stage = std::make_shared<Conf::PetDungeonConf>();
  stage->max_pet_num = 3;
  SnsGameManager::instance()->nPetDungeonCfg = stage;
  const Ref<UIPetPickup> screen = UIPetPickup::Open();
  ASSERT_TRUE(screen);
  screen->SetPetItemPicked(hawk);
  EXPECT_EQ(hawk->EmMode(), Place::Main);
  EXPECT_EQ(Settings::text("7PickedPets"), R"({"pets":[{"pet_id":"4001", "mode":1}]})");

  const Node* const start = screen->node().find(screen->cBtnRoot);
  const auto opens = [&](Place second) {
    wolf->EmMode(second);
    screen->CheckChallengeStatus();
    return start->active();
  };
  EXPECT_TRUE(opens(Place::None));
  EXPECT_FALSE(opens(Place::Candidacy1)) << "nobody waits while a place is free";
  EXPECT_TRUE(opens(Place::Candidacy4));

  hawk->EmMode(Place::None);
  UIPetPickup::Open();
  EXPECT_EQ(hawk->EmMode(), Place::Main) << "read back";
}

TEST_F(PetScreens, TheRaidOpensOnThePageOfItsStage) {
  const auto raid = std::make_shared<ServerPetRaidModel>();
  raid->season = std::make_shared<PetRaidSeasonModel>();
  for (int level = 0; level < 10; ++level) {
    raid->season->season_battle_list.push_back(std::make_shared<Conf::PetRaidConf>());
    raid->season->season_battle_list.back()->level = level;
  }
  raid->union_ = std::make_shared<PetRaidUnionModel>();
  raid->union_->current_level = 5;
  const Ref<UIPetRaidMap> map = UIPetRaidMap::OpenMapView(raid);
  ASSERT_TRUE(map);
  map->OnEasyClick();
  ASSERT_EQ(map->raidCards.size(), 4u);
  EXPECT_TRUE(map->btnLeft->active());
  EXPECT_FALSE(map->btnRight->active());
  std::string stages;
  for (const auto& card : map->raidCards) stages += card->txtNum->text() + " ";
  EXPECT_EQ(stages, "4 5 6 7 ");
}

TEST_F(PetScreens, GrowthTellsItsPriceAndItsGain) {
  const auto wolf = own("4002", 18, 2);
  wolf->moshen_level = 1;
  wolf->moshen_star = 1;
  ASSERT_TRUE(wolf->MoshenUpCnf() && wolf->MoshenStarUpCf());
  wolf->MoshenUpCnf()->displayAttackValue = 155;
  wolf->MoshenStarUpCf()->prop_times = 130;
  int manna = 0;
  for (const int level : {18, 19, 20}) {
    const auto row = wolf->GetLevelUpCf(level);
    row->required_manna_num = level;
    manna += level;
  }
  const Ref<UIPetCultivateManager> screen = UIPetCultivateManager::Open();
  ASSERT_TRUE(screen);
  FrameLoop::run(1);
  auto* const growth = screen->node().firstBelow<UIPetCultivateLevelUpView>(true);
  ASSERT_TRUE(growth);
  growth->InitView(wolf, {});
  const UIPetCultivateLevelUpView::ExpRef to20{20, 0, 1}, to21{21, 0, 1};
  EXPECT_EQ(growth->GetPetLevelupMannaNum(&to20), 0);
  EXPECT_EQ(growth->GetPetLevelupMannaNum(&to21), manna);

  Driver::click("Moshen tab");
  FrameLoop::run(1);
  auto* const awakening = screen->node().firstBelow<UICultivateMoshen>(true);
  awakening->OnPetItemClick(awakening->GetUIPetItemRef("4002").get());
  EXPECT_TRUE(shows(screen->node(), "x1.30"));
  EXPECT_TRUE(shows(screen->node(), std::to_string(201 + wolf->UpCnf()->attackValue)));
}

TEST_F(PetScreens, EvolvedPetsOpenPlacesForSkills) {
  load<Conf::GameplayConfManager>();
  PetManager& pets = *PetManager::Instance();
  for (const auto& [evolved, slots] : {std::pair{0, 1}, {2, 2}, {3, 3}}) {
    const auto row = pets.GetMainSkillConfByMoqiNum(evolved);
    EXPECT_EQ(row ? row->skill_num : 1, slots) << evolved;
  }
}

TEST_F(Attack, CardsOfTroopsStandInTheirOrder) {
  load<Conf::PetConfManager, Conf::PetItemConfManager>();
  BattleSceneManager& battle = begin("town10", {});
  battle.military().clear();
  for (const int id : {203, 201, 601, 99, 4005}) battle.military()[QELObjectID(id)] = 1;
  Node* const root = Node::create("Cards");
  const Ref<Node> original = Resources::load<Node>("SoldierCard_Camp");
  Dictionary<int, Ref<SoldierCard_Camp>> cards;
  UIPetBattleManager::FillSoldierCards(root, original->firstBelow<SoldierCard_Camp>(true), nullptr,
                                       cards);
  std::string order;
  for (const SoldierCard_Camp* card : root->allBelow<SoldierCard_Camp>()) {
    order += std::to_string(card->GetItemId()) + " ";
  }
  EXPECT_EQ(order, "201 203 99 601 4005 ");
}

TEST(MagicBox, ShowsAllOfThirtyDraws) {
  const SampleData data;
  data.change("new_player.json", R"("buy_raid_cost": 10, "challenge_data": [])",
              R"("buy_raid_cost": 10, "challenge_data": [{"id": "Forest_1", "star": 3}])");
  data.change("pet_draws.json", R"("price": 600)", R"("price": 6)");
  const RunningBackend backend(0, "--game " + data.folder);
  const RunningGame game(backend, Files::data() + "/player");
  game.name("Lena");
  for (const char* const button : {"Pets", "Draw", "Thirty times"}) {
    Driver::click(button);
    Driver::wait(1);
  }
  Driver::waitFor("goRewardRoot/Good");
  const Node* const first = Scene::find("goRewardRoot/Souls/Cards/pfbCard(Clone)");
  const float top = first->position().y;
  Driver::drag(Vec2{240, 98}, Vec2{240, 173});  // between two of them
  Driver::wait(1);
  EXPECT_GT(first->position().y, top);
}
