#include "heroes/screens/UICosplayItemManager.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(UICosplayItemManager, Component) {
  PARTS(tabEnhance, tabCosplay, uiEnhance, uiCosplay);
  HANDLERS(OnCloseClick);
}

Ref<UICosplayItemManager> UICosplayItemManager::OpenWithEnhance(const ItemPtr& /*item*/) {
  NOT_BUILT();
}

Ref<UICosplayItemManager> UICosplayItemManager::OpenWithCosplay(const ItemPtr& /*item*/) {
  NOT_BUILT();
}

Ref<UICosplayItemManager> UICosplayItemManager::NewInstance(const ItemPtr& /*item*/) {
  NOT_BUILT();
}

void UICosplayItemManager::InitEnhance(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UICosplayItemManager::InitCosplay(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UICosplayItemManager::OnCloseClick() { NOT_BUILT(); }

void UICosplayItemManager::onDestroy() { NOT_BUILT(); }

Routine UICosplayItemManager::LaterOpenTab(Ref<UICheckboxEx> /*tab*/) { NOT_BUILT(); }

void UICosplayItemManager::InitTabEvents() { NOT_BUILT(); }

void UICosplayItemManager::OnTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

}  // namespace QuvUI
