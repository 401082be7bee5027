#include "pet_modes/UIPetBattleManager.h"

namespace QelPet {

Ref<UIPetBattleManager> UIPetBattleManager::Instance() { NOT_BUILT(); }

Ref<UIPetBattleManager> UIPetBattleManager::Open() { NOT_BUILT(); }

void UIPetBattleManager::Close() { NOT_BUILT(); }

void UIPetBattleManager::ClearCards() { NOT_BUILT(); }

void UIPetBattleManager::onDestroy() { NOT_BUILT(); }

void UIPetBattleManager::onFrame() { NOT_BUILT(); }

void UIPetBattleManager::OnPetCardClick(UIPetCard* /*card*/) { NOT_BUILT(); }

void UIPetBattleManager::OnSoldierCardSelected(SoldierCard_Camp* /*card*/, Vec3 /*position*/) {
  NOT_BUILT();
}

void UIPetBattleManager::OnArmyDispatch(int /*id*/, int /*count*/) { NOT_BUILT(); }

void UIPetBattleManager::OnArmyDestroy(int /*id*/, int /*count*/) { NOT_BUILT(); }

void UIPetBattleManager::InitArmyCards() { NOT_BUILT(); }

void UIPetBattleManager::InitPetSkillCards() { NOT_BUILT(); }

void UIPetBattleManager::SetArmyDispatchEvent() { NOT_BUILT(); }

void UIPetBattleManager::SetPetSkillCard(const std::shared_ptr<PetData>& /*pet*/) { NOT_BUILT(); }

void UIPetBattleManager::UnSelect() { NOT_BUILT(); }

void UIPetBattleManager::InitUIRaid(const std::shared_ptr<PetData>& /*boss*/) { NOT_BUILT(); }

void UIPetBattleManager::UpdateBattleElapseTime(int /*seconds*/) { NOT_BUILT(); }

void UIPetBattleManager::PlayBossHint() { NOT_BUILT(); }

void UIPetBattleManager::SetBackAndArmyList(bool /*show*/) { NOT_BUILT(); }

std::shared_ptr<PetData> UIPetBattleManager::GetPetData(PetItem_EmbattleMode /*slot*/) const {
  NOT_BUILT();
}

std::shared_ptr<PetData> UIPetBattleManager::GetPetDataById(const std::string& /*petId*/) const {
  NOT_BUILT();
}

Ref<UIPetSkillCard> UIPetBattleManager::GetCard(const PetData* /*pet*/) const { NOT_BUILT(); }

Ref<SoldierCard_Camp> UIPetBattleManager::GetPetCardByEmbattle(
    PetItem_EmbattleMode /*slot*/) const {
  NOT_BUILT();
}

void UIPetBattleManager::ShowTut() { NOT_BUILT(); }

void UIPetBattleManager::CompleteTut() { NOT_BUILT(); }

void UIPetBattleManager::OnAccClick(Node* /*button*/) { NOT_BUILT(); }

Ref<SoldierCard_Camp> UIPetBattleManager::FillSoldierCards(
    Node* /*root*/, SoldierCard_Camp* /*pfb*/, SoldierCard_Camp_ISoldierCardSelect* /*selector*/,
    Dictionary<int, Ref<SoldierCard_Camp>>& /*cards*/) {
  NOT_BUILT();
}

}  // namespace QelPet
