/*
 * Describes the hero pet page, a Component that is also an IPetCardLister, and keeps a reference
 * to the opened page in a file-local slot that Instance() reads.
 */
#include "pet_modes/UIHeroPetManager.h"

namespace QelPet {

DESCRIBE(UIHeroPetManager, Component, IPetCardLister) { PARTS(pfbSkillCard); }

// Internal linkage keeps this apart from the slot of the same name in UIPetBattleManager.cpp.
static Static<Ref<UIHeroPetManager>> opened_;

// Creates nothing, so callers must allow for an empty Ref.
Ref<UIHeroPetManager> UIHeroPetManager::Instance() { return *opened_; }

Ref<UIHeroPetManager> UIHeroPetManager::Open() { NOT_BUILT(); }

void UIHeroPetManager::Close() { NOT_BUILT(); }

void UIHeroPetManager::ClearCards() { NOT_BUILT(); }

void UIHeroPetManager::onDestroy() { NOT_BUILT(); }

void UIHeroPetManager::InitPetSkillCards() { NOT_BUILT(); }

void UIHeroPetManager::SetPetSkillCard(const std::shared_ptr<PetData>& /*pet*/) { NOT_BUILT(); }

Ref<UIPetSkillCard> UIHeroPetManager::GetCard(const PetData* /*pet*/) const { NOT_BUILT(); }

void UIHeroPetManager::InitGodPets() { NOT_BUILT(); }

void UIHeroPetManager::OnPetCardClick(UIPetCard* /*card*/) { NOT_BUILT(); }

}  // namespace QelPet
