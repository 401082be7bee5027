// The lower part of a hero's page: what the hero wears around its model, and the bag with its tabs
// for items, pets, souls of pets, and skins. The player drags things between them. Every move
// counts at once. Those within the bag are marked, and the server is told of all of them together.
//
// One class over several sources: pages, capacity and tabs here, _Moves for equipping and moving,
// _Actions for what a click on an item does, _Tabs for pets, souls and skins.
#pragma once

#include "core/patterns/ZVEventManager.h"
#include "engine/object/Component.h"

class ClickListener;
class HeroUI;
class InvUseItemEvent;
class ItemDataManager;
class Label;
class Node;
class UICell;
class UIItemRef;
class UIRotateObject;
class ZVSnsEvent;
enum class EConfig_Parts : int;
struct BagItemData;
struct HeroData;
struct ItemConfig;
namespace Inv {
struct Item;
}
namespace QelPet {
class UIPetItemRef;
class UIPetSoulRef;
}  // namespace QelPet
namespace QuvUI {
class UIArtifacts;
class UIHeroSoulRef;
class UISkinBagView;
}  // namespace QuvUI

class UIHerosAndBags : public Component, public ZVTools::IEventMessage {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using ItemList = std::vector<ItemPtr>;
  using Icons = std::vector<Ref<UIItemRef>>;
  using Cells = std::vector<Ref<UICell>>;
  using NewUiItem = Delegate<Ref<UIItemRef>(const ItemPtr& item)>;
  using IsItemDataValid = Delegate<bool(const ItemPtr& item)>;

  struct UiTabRef {
    Ref<Node> title;  // with a UICheckboxEx
    Ref<Node> context;
    std::string pfbPath;  // of the icon's template, below the context

    void ShowContext(const Node* shown) const;
    DESCRIBED(UiTabRef)
  };
  struct UiBagTabsRef {
    UiTabRef tabItem, tabPet, tabSoul, tabSkin;

    void ShowContext(const Node* shown) const;
    void ShowTitles() const;  // of the tabs that the player has
    DESCRIBED(UiBagTabsRef)
  };
  // Cells or icons by kind; the tabs of the hero screen show one kind or none.
  struct UiRootGroup {
    Ref<Node> equipUiRoot, artifactUiRoot, legacySkinUiRoot, newSkinUiRoot;

    void SetEquip(bool show) const;
    void SetArtifact(bool show) const;
    void SetSkin(bool show, bool newSkin) const;
    DESCRIBED(UiRootGroup)
  };
  enum class HB_SK : int { None = 0, Init = 1, InitHero = 2, InitBag = 3, Ready = 4, Done = 5 };

  static constexpr const char* sPetCellRoot = "0-cells";  // below a tab's context
  static constexpr const char* sSoulCellRoot = "0-cells";

  UiBagTabsRef uiBagTabs;
  std::vector<Ref<UIRotateObject>> rotateControls;
  Ref<Node> rootHeroCells, rootHeroEquipments;
  Ref<Node> rootBagCells, rootBagItems;
  Ref<Node> rootDragging;  // holds an icon while it is dragged
  Ref<ClickListener> goPrePage, goNextPage;
  Ref<Label> txtPage;
  Ref<ClickListener> goPreHero, goNextHero;
  Ref<ClickListener> goBlacksmithshop, goBagSort;
  Ref<UIItemRef> pfbItemRef;
  Ref<QuvUI::UIHeroSoulRef> pfbHeroSoulRef;
  Ref<Node> goNewHint;  // a soul in the bag can be used
  UiRootGroup cellUiGroup, itemUiGroup;
  Ref<HeroUI> rootHeroUI;  // which has opened it

  static UIHerosAndBags* sInstance();  // none while it is closed

  void OnEventReceived(const std::string& evtName, const Value& args) override;
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

