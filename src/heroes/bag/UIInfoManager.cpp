/*
 * Registers the item info panel and its nested blocks with the engine's description macros. The
 * panel lists its buttons, its root and one block for each of four kinds of item. All four blocks
 * build on ItemInfoCf, which supplies the fields they share. Their method bodies consist of
 * NOT_BUILT().
 */
#include "heroes/bag/UIInfoManager.h"

DESCRIBE(UIInfoManager, Component) {
  PARTS(btnClose, btnArm, btnUnarm, btnUse, rootInfos, equipmentCf, consumableCf, plansCf,
        decomposerCf);
}

UIInfoManager* UIInfoManager::sInstance() { NOT_BUILT(); }

void UIInfoManager::open(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIInfoManager::open(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void UIInfoManager::onWake() { NOT_BUILT(); }

void UIInfoManager::onStart() { NOT_BUILT(); }

void UIInfoManager::onDestroy() { NOT_BUILT(); }

void UIInfoManager::onButtonArm(Node* /*button*/) { NOT_BUILT(); }

void UIInfoManager::onButtonUnarm(Node* /*button*/) { NOT_BUILT(); }

void UIInfoManager::onButtonUse(Node* /*button*/) { NOT_BUILT(); }

void UIInfoManager::onButtonClose(Node* /*button*/) { NOT_BUILT(); }

void UIInfoManager::Hide() { NOT_BUILT(); }

// The shared base block: an item reference, its config, a root, a sprite and two texts. The four
// kinds below name it as their parent and list no fields of their own.
DESCRIBE(UIInfoManager::ItemInfoCf) { FIELDS(itRef, itCf, rootUi, spriteItem, txtName, txtInfo); }

void UIInfoManager::ItemInfoCf::refreshUI() { NOT_BUILT(); }

DESCRIBE(UIInfoManager::EquipmentInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::EquipmentInfoCf::refreshUI() { NOT_BUILT(); }

DESCRIBE(UIInfoManager::ConsumableInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::ConsumableInfoCf::refreshUI() { NOT_BUILT(); }

DESCRIBE(UIInfoManager::PlansInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::PlansInfoCf::refreshUI() { NOT_BUILT(); }

DESCRIBE(UIInfoManager::DecomposerInfoCf, UIInfoManager::ItemInfoCf) {}

void UIInfoManager::DecomposerInfoCf::refreshUI() { NOT_BUILT(); }

DESCRIBE(BagSlot, Component) {}
