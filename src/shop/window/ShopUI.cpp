#include "shop/window/ShopUI.h"

DESCRIBE_ENUM(ShopUI_CategroySk) {
  MEMBERS(Defenses, Resources, Army, Decorations, Treasure, Fight, Shield, HeroAndEquipment, Shop,
          VipShop, MoshenShop, WallRune, Wings, HeroSoul);
}

DESCRIBE(ShopUI, QuvUIBase) {
  PARTS(btnHeroSoul, btnHeroSoulInfo, m_ReturnBtn, m_ReplaceShopBackground, m_TitleText,
        m_1ndMenuRoot, m_2ndMenuRoot, m_2ndMenuItemsRootPanel, m_2ndMenuItemsGrid, m_DiamondCount,
        m_GoldCount, m_FoodCount, m_IronCount, pfbBuildingCard, pfbOtherCard, pfbTreasureCard,
        ShopItemLines, shopTreasureLines, ShopItemCell, ShopTreasureCell, ItemGridPos,
        TreasureGridPos);
  HANDLERS(OnDefensesClick, OnResourcesClick, OnArmyClick, OnDecorationsClick, OnTreasureClick,
           OnFightClick, OnShieldClick, OnHeroAndEquipmentClick, OnWingClick, OnSkinClick,
           OnHeroSoulClick, OnHeroSoulInfoClick, OnVipShopClick, OnReturnClick, OnCloseClick);
}

void ShopUI::Init() { NOT_BUILT(); }

void ShopUI::Init(int /*diamond*/, int /*gold*/, int /*food*/, int /*iron*/) { NOT_BUILT(); }

void ShopUI::Close(bool /*immediately*/) { NOT_BUILT(); }

void ShopUI::OnDefensesClick() { NOT_BUILT(); }

void ShopUI::OnResourcesClick() { NOT_BUILT(); }

void ShopUI::OnArmyClick() { NOT_BUILT(); }

void ShopUI::OnDecorationsClick() { NOT_BUILT(); }

void ShopUI::OnTreasureClick() { NOT_BUILT(); }

void ShopUI::OnFightClick() { NOT_BUILT(); }

void ShopUI::OnShieldClick() { NOT_BUILT(); }

void ShopUI::OnHeroAndEquipmentClick() { NOT_BUILT(); }

void ShopUI::OnWingClick() { NOT_BUILT(); }

void ShopUI::OnSkinClick() { NOT_BUILT(); }

void ShopUI::OnHeroSoulClick() { NOT_BUILT(); }

void ShopUI::OpenHeroSoulShop() { NOT_BUILT(); }

void ShopUI::LoadHeroSoulShopData() { NOT_BUILT(); }

void ShopUI::OnHeroSoulInfoClick() { NOT_BUILT(); }

void ShopUI::OnVipShopClick(int /*sk*/) { NOT_BUILT(); }

void ShopUI::OpenMoshenShop() { NOT_BUILT(); }

void ShopUI::LoadMoshenShopData() { NOT_BUILT(); }

void ShopUI::OpenWallRuneShop() { NOT_BUILT(); }

void ShopUI::LoadWallRuneShopData() { NOT_BUILT(); }

void ShopUI::OnReturnClick() { NOT_BUILT(); }

void ShopUI::OnCloseClick() { NOT_BUILT(); }

void ShopUI::ReInitOtherCardsResource() { NOT_BUILT(); }

void ShopUI::ReInitTreasureCardsResource() { NOT_BUILT(); }

Ref<ShopItemCard> ShopUI::GetCardPrefab(const ItemPtr& /*item*/) const { NOT_BUILT(); }

void ShopUI::OnRefreshClick() { NOT_BUILT(); }

void ShopUI::OnMoshenShopClick() { NOT_BUILT(); }

void ShopUI::OnPetShopClick() { NOT_BUILT(); }

void ShopUI::OpenCategory(CategroySk /*category*/) { NOT_BUILT(); }

DESCRIBE_ENUM(ShopUI::VipShopSk) { MEMBERS(Normal, Pet); }
