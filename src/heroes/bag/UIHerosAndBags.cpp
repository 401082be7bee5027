#include "heroes/bag/UIHerosAndBags.h"

DESCRIBE(UIHerosAndBags, Component, ZVTools::IEventMessage) {
  PARTS(uiBagTabs, rotateControls, rootHeroCells, rootHeroEquipments, rootBagCells, rootBagItems,
        rootDragging, goPrePage, goNextPage, txtPage, goPreHero, goNextHero, goBlacksmithshop,
        goBagSort, pfbItemRef, pfbHeroSoulRef, goNewHint, cellUiGroup, itemUiGroup);
  FIELDS(rootHeroUI);
  HANDLERS(onHeroClick, onSaveClick, OnItemBagClick, OnArtifactInfoClick, OnPetBag, OnSoulBag,
           OnPetBagClick, OnSoulBagClick, OnSkinBagClick);
}

UIHerosAndBags* UIHerosAndBags::sInstance() { NOT_BUILT(); }

void UIHerosAndBags::OnEventReceived(const std::string& /*evtName*/, const Value& /*args*/) {
  NOT_BUILT();
}

void UIHerosAndBags::onWake() { NOT_BUILT(); }

void UIHerosAndBags::onStart() { NOT_BUILT(); }

void UIHerosAndBags::onFrame() { NOT_BUILT(); }

void UIHerosAndBags::onDestroy() { NOT_BUILT(); }

void UIHerosAndBags::reload(int /*page*/) { NOT_BUILT(); }

void UIHerosAndBags::setHeroById(int /*id*/) { NOT_BUILT(); }

void UIHerosAndBags::SetDropCells(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void UIHerosAndBags::refreshBagCapacity(int /*capacity*/) { NOT_BUILT(); }

void UIHerosAndBags::addItemToBag(const std::shared_ptr<ItemConfig>& /*config*/) { NOT_BUILT(); }

void UIHerosAndBags::GoTabItems() { NOT_BUILT(); }

void UIHerosAndBags::GoTabProperties() { NOT_BUILT(); }

void UIHerosAndBags::GoTabSkins(int /*heroId*/) { NOT_BUILT(); }

void UIHerosAndBags::InitLegacySkinSettings() { NOT_BUILT(); }

void UIHerosAndBags::CheckTheSwordCfx() { NOT_BUILT(); }

void UIHerosAndBags::onHeroClick(Node* /*button*/) { NOT_BUILT(); }

void UIHerosAndBags::onBagSortClick(Node* /*button*/) { NOT_BUILT(); }

void UIHerosAndBags::onSaveClick() { NOT_BUILT(); }

void UIHerosAndBags::OnItemBagClick() { NOT_BUILT(); }

const HeroData* UIHerosAndBags::HeroAt(int /*index*/) const { NOT_BUILT(); }

void UIHerosAndBags::initCells() { NOT_BUILT(); }

void UIHerosAndBags::bindCells() { NOT_BUILT(); }

void UIHerosAndBags::checkBagCapacity() { NOT_BUILT(); }

void UIHerosAndBags::initBagItems() { NOT_BUILT(); }

void UIHerosAndBags::initHeroEquipments() { NOT_BUILT(); }

void UIHerosAndBags::AddBagIcon(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIHerosAndBags::AddEquipIcon(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIHerosAndBags::ClearIcons(Icons& /*icons*/) { NOT_BUILT(); }

Ref<Node> UIHerosAndBags::FindEquipRoot(const ItemPtr& /*item*/) const { NOT_BUILT(); }

void UIHerosAndBags::BindHeroModel() { NOT_BUILT(); }

void UIHerosAndBags::RefreshArtifactCells() { NOT_BUILT(); }

void UIHerosAndBags::onPageClick(Node* /*button*/) { NOT_BUILT(); }

bool UIHerosAndBags::OnItemPageClick(Node* /*button*/) { NOT_BUILT(); }

void UIHerosAndBags::RefreshPage(int /*page*/, int /*maxPage*/) { NOT_BUILT(); }

void UIHerosAndBags::SetTabContext(const Node* /*context*/) { NOT_BUILT(); }

void UIHerosAndBags::onHeroTabClick(int /*tab*/) { NOT_BUILT(); }

void UIHerosAndBags::onCellClick(UICell* /*cell*/) { NOT_BUILT(); }

int UIHerosAndBags::RequiredGem() const { NOT_BUILT(); }

void UIHerosAndBags::OnConfirm(int /*result*/) { NOT_BUILT(); }

DESCRIBE(UIHerosAndBags::UiTabRef) { FIELDS(title, context, pfbPath); }

void UIHerosAndBags::UiTabRef::ShowContext(const Node* /*shown*/) const { NOT_BUILT(); }

DESCRIBE(UIHerosAndBags::UiBagTabsRef) { FIELDS(tabItem, tabPet, tabSoul, tabSkin); }

void UIHerosAndBags::UiBagTabsRef::ShowContext(const Node* /*shown*/) const { NOT_BUILT(); }

void UIHerosAndBags::UiBagTabsRef::ShowTitles() const { NOT_BUILT(); }

DESCRIBE(UIHerosAndBags::UiRootGroup) {
  FIELDS(equipUiRoot, artifactUiRoot, legacySkinUiRoot, newSkinUiRoot);
}

void UIHerosAndBags::UiRootGroup::SetEquip(bool /*show*/) const { NOT_BUILT(); }

void UIHerosAndBags::UiRootGroup::SetArtifact(bool /*show*/) const { NOT_BUILT(); }

void UIHerosAndBags::UiRootGroup::SetSkin(bool /*show*/, bool /*newSkin*/) const { NOT_BUILT(); }

DESCRIBE_ENUM(UIHerosAndBags::HB_SK) { MEMBERS(None, Init, InitHero, InitBag, Ready, Done); }