  void reload(int page);  // below 0 the page stays
  void setHeroById(int id);
  void SetDropCells(const std::shared_ptr<HeroData>& hero);
  void refreshBagCapacity(int capacity);
  void addItemToBag(const std::shared_ptr<ItemConfig>& config);
  void GoTabItems();
  void GoTabProperties();
  void GoTabSkins(int heroId);
  void InitLegacySkinSettings();
  void CheckTheSwordCfx();
  void onHeroClick(Node* button);
  void onBagSortClick(Node* button);
  void onSaveClick();
  void OnItemBagClick();

  // Moves.
  void uploadMovedItems();
  void itemArmed(UIItemRef* icon);
  void itemUnarmed(UIItemRef* icon);

  // Actions.
  void itemUsed(UIItemRef* icon);  // without the server
  void onBagRefClick(UIItemRef* icon);
  void RefreshItem(const ItemPtr& item);
  void OpenBlacksmithshop(Node* button);
  void OnArtifactInfoClick();

  // Pets, souls and skins.
  void OnPetBag();
  void OnSoulBag();
  void OnPetBagClick();
  void OnSoulBagClick();
  void OnSkinBagClick();
  void AutoRefreshPets();
  void CopyPetItemPosition(float x, float y, float z);  // where the hero's pet is shown
  void RefreshHeroPet();

 private:
  std::shared_ptr<HeroData> HeroAt(int index) const;
  void initCells();
  void CountPages();
  void bindCells();
  void checkBagCapacity();
  void initBagItems();
  void initHeroEquipments();
  void AddBagIcon(const ItemPtr& item);
  void AddEquipIcon(const ItemPtr& item);
  static void ClearIcons(Icons& icons);
  static void Destroy(const Ref<UIItemRef>& icon);
  Ref<Node> FindEquipRoot(const ItemPtr& item) const;
  void BindHeroModel();
  void ShowArtifacts(bool show);
  void ShowWorn(bool equipment, bool skins);
  void RefreshArtifactCells();
  void onPageClick(Node* button);
  int Turned(const Node* button, int page, int maxPage) const;  // round and round
  bool OnItemPageClick(Node* button);
  void RefreshPage(int page, int maxPage);
  void SetTabContext(const Node* context);
  void onHeroTabClick(int tab);
  void onCellClick(UICell* cell);
  int RequiredGem() const;  // for the next cells
  void OnConfirm(int result);

  void onCellDrop(UICell* cell, UIItemRef* dragged);
  void onBagRefDrop(UIItemRef* target, UIItemRef* dragged);
  void onHeroCellDrop(UICell* cell, UIItemRef* dragged);
  void onHeroRefDrop(UIItemRef* target, UIItemRef* dragged);
  void setUIBagRefToBag(UIItemRef* icon, UICell* cell);  // without a cell the icon goes
  void setUIBagRefToHero(UIItemRef* icon);
  void TellEquipmentChanged() const;
  void uploadEquipItems(const ItemPtr& armed, const ItemPtr& unarmed);
  static void TakeBack(HeroData& hero, const ItemPtr& armed, int cell, const ItemPtr& unarmed);
  bool CheckArtifact(const ItemPtr& item) const;  // these tell the player why not
  bool CheckLevel(const ItemPtr& item) const;
  static bool IsSamePart(const ItemPtr& a, const ItemPtr& b);
  static bool IsCustomCell(const UICell& cell, EConfig_Parts part);
  Ref<UIItemRef> FindBagItemRefByPosition(int position) const;
  Ref<UIItemRef> FindEquipItemRefByPart(EConfig_Parts part) const;
  Ref<UIItemRef> getArmedUIItemRef(const UIItemRef* icon) const;
  Ref<UICell> getEquipmentCell(const UIItemRef* icon) const;
  Ref<UICell> getUICellByPosition(int position) const;
  int getCellPosition(const UICell* cell) const;

  void onEquipmentClick(UIItemRef* icon);
  void onConsumeClick(UIItemRef* icon);
  void onConsumeUsed(UIItemRef* icon);
  void onCoinClick(UIItemRef* icon);
  void OnPetCoinClick(UIItemRef* icon);
  void onItemDestroy(UIItemRef* icon);
  void OnItemDestroyEx(const ItemPtr& item);
  void AskDiscard(const Ref<UIItemRef>& icon);
  void confirmDiscard(const Ref<UIItemRef>& icon, bool ok);
  void RemoveBagIcon(Ref<UIItemRef> icon);
  bool CanLearn(const Inv::Item& item) const;  // tells the player why not
  void OnItemUsed(const InvUseItemEvent& answered);
  void sendUseItemEvent(const ItemPtr& item, const std::shared_ptr<HeroData>& hero);
  void sendSmashItemEvent(const ItemPtr& item, const Ref<UIItemRef>& icon);

