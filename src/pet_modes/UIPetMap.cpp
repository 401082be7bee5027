/*
 * Describes the map component, which is also an IPetCardLister, and the UIStageCardsRef record
 * that groups a stage's cards with its name and master fields. The page, left and right handlers
 * take the tapped Node, while those for closing the map, info and cultivation take nothing.
 * Handlers are listed by name, so renaming a method means changing its entry here too.
 */
#include "pet_modes/UIPetMap.h"

namespace QelPet {

DESCRIBE(UIStageCardsRef) {
  FIELDS(uiRoot, sprStageName, cards, masterIcon, masterName, masterFlag);
}

DESCRIBE(UIPetMap, Component, IPetCardLister) {
  PARTS(goMap, goStage, pfbCard, uiTemplateStage, txtScName, pageNav, sprChapter, btnOnePageClick,
        btnTwoPageClick, btnThreePageClick, btnLeft, btnRight, btnOpenThirdDungeonCode,
        PopupThirdDungeonCodeDesc, btnPopupClose, btnUnlockThirdDungeon);
  HANDLERS(OnCultivateOpen, OnCloseClick, OnInfoDescClick, OnInfoCloseClick, OnCultivateClick,
           OnLeftClick, OnRightClick, OnOnePageClick, OnTwoPageClick, OnThreePageClick,
           OnOpenThirdDungeonCodeDesc, OnThirdDungeonCodeDescOpenClick,
           OnUnlockThirdDungeonCodeClick);
  // This method has two overloads, so its name alone does not pick one. Each is therefore listed
  // with its signature: this entry for the form that gets the tapped Node, the next for the form
  // without arguments.
  HANDLER(OnThirdDungeonCodeDescCloseClick, void(Node*));
  HANDLER(OnThirdDungeonCodeDescCloseClick, void());
}

Ref<UIPetMap> UIPetMap::Open() { NOT_BUILT(); }

void UIPetMap::OnCultivateOpen() { NOT_BUILT(); }

void UIPetMap::onDestroy() { NOT_BUILT(); }

void UIPetMap::InitData() { NOT_BUILT(); }

void UIPetMap::InitDungeons() { NOT_BUILT(); }

void UIPetMap::OnPetCardClick(UIPetCard* /*card*/) { NOT_BUILT(); }

void UIPetMap::OnCloseClick() { NOT_BUILT(); }

void UIPetMap::OnInfoDescClick() { NOT_BUILT(); }

void UIPetMap::OnInfoCloseClick() { NOT_BUILT(); }

void UIPetMap::OnCultivateClick() { NOT_BUILT(); }

void UIPetMap::OnLeftClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::OnRightClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::OnOnePageClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::OnTwoPageClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::OnThreePageClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::OnOpenThirdDungeonCodeDesc(Node* /*button*/) { NOT_BUILT(); }

// Overload for a caller that passes the tapped button; its signature must stay in step with the
// first HANDLER entry.
void UIPetMap::OnThirdDungeonCodeDescCloseClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::OnThirdDungeonCodeDescOpenClick() { NOT_BUILT(); }

// Overload without arguments, matched by the second HANDLER entry.
void UIPetMap::OnThirdDungeonCodeDescCloseClick() { NOT_BUILT(); }

void UIPetMap::OnUnlockThirdDungeonCodeClick(Node* /*button*/) { NOT_BUILT(); }

void UIPetMap::SetButtonEvents() { NOT_BUILT(); }

void UIPetMap::HideNativePageNav() { NOT_BUILT(); }

void UIPetMap::RequestThirdDungeonStatus() { NOT_BUILT(); }

void UIPetMap::RefreshUnlockDesc() { NOT_BUILT(); }

void UIPetMap::OnLoadDungeonDataReceived() { NOT_BUILT(); }

}  // namespace QelPet
