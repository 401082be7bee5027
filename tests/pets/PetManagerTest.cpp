// The player's pets as replies bring them: merged, sorted, and put into line-ups.
#include "pets/collection/PetManager.h"

#include "battle/units/AttackComponent.h"
#include "config/buildings/DefenseProductiveConf.h"
#include "config/items/ItemConfManager.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIRequiredSoulCard.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/requests/EquipHeroPetEvent.h"
#include "pets/towers_and_posts/QelPetTower.h"
#include "pets/towers_and_posts/UIPetDefensePost.h"
#include "pets/towers_and_posts/UISetPetTowerProductive.h"
#include "tests/battle/Battlefield.h"

using namespace QelPet;

namespace {

struct PetsAtHome : BaseWithTables {
  PetsAtHome() { load<Conf::PetConfManager, Conf::PetItemConfManager>(); }

  PetManager& pets = *PetManager::Instance();

  static JsonMap told(const std::string& text) {
    return *VqJson::RuntimeJSON::jsonDecode(text).map();
  }
  std::string order() const {
    std::string ids;
    for (const auto& pet : *PetManager::Instance()->PlayerPetItems()) {
      ids += fmt::format("{}{} ", pet->pet_id, pet->position);
    }
    return ids;
  }
};

std::shared_ptr<PetSoul> soul(const std::string& guid, int stack) {
  const auto one = std::make_shared<PetSoul>();
  one->item_guid = guid;
  one->stack = stack;
  return one;
}

}  // namespace

TEST_F(PetsAtHome, RepliesReplaceWhatTheyBringAndKeepTheRest) {
  pets.SetNormalRoleVarPetData(told(R"({"pet": {
      "pet_list": [{"pet_id": "4002", "pet_level": 3}, {"pet_id": "4001", "star": 1}],
      "pet_soul_list": [{"item_guid": "a", "stack": 4}]}})"),
                               true);
  const auto wolf = pets.GetPetItem("4002");
  const std::string sorted = order();
  pets.SetNormalRoleVarPetData(
      told(R"({"pet": {"pet_equip_list": [{"hero_id": 7, "pet_id": "4002"}]}})"), true);
  EXPECT_EQ(order(), sorted);
  EXPECT_EQ(pets.GetPetItemByHero(true, 7), wolf);
  ASSERT_TRUE(pets.PlayerPetSouls());
  EXPECT_EQ(pets.PlayerPetSouls()->size(), 1u);

  const auto grown = std::make_shared<PetItem>();
  grown->pet_id = "4002";
  grown->pet_level = 9;
  pets.SetPetItem(grown);
  EXPECT_EQ(pets.GetPetItem("4002"), wolf) << "screens hold the pet";
  EXPECT_EQ(wolf->pet_level, 9);

  const auto newcomer = std::make_shared<PetItem>();
  newcomer->pet_id = "4003";
  wolf->position = 3;
  pets.SetPetItem(newcomer);
  EXPECT_EQ(newcomer->position, pets.GetPetItem("4001")->position == 0 ? 1 : 0) << "the first free";

  pets.SetOppoRoleVarPetData(told(R"({"opponent_pets": {"pet_list": [{"pet_id": "4006"}]}})"));
  EXPECT_TRUE(pets.GetPetItem("4006", false));
  EXPECT_FALSE(pets.GetPetItem("4006", true));
}

TEST_F(PetsAtHome, SoulsTellWhatWasGainedAndEndAtZero) {
  EXPECT_EQ(pets.SetSoul(soul("a", 5))->add_stack, 5);
  EXPECT_EQ(pets.SetSoul(soul("a", 3))->add_stack, -2);
  EXPECT_EQ(pets.SetSoul(soul("a", 0))->add_stack, -3);
  EXPECT_TRUE(pets.PlayerPetSouls()->empty());
}

