/*
 * Sorts the pets of the active scene into attacks, from the army list, and defences, from the
 * enemy's list. Each call with a scene replaces both lists; without a scene they stay as they
 * were.
 */
#include "unmade/pets/fighting/PetBattleTools.h"

#include "game/objects/QELAvatar.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

DESCRIBE(PetBattleTools, Component) {}

static std::vector<Ref<UIQelPet>> petsOf(const std::vector<Ref<QELAvatar>>& units) {
  std::vector<Ref<UIQelPet>> pets;
  for (const Ref<QELAvatar>& unit : units) {
    // Units that are not pets fail the cast and are left out.
    if (auto* const pet = dynamic_cast<UIQelPet*>(unit.get())) pets.emplace_back(pet);
  }
  return pets;
}

void PetBattleTools::LoadPetsFromScene() {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!scene) return;
  attacks = petsOf(scene->GetArmyList());
  defences = petsOf(scene->GetEnemyArmyList());
}

}  // namespace QelPet
