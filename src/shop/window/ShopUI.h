// The shop window: a first menu, and pages of cards. Some pages come from the catalogue, others are
// fetched when they open. Other screens open it and jump to the page they need.
#pragma once

#include "game/player/Resource.h"
#include "ui/windows/QuvUIBase.h"

class Camera;
class ClickListener;
class IProcess;
class Grid;
class Image;
class Label;
class ReplaceShopBackground;
class Routine;
class ZVSnsEvent;
struct ServerResData;
class ShopItemCard;
class ShopUI_GetVipShopItemsEvent;
class ShopUI_GetVipShopPetRefreshEvent;
class ShopUI_GetVipShopPetsEvent;
class ShopUI_GetVipShopRefreshEvent;
struct ShopItemDatabase_ItemBase;
struct ShopUI_RefreshStatus;
struct ShopUI_ServerVipItemData;
struct ShopUI_VipItemList;

namespace Inv {
struct HeroSoul;
}  // namespace Inv

namespace QuvData {
struct ZVServerNewShopData;
}  // namespace QuvData

namespace QuvUI {
class UIVipShop;
}  // namespace QuvUI

enum class ShopUI_CategroySk : int {
  Defenses = 0,
  Resources = 1,
  Army = 2,
  Decorations = 3,
  Treasure = 4,
  Fight = 5,
  Shield = 6,
  HeroAndEquipment = 7,
  Shop = 8,  // the first menu
  VipShop = 9,
  MoshenShop = 10,
  WallRune = 11,
  Wings = 12,
  HeroSoul = 13
};

class ShopUI : public QuvUIBase {
 public:
  using CategroySk = ShopUI_CategroySk;
  enum class VipShopSk : int { Normal = 0, Pet = 1 };
  using GetVipShopItemsEvent = ShopUI_GetVipShopItemsEvent;
  using GetVipShopRefreshEvent = ShopUI_GetVipShopRefreshEvent;
  using GetVipShopPetRefreshEvent = ShopUI_GetVipShopPetRefreshEvent;
  using GetVipShopPetsEvent = ShopUI_GetVipShopPetsEvent;
  using RefreshStatus = ShopUI_RefreshStatus;
  using ServerVipItemData = ShopUI_ServerVipItemData;
  using VipItemList = ShopUI_VipItemList;
  using Cards = std::vector<Ref<ShopItemCard>>;
  using ItemPtr = std::shared_ptr<ShopItemDatabase_ItemBase>;

  static constexpr const char* cVipUIName = "UIVipShop";

  Ref<Node> btnHeroSoul, btnHeroSoulInfo;
  Ref<Node> m_ReturnBtn;
  Ref<ReplaceShopBackground> m_ReplaceShopBackground;
  Ref<Label> m_TitleText;
  Ref<Node> m_1ndMenuRoot, m_2ndMenuRoot;
  Ref<Node> m_2ndMenuItemsRootPanel;
  Ref<Grid> m_2ndMenuItemsGrid;
  Ref<Label> m_DiamondCount, m_GoldCount, m_FoodCount, m_IronCount;
  Ref<ShopItemCard> pfbBuildingCard, pfbOtherCard, pfbTreasureCard;
  // The grid of ordinary pages, and that of the treasure page.
  int ShopItemLines = 2, shopTreasureLines = 3;
  Vec2 ShopItemCell{350, 300}, ShopTreasureCell{620, 200};
  Vec3 ItemGridPos{-435, 150, 0}, TreasureGridPos{-435, 200, 0};

  void Init();
  void Init(int diamond, int gold, int food, int iron);
  void onEnable() override;

  void OnDefensesClick();
  void OnResourcesClick();
  void OnArmyClick();
  void OnDecorationsClick();
  void OnTreasureClick();
  void OnFightClick();
  void OnShieldClick();
  void OnHeroAndEquipmentClick();
  void OnWingClick();
  void OnSkinClick();
  void OnHeroSoulClick();
  void OpenHeroSoulShop();
  void LoadHeroSoulShopData();
  void OnHeroSoulInfoClick();
  void OnVipShopClick(int sk);  // VipShopSk
  void OpenMoshenShop();
  void LoadMoshenShopData();
  void OpenWallRuneShop();
  void LoadWallRuneShopData();
  void OnReturnClick();
  void OnCloseClick();

  VipShopSk VipSk() const { return mVipSk; }
  void ReInitOtherCardsResource();  // what can be paid has changed
  void ReInitTreasureCardsResource();
  Ref<ShopItemCard> GetCardPrefab(const ItemPtr& item) const;

 protected:
  void OnClose() override;
  void OnOpenComplete() override;
  void OnCloseComplete() override;

 private:
  void OnRefreshClick();
  void OnMoshenShopClick();
  void OnPetShopClick();
  void ShowResources(int diamond, int gold, int food, int iron);
  Cards& CardsOf(CategroySk category);
  std::array<Cards*, 5> AllCards();
  void StopCards();  // that are still to be made
  void DestroyCards(Cards& cards);
  void Release();
  void Set2ndMenu(CategroySk category);
  void PlaceCards();
  // Without items those of the catalogue.
  void Goto2ndMenu(CategroySk category, const std::vector<ItemPtr>* items = nullptr);
  void Request(const std::shared_ptr<ZVSnsEvent>& request, CategroySk category,
               std::function<void(ZVSnsEvent& reply)> show);
  void ShowGoods(CategroySk category, const QuvData::ZVServerNewShopData& data);
  QuvUI::UIVipShop& Entrance();
  void LoadVipItems();
  void ShowVipItems(const ServerVipItemData& data);
  void ShowRefreshPrice(const ServerResData& price);
  Routine RefreshLater(float delay);

  CategroySk mLastCategroy = CategroySk::Shop;  // on the screen
  CategroySk mAwaited = CategroySk::Shop;       // chosen last; its goods may still be on the way
  Cards mShopItemCards_Building, mShopItemCards_Resource, mShopItemCards_Other;
  Cards mShopItemCards_Treasure, mShopItemCards_VipItem;
  std::vector<Ref<Camera>> mDisabledCameras;  // of the scene, while it is open
  std::shared_ptr<IProcess> mDCCProcessShop;
  Ref<ClickListener> mBtnRefresh, mBtnMoshenShop, mBtnPetShop;
  Ref<Image> sprIcon;
  Ref<Label> txtPrice;
  Resource mReqRes = RESOURCE_Diamond;  // the price of a refresh
  int mReqNum = 0;
  Ref<QuvUI::UIVipShop> mVipShopUIRoot;
  VipShopSk mVipSk = VipShopSk::Normal;
  std::shared_ptr<QuvData::ZVServerNewShopData> mWallRuneData;
  DESCRIBED(ShopUI)
};
