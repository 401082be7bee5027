/*
 * Keeps one skill card for each running pet on the player's side and turns a tap on a card into a
 * request for that pet's skill. Open brings up the screen with its card template hidden; the cards
 * come later through SetPetSkillCard, which InitGodPets calls for the heroes in the scene's
 * military list. Cards and pets are matched by objectID.
 */
#include "pet_modes/battle_screens/UIHeroPetManager.h"

#include "battle_session/hud/BattleUI.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "pet_modes/battle_screens/BesideHud.h"
#include "pet_modes/battle_screens/UIPetSkillCard.h"
#include "pets/fighting/PetData.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIHeroPetManager, Component, IPetCardLister) { PARTS(pfbSkillCard); }

Ref<UIHeroPetManager> UIHeroPetManager::Instance() { return *live<UIHeroPetManager>; }

Ref<UIHeroPetManager> UIHeroPetManager::Open() {
  // Without hero pet skills in the configuration there is no screen, so callers must expect null.
  if (!Conf::GameplayConfManager::Instance()->HasHeroPetSkill()) return nullptr;
  const auto screen = openBesideHud<UIHeroPetManager>("UIHeroPetManager");
  screen->node().active(true);
  screen->InitPetSkillCards();
  return screen;
}

void UIHeroPetManager::Close() { ClearCards(); }

// The whole screen goes, not just its cards; Close does the same.
void UIHeroPetManager::ClearCards() {
  if (*live<UIHeroPetManager>) (*live<UIHeroPetManager>)->node().destroy();
}

void UIHeroPetManager::InitPetSkillCards() { pfbSkillCard->node().active(false); }

void UIHeroPetManager::SetPetSkillCard(const std::shared_ptr<PetData>& pet) {
  // The GetCard test makes repeated calls harmless: a second call for the same objectID adds
  // nothing.
  if (!pet->friend_ || !pet->InRunning() || GetCard(pet.get())) return;
  const auto card = QuvUIUtility::CreateInstance(pfbSkillCard.get(), pfbSkillCard->node().parent());
  card->node().active(true);
  card->SetData(pet);
  card->SetCardLister(this);
  card->SetSkillControlUI();
  mCards.push_back(card);
  if (auto* const grid = pfbSkillCard->node().parent()->get<Grid>()) grid->layoutWanted = true;
}

Ref<UIPetSkillCard> UIHeroPetManager::GetCard(const PetData* pet) const {
  for (const auto& card : mCards) {
    // An entry may have lost its card, or the card may hold no pet; both are passed over.
    const auto shown = card ? card->CurData() : nullptr;
    if (shown && shown->objectID == pet->objectID) return card;
  }
  return nullptr;
}

void UIHeroPetManager::InitGodPets() {
  const auto scene = QELCamera::ActiveScene<HighLimitSceneManger>();
  if (!scene) return;
  for (const auto& [id, count] : scene->military()) {
    // Troops, spells and pets stand in the same list, and heroes that the player's heroDict lacks
    // are skipped as well.
    if (!isHero(id)) continue;
    const auto hero = player().heroDict.get(id);
    if (!hero) continue;
    hero->friend_ = true;
    const auto& pet = hero->GodPet();
    if (pet && pet->is_master > 0) SetPetSkillCard(pet);
  }
}

void UIHeroPetManager::OnPetCardClick(UIPetCard* card) {
  const auto pet = card->Data().as<std::shared_ptr<PetData>>();
  if (pet) pet->AskSkill();
}

}  // namespace QelPet
