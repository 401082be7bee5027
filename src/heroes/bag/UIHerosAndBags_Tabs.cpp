#include "heroes/bag/UIHerosAndBags.h"

void UIHerosAndBags::OnPetBag() { NOT_BUILT(); }

void UIHerosAndBags::OnSoulBag() { NOT_BUILT(); }

void UIHerosAndBags::OnPetBagClick() { NOT_BUILT(); }

void UIHerosAndBags::OnSoulBagClick() { NOT_BUILT(); }

void UIHerosAndBags::OnSkinBagClick() { NOT_BUILT(); }

void UIHerosAndBags::AutoRefreshPets() { NOT_BUILT(); }

void UIHerosAndBags::CopyPetItemPosition(float /*x*/, float /*y*/, float /*z*/) { NOT_BUILT(); }

void UIHerosAndBags::RefreshHeroPet() { NOT_BUILT(); }

void UIHerosAndBags::RefreshCustomItems(Icons& /*icons*/, const ItemList& /*items*/,
                                        const Cells& /*cells*/, const NewUiItem& /*make*/,
                                        const IsItemDataValid& /*filter*/, int /*page*/) const {
  NOT_BUILT();
}

void UIHerosAndBags::LoadPetCells() { NOT_BUILT(); }

void UIHerosAndBags::LoadSoulCells() { NOT_BUILT(); }

void UIHerosAndBags::RefreshPets() { NOT_BUILT(); }

void UIHerosAndBags::RefreshSouls() { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::NewPetIcon(const ItemPtr& /*pet*/) { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::NewSoulIcon(const ItemPtr& /*soul*/) { NOT_BUILT(); }

bool UIHerosAndBags::OnPetPageClick(Node* /*button*/) { NOT_BUILT(); }

bool UIHerosAndBags::OnSoulPageClick(Node* /*button*/) { NOT_BUILT(); }

bool UIHerosAndBags::OnSkinPageClick(Node* /*button*/) { NOT_BUILT(); }

bool UIHerosAndBags::CheckHeroPetCellDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void UIHerosAndBags::ArmedHeroPet(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::SendEquipPet(const std::string& /*petId*/) { NOT_BUILT(); }

void UIHerosAndBags::OnEquipHeroPetReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void UIHerosAndBags::OnPetCellDrop(UICell* /*cell*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::OnPetItemRefClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::OnPetItemRefDrop(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

void UIHerosAndBags::OnSoulCellDrop(UICell* /*cell*/, UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::OnPetSoulRefClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIHerosAndBags::OnPetSoulRefDrop(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

void UIHerosAndBags::SetEquipUiPet(UIItemRef* /*icon*/, bool /*equip*/) { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::GetPetUI(const ItemPtr& /*item*/) const { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::GetSoulUI(const ItemPtr& /*item*/) const { NOT_BUILT(); }

Ref<UIItemRef> UIHerosAndBags::GetHeroEquipItem(const ItemPtr& /*pet*/) { NOT_BUILT(); }

Ref<QuvUI::UISkinBagView> UIHerosAndBags::SkinView() { NOT_BUILT(); }
