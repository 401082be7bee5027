// Pets that guard the player's own city.
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "tests/api/RunningGame.h"

TEST(Guard, WalksWhereThePlayerTaps) {
  const RunningBackend backend;
  const RunningGame game(backend, Files::data() + "/guard");
  game.name("Cato");
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  const auto pets = QelPet::PetManager::Instance()->GetRuntimePetData(true);
  const auto post = std::make_shared<QelPet::DefensePet>();
  post->pet_id = pets->pet_list->front()->pet_id;
  post->build_id = home->townCenter()->uID;
  pets->pet_defense_list =
      std::make_shared<std::vector<std::shared_ptr<QelPet::DefensePet>>>(1, post);
  const Ref<QELObject> guard = home->OnCreateDefensePet(home->townCenter().get(), *post, true);
  Driver::wait(0.1f);
  Driver::click("PetCollider");
  Driver::wait(0.1f);
  ASSERT_EQ(home->Selected().get(), &guard->node());
  const Vec3 there{-6, 0, -6};
  home->OnPress(Scene::find("Ground"), there);
  EXPECT_TRUE(
      FrameLoop::runUntil([&] { return Vec3::distance(guard->node().position(), there) < 1; }, 30));
}