TEST_F(PetsAtHome, StagesOpenOneAfterTheOther) {
  Conf::PetConfManager& tables = *Conf::PetConfManager::Instance();
  const auto second = tables.GetDungeonConf("Forest_2");
  ASSERT_TRUE(second);
  EXPECT_FALSE(pets.CheckChallengeLocked(*tables.GetDungeonConf("Forest_1")));
  EXPECT_TRUE(pets.CheckChallengeLocked(*second));
  pets.SetSingleDungeonData(told(R"({"energy_num": 3, "challenge_data": []})"));
  SetSingleDungeonData won;
  won.energy_num = 2;
  won.level_data = std::make_shared<SinglePetDungeonData>();
  won.level_data->id = "Forest_1";
  won.level_data->star = 2;
  pets.SetPetDungeonDatas(won);
  EXPECT_FALSE(pets.CheckChallengeLocked(*second));

  won.level_data = std::make_shared<SinglePetDungeonData>(*won.level_data);
  won.level_data->star = 1;
  won.level_data->enter_times = 8;
  pets.SetPetDungeonDatas(won);
  EXPECT_EQ(pets.GetSingleData("Forest_1")->star, 2) << "stars are never lost";
  EXPECT_EQ(pets.GetSingleData("Forest_1")->enter_times, 8);

  SnsGlobal::instance()->ReinitPlayerData();
  EXPECT_TRUE(pets.CheckChallengeLocked(*second)) << "won by somebody else";
}

TEST_F(PetsAtHome, TheBarOfABossShowsSteps) {
  for (const auto& [part, shown] : std::vector<std::pair<float, float>>{
           {0.07f, 0.05f}, {0.0005f, 0}, {0.002f, 0.05f}, {0.125f, 0.1f}, {0.375f, 0.4f}, {1, 1}}) {
    EXPECT_FLOAT_EQ(pets.CalculateBossHpStepVal(part), shown) << part;
  }
}

TEST_F(PetsAtHome, FreeTransformedPetsCanGuardAStorage) {
  pets.SetNormalRoleVarPetData(told(R"({"pet": {
      "pet_list": [{"pet_id": "4002", "evolution": 2}, {"pet_id": "4001", "evolution": 1},
                   {"pet_id": "4006", "evolution": 2}],
      "pet_equip_list": [{"hero_id": 7, "pet_id": "4006"}]}})"),
                               true);
  EXPECT_FALSE(UIPetDefensePost::Open(build(BID_Hut, {24, 20})));
  const Ref<UIPetDefensePost> screen = UIPetDefensePost::Open(build(BID_GoldStorage, {16, 20}));
  ASSERT_TRUE(screen);
  std::string offered;
  for (const UIPetItemRef* card : screen->node().allBelow<UIPetItemRef>()) {
    offered += card->Pet()->pet_id + " ";
  }
  EXPECT_EQ(offered, "4002 ");
  UIPetDefensePost::Close();
  EXPECT_FALSE(screen->node().active());
}

TEST_F(PetsAtHome, ATowerTakesAsManySoulsAsItNeeds) {
  const auto holy = soul("holy", 50);
  holy->item_code = "7014013";
  pets.SetSoul(holy);
  const Ref<QELBuilding> tower = build(BID_PetTower, {16, 20});
  ASSERT_TRUE(tower);
  EXPECT_GT(tower->attackComponent()->damage(), 0);
  UISetPetTowerProductive::Open(dynamic_cast<QelPetTower*>(tower.get()));
  const auto row = Conf::BuildingConfManager::Instance()->GetDefenseProductive(BID_PetTower, 1);
  ASSERT_TRUE(row);
  const auto screens = Scene::find("UI")->allBelow<UIRequiredSoulCard>();
  ASSERT_EQ(screens.size(), 1u);
  UIRequiredSoulCard& card = *screens.front();
  for (int i = 0; i < 50; ++i) card.OnSoulRefClick(nullptr);
  EXPECT_EQ(card.Data()->curNum, (row->fill_amount + 9) / 10) << "each gives 10";
  card.OnRemoveClick();
  EXPECT_EQ(card.Data()->curNum, (row->fill_amount + 9) / 10 - 1);
}