  // Fills a page of a tab; icons are used again.
  void RefreshCustomItems(Icons& icons, const ItemList& items, const Cells& cells,
                          const NewUiItem& make, const IsItemDataValid& filter, int page) const;
  using CellDrop = Delegate<void(UICell* cell, UIItemRef* item)>;
  Cells FindCells(const UiTabRef& tab, const char* root, const CellDrop& onDrop) const;
  Ref<UIItemRef> NewIcon(const UIItemRef* pfb, const ItemPtr& item) const;
  void ShowEquipment();
  Ref<UICell> PetCell() const;
  void PutOnHero(UIItemRef* icon);
  void LoadPetCells();
  void LoadSoulCells();
  void RefreshPets();
  void RefreshSouls();
  Ref<UIItemRef> NewPetIcon(const ItemPtr& pet);
  Ref<UIItemRef> NewSoulIcon(const ItemPtr& soul);
  bool OnPetPageClick(Node* button);
  bool OnSoulPageClick(Node* button);
  bool OnSkinPageClick(Node* button);
  bool CheckHeroPetCellDrop(UICell* cell, UIItemRef* dragged);
  void ArmedHeroPet(UIItemRef* icon);
  void SendEquipPet(const std::string& petId);
  void OnEquipHeroPetReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void OnPetCellDrop(UICell* cell, UIItemRef* icon);
  void OnPetItemRefClick(UIItemRef* icon);
  void OnPetItemRefDrop(UIItemRef* target, UIItemRef* dragged);
  void OnSoulCellDrop(UICell* cell, UIItemRef* icon);
  void OnPetSoulRefClick(UIItemRef* icon);
  void OnPetSoulRefDrop(UIItemRef* target, UIItemRef* dragged);
  void SetEquipUiPet(UIItemRef* icon, bool equip);
  void EquipUiPet(UIItemRef* icon) { SetEquipUiPet(icon, true); }
  void UnEquipUiPet(UIItemRef* icon) { SetEquipUiPet(icon, false); }
  Ref<UIItemRef> GetPetUI(const ItemPtr& item) const;
  Ref<UIItemRef> GetSoulUI(const ItemPtr& item) const;
  Ref<UIItemRef> GetHeroEquipItem(const ItemPtr& pet);
  Ref<QuvUI::UISkinBagView> SkinView();

  Ref<ItemDataManager> mDataMgr;
  std::shared_ptr<BagItemData> mBagItemData;
  int mCurHero = 0;  // of the bag's heroes
  std::shared_ptr<HeroData> mCurHeroData;
  int mCurPage = 0, mNumberInPage = 0, mMaxPage = 0;
  Cells mEquipmentCells, mItemCells;  // those of the bag in the order of the page
  Icons mUiEquipments, mUiItems;
  HB_SK mStatus = HB_SK::None;
  Ref<QuvUI::UIArtifacts> mUiArt;
  bool mShowsArtifacts = true;

  Ref<QelPet::UIPetItemRef> pfbPetItem;
  Cells mPetDropCells;
  Icons mUiPetItems;
  int mCurPetPage = 0, mMaxPetPage = 1;
  Ref<UIItemRef> mArmedPet;  // of the hero
  Icons mUiEquipPets;        // of all heroes
  Ref<QelPet::UIPetSoulRef> pfbSoul;
  Cells mSoulDropCells;
  Icons mUiSoulItems;
  int mCurSoulPage = 0, mMaxSoulPage = 1;
  Ref<QuvUI::UISkinBagView> mSkinView;
  int mCurSkinPage = 0, mMaxSkinPage = 1;
  DESCRIBED(UIHerosAndBags)
};
