#include "heroes/crafting/UISacrifice.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(UISacrifice::UIExpRef) { FIELDS(txtExp, txtDesc, preBar, curBar); }

void UISacrifice_UIExpRef::Refresh(int /*addExp*/) const { NOT_BUILT(); }

DESCRIBE(UISacrifice, Component) {
  PARTS(rootUIBagCells, rootUIBag, btnSacrifice, btnSelectedAll, btnDesc, uiFinalItemRef,
        pageNavigator, uiExpBar);
  HANDLERS(OnCloseClick);
}

UISacrifice* UISacrifice::sInstance() { NOT_BUILT(); }

void UISacrifice::Open(const ItemPtr& /*target*/) { NOT_BUILT(); }

void UISacrifice::Close() { NOT_BUILT(); }

void UISacrifice::InitUI() { NOT_BUILT(); }

void UISacrifice::OnCloseClick() { NOT_BUILT(); }

void UISacrifice::onFrame() { NOT_BUILT(); }

void UISacrifice::onDestroy() { NOT_BUILT(); }

void UISacrifice::Prepare() { NOT_BUILT(); }

void UISacrifice::FindEffects() { NOT_BUILT(); }

void UISacrifice::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void UISacrifice::RearrangeItems() { NOT_BUILT(); }

void UISacrifice::LoadItem() { NOT_BUILT(); }

void UISacrifice::OnEquipmentClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UISacrifice::OnSelectedAllClick(Node* /*button*/) { NOT_BUILT(); }

void UISacrifice::OnDescClick(Node* /*button*/) { NOT_BUILT(); }

void UISacrifice::OnSacrificeClick(Node* /*button*/) { NOT_BUILT(); }

void UISacrifice::OnSacrificeReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UISacrifice::SelectionChanged() { NOT_BUILT(); }

int UISacrifice::GetItemsExp() const { NOT_BUILT(); }

void UISacrifice::PlayEffects(int /*levels*/) { NOT_BUILT(); }

Routine UISacrifice::StopEffectsLater() { NOT_BUILT(); }

void UISacrifice::StopEffects() { NOT_BUILT(); }

}  // namespace QuvUI
