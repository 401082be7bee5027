/*
 * Runs the shop window, in which a first menu and many pages share one title and one card grid. A
 * page click either goes straight to Goto2ndMenu with the catalogue's goods or passes through
 * Request, whose reply handler calls it with fetched ones. Set2ndMenu records the page in
 * mLastCategroy and mAwaited: the first tells what is on the screen, the second which reply may
 * still draw. Cards live in lists by kind, are hidden on a change of page and are destroyed on
 * closing.
 */
#include "shop/window/ShopUI.h"

#include "base/scene/BuildSceneManager.h"
#include "base/walls_and_items/UpgradeWallRuneEvent.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "channels/payment/GetPurchaseInfoEvent.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/shop/VipShopItemConf.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "heroes/data/SkinDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/cultivation/UICultivatePandora.h"
#include "pets/collection/PandoraKeyConf.h"
#include "pets/requests/PandoraBuySingleEvent.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "scripting/QelCsProxy.h"
#include "shop/catalogue/AppStoreConfig.h"
#include "shop/catalogue/ExchangeGiftConf.h"
#include "shop/catalogue/ItemTreasure.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "shop/catalogue/ZVServerNewShopData.h"
#include "shop/window/GetVipShopItemsEvent.h"
#include "shop/window/ReplaceShopBackground.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/UIVipShop.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/UIPopupDesc.h"
#include "ui/lists/DeferredCardsCreator.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using CategroySk = ShopUI::CategroySk;
using ItemList = ShopItemDatabase::ItemList;

// Goto2ndMenu passes the text of a member to the catalogue lookup, so renaming one also changes
// the key under which its goods are sought.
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
           OnHeroSoulClick, OnHeroSoulInfoClick, OnVipShopClick, OnPetShopClick, OnReturnClick,
           OnCloseClick);
}

namespace {

// The rows on sale of a reply, as goods.
template <class Row>
ItemList onSale(const std::vector<std::shared_ptr<Row>>& rows) {
  ItemList items;
  for (const auto& row : rows) {
    // Null rows and rows whose enable is 0 or less are left out; the others keep the order of the
    // reply.
    if (row && row->enable > 0) items.push_back(row);
  }
  return items;
}

// True in review mode and during the tutorial. The defences and resources clicks then show their
// catalogue page at once and send no request.
bool sellsPlainPagesOnly() {
  return QuvLua::QelCsProxy::Instance()->InReview() || TutRoot::sTutorialMode();
}

}  // namespace

void ShopUI::onEnable() {
  // The helper component also marks that the set-up was done. A later enable finds it and skips
  // the block, so PlaceCards is not attached to resized a second time.
  if (!get<QuvLua::BuiltInAtlasHelper>()) {
    add<QuvLua::BuiltInAtlasHelper>()->ReplaceBuiltAtlas();
    if (m_ReplaceShopBackground) m_ReplaceShopBackground->resized += {this, &ShopUI::PlaceCards};
    const auto switches = QuvData::ZVControlCenterAssets::Instance();
    // Without the switches the button is hidden, just as with fnHeroSoul at 0.
    btnHeroSoul->active(switches && switches->fnHeroSoul > 0);
  }
}

void ShopUI::Init() {
  const PlayerData& player = ::player();
  Init(player.GetGem(), player.GetGold(), player.GetFood(), player.GetIron());
}

void ShopUI::Init(int diamond, int gold, int food, int iron) {
  ShowResources(diamond, gold, food, iron);
  Open(true);
  m_ReplaceShopBackground->Replace();
  // Release puts mLastCategroy back to Shop on closing, so this lands on the first menu. With
  // MoshenShop still in it, the call would close the window again and open UICultivatePandora.
  OnReturnClick();
}

void ShopUI::ShowResources(int diamond, int gold, int food, int iron) {
  m_DiamondCount->text(std::to_string(diamond));
  m_GoldCount->text(std::to_string(gold));
  m_FoodCount->text(std::to_string(food));
  m_IronCount->text(std::to_string(iron));
}

// Several pages share a list: Defenses, Army and Decorations use the building cards, while pages
// such as Fight, Shield, Wings and MoshenShop fall to the default. Goto2ndMenu thus hands
// RefreshItemCardObjects whatever the earlier pages of the same group left in the list.
ShopUI::Cards& ShopUI::CardsOf(CategroySk category) {
  switch (category) {
    case CategroySk::Defenses:
    case CategroySk::Army:
    case CategroySk::Decorations:
      return mShopItemCards_Building;
    case CategroySk::Resources:
      return mShopItemCards_Resource;
    case CategroySk::Treasure:
      return mShopItemCards_Treasure;
    case CategroySk::VipShop:
      return mShopItemCards_VipItem;
    default:
      return mShopItemCards_Other;
  }
}

// Set2ndMenu hides and Release destroys cards through this array alone. A new list has to be added
// here, and the size raised, or its cards would stay on the screen when the page changes.
std::array<ShopUI::Cards*, 5> ShopUI::AllCards() {
  return {&mShopItemCards_Resource, &mShopItemCards_Building, &mShopItemCards_Other,
          &mShopItemCards_Treasure, &mShopItemCards_VipItem};
}

void ShopUI::StopCards() {
  // The member is cleared before Stop runs, so a repeated call finds nothing to stop.
  if (mDCCProcessShop) std::exchange(mDCCProcessShop, nullptr)->Stop();
}

// Switches title, roots and buttons to a page but makes no cards. Goto2ndMenu builds on it, and
// the shops that change page before their goods arrive call it directly.
void ShopUI::Set2ndMenu(CategroySk category) {
  mLastCategroy = mAwaited = category;
  // The VIP page has two forms under one category, so mVipSk must be set before this runs;
  // OnVipShopClick does so first.
  const bool forPets = category == CategroySk::VipShop && mVipSk == VipShopSk::Pet;
  m_TitleText->text(forPets ? LangMappingKeys::GetStringEx("ITT_TitlePetShop")
                            : QuvUIUtility::ConvertShopCatalog(category));
  // Comes before the loop that hides the cards: a process still at work could otherwise add cards
  // of the old page after it.
  StopCards();
  const bool isMenu = category == CategroySk::Shop;
  m_1ndMenuRoot->active(isMenu);
  m_2ndMenuRoot->active(!isMenu);
  m_2ndMenuItemsRootPanel->active(!isMenu);
  m_ReturnBtn->active(!isMenu && category != CategroySk::VipShop);
  for (Cards* cards : AllCards()) {
    for (const Ref<ShopItemCard>& card : *cards) card->node().active(false);
  }
  ownCity()->CancelSelect();
}

// At the left edge, whatever the screen's shape.
void ShopUI::PlaceCards() {
  // Read from the member and not from a parameter, because this also runs when the background is
  // resized. Goto2ndMenu therefore has to call Set2ndMenu first.
  const bool isTreasure = mLastCategroy == CategroySk::Treasure;
  // With a root 1200 wide, x moves by 480 - 600 = -120, from -435 to -555. That is 45 from the
  // left edge at -600, the same gap as between -435 and -480 on a width of 960. Without a UiRoot
  // the place is taken unshifted.
  Vec3 place = isTreasure ? TreasureGridPos : ItemGridPos;  // on a screen 960 wide
  if (const Ref<UiRoot> root = QuvUIUtility::TopUIRoot(&node()))
    place.x += 480 - root->size().x / 2;
  m_2ndMenuItemsGrid->node().localPosition(place);
}

// Shows a page and starts making its cards. A null items stands for the catalogue's list of the
// category, while a list that is given, even an empty one, is used as it is.
void ShopUI::Goto2ndMenu(CategroySk category, const ItemList* items) {
  Set2ndMenu(category);
  // Only hides the info button. OnHeroSoulClick is what shows it, before the page arrives, so the
  // HeroSoul page must leave it alone.
  if (category != CategroySk::HeroSoul) btnHeroSoulInfo->active(false);
  // The first menu has no cards: the grid keeps its last layout and no process is started.
  if (category == CategroySk::Shop) return;
  const bool isTreasure = category == CategroySk::Treasure;
  const Vec2 cell = isTreasure ? ShopTreasureCell : ShopItemCell;
  PlaceCards();
  m_2ndMenuItemsGrid->perLine = isTreasure ? shopTreasureLines : ShopItemLines;
  m_2ndMenuItemsGrid->cellWidth = cell.x;
  m_2ndMenuItemsGrid->cellHeight = cell.y;
  // Kept so that StopCards can end it when the page changes or the window closes. Set2ndMenu has
  // already stopped the process of the page before, which this assignment would otherwise leave
  // running without a handle.
  mDCCProcessShop = ShopItemDatabase::RefreshItemCardObjects(
      this, CardsOf(category), m_2ndMenuItemsGrid,
      items ? *items : ShopItemDatabase::GetItemIdsByCatalog(enumText(category)), nullptr,
      m_2ndMenuItemsRootPanel->get<ScrollPanel>());
}

void ShopUI::OnReturnClick() {
  // The exchange sets Shop before the old page is tested, so the state is already reset when Close
  // runs. From MoshenShop the way back leads to UICultivatePandora; from other pages it leads to
  // the first menu.
  if (std::exchange(mLastCategroy, CategroySk::Shop) == CategroySk::MoshenShop) {
    Close(false);
    QelPet::UICultivatePandora::Open();
    return;
  }
  Goto2ndMenu(CategroySk::Shop);
  // The root exists only once Entrance has run, that is after a visit to one of the changing
  // shops.
  if (mVipShopUIRoot) mVipShopUIRoot->HideButtons();
}

void ShopUI::OnCloseClick() {
  mLastCategroy = CategroySk::Shop;
  Close(false);
}

// The scene behind the window is not seen.
void ShopUI::OnOpenComplete() {
  constexpr unsigned uiLayers = 0x7800;  // windows, dialogs and tips
  for (Camera* camera : Scene::all<Camera>()) {
    // The mask covers layers 11 to 14, and a camera that draws even one of them stays on. Cameras
    // that were already off are not recorded, so Release does not switch on what was off before
    // the opening.
    if (!camera->enabled() || (camera->layerMask & uiLayers) != 0) continue;
    camera->enabled(false);
    mDisabledCameras.push_back(camera);
  }
}

void ShopUI::OnClose() { Release(); }

// Release runs here again after OnClose. It empties each list as it takes it, so the second run
// only handles what was added in between. stopRoutines then ends the waits of RefreshLater.
void ShopUI::OnCloseComplete() {
  Release();
  stopRoutines();
}

// Also when another screen closes this one: the next opening begins with the menu.
void ShopUI::Release() {
  // No request is made for the category Shop, so a reply still on its way matches nothing in
  // Request and is dropped.
  mLastCategroy = mAwaited = CategroySk::Shop;
  // Must come before the cards are destroyed, or the process could put new ones into lists that
  // have just been emptied.
  StopCards();
  for (Cards* cards : AllCards()) DestroyCards(*cards);
  for (const Ref<Camera>& camera : std::exchange(mDisabledCameras, {})) {
    if (camera) camera->enabled(true);
  }
}

void ShopUI::DestroyCards(Cards& cards) {
  // The list is emptied first and the nodes are destroyed from the copy, so the member does not
  // hold cards that are being destroyed.
  for (const Ref<ShopItemCard>& card : std::exchange(cards, {})) {
    if (card) card->node().destroy();
  }
}

// This page and the next five take their goods from the catalogue and need no reply.
void ShopUI::OnArmyClick() { Goto2ndMenu(CategroySk::Army); }
void ShopUI::OnDecorationsClick() { Goto2ndMenu(CategroySk::Decorations); }
void ShopUI::OnTreasureClick() { Goto2ndMenu(CategroySk::Treasure); }
void ShopUI::OnFightClick() { Goto2ndMenu(CategroySk::Fight); }
void ShopUI::OnShieldClick() { Goto2ndMenu(CategroySk::Shield); }
void ShopUI::OnHeroAndEquipmentClick() { Goto2ndMenu(CategroySk::HeroAndEquipment); }

void ShopUI::OnDefensesClick() {
  if (sellsPlainPagesOnly()) {
    Goto2ndMenu(CategroySk::Defenses);
  } else {
    LoadWallRuneShopData();
  }
}

void ShopUI::OnResourcesClick() {
  if (sellsPlainPagesOnly()) {
    Goto2ndMenu(CategroySk::Resources);
    return;
  }
  Request(std::make_shared<QuvSP::GetBuildExchangeEvent>(), CategroySk::Resources,
          [this](ZVSnsEvent& reply) {
            const auto data = static_cast<QuvSP::GetBuildExchangeEvent&>(reply).Data();
            // The page is read from the catalogue, since no items are passed below. The exchange
            // list must therefore be stored there before Goto2ndMenu runs.
            ShopItemDatabase::SetExchangeGiftsFromResource(data->exchange_list);
            Goto2ndMenu(CategroySk::Resources);
          });
}

// What the player sees stays until the reply brings the page. When he has chosen another one by
// then, or closed the window, the reply is dropped.
void ShopUI::Request(const std::shared_ptr<ZVSnsEvent>& request, CategroySk category,
                     std::function<void(ZVSnsEvent& reply)> show) {
  // Only mAwaited changes here; mLastCategroy goes on naming the page on the screen. Ask for Wings
  // and then click Fight: Set2ndMenu writes Fight into mAwaited, and the late Wings reply no
  // longer matches.
  mAwaited = category;
  askInBackground(this, request, [this, category, show](const auto& reply) {
    if (mAwaited == category && node().activeInScene()) show(*reply);
  });
}

// The catalogue stands in for a list that the reply does not have.
void ShopUI::ShowGoods(CategroySk category, const QuvData::ZVServerNewShopData& data) {
  // Only a missing list leads to the catalogue. A list with nothing on sale is passed on empty, so
  // such a shop does not fill up with catalogue goods.
  if (!data.item_list) return Goto2ndMenu(category);
  const ItemList items = onSale(*data.item_list);
  Goto2ndMenu(category, &items);
}

void ShopUI::OpenWallRuneShop() { LoadWallRuneShopData(); }

// Puts the wall rune goods in front of the catalogue's defences on one page. Without all wall
// levels, or when the reply has a code other than 0, the page shows the catalogue alone.
void ShopUI::LoadWallRuneShopData() {
  if (!QuvData::WallRuneManager::Instance()->HasAllWallLevels()) {
    Goto2ndMenu(CategroySk::Defenses);
    return;
  }
  Request(std::make_shared<QuvData::GetWallRuneShopDataEvent>(), CategroySk::Defenses,
          [this](ZVSnsEvent& reply) {
            mWallRuneData = static_cast<QuvData::GetWallRuneShopDataEvent&>(reply).Data();
            if (mWallRuneData->code != 0) {
              if (!mWallRuneData->msg.empty()) showTip(mWallRuneData->msg);
              return Goto2ndMenu(CategroySk::Defenses);
            }
            ItemList items;
            if (mWallRuneData->item_list) {
              // Gets the full list before onSale picks from it. The result of the call is not
              // read, so the order matters where the script alters rows: onSale looks at enable
              // afterwards.
              QuvLua::QelCsProxy::Instance()->CallModuleMethod(
                  "GameUtil.NewShopItemFliter", "CheckData",
                  {Value::from(*mWallRuneData->item_list)});
              items = onSale(*mWallRuneData->item_list);
            }
            const ItemList& others = ShopItemDatabase::GetItemIdsByCatalog("Defenses");
            // Appended to the local list, so the catalogue's own list is not changed. When the
            // reply has no list, these are the only goods.
            items.insert(items.end(), others.begin(), others.end());
            Goto2ndMenu(CategroySk::Defenses, &items);
          });
}

void ShopUI::OnWingClick() { OnSkinClick(); }

void ShopUI::OnSkinClick() {
  // Under the old skin system the Wings page comes from the catalogue, and no request is sent.
  if (!QuvData::SkinDataManager::Instance()->NewSkinSystem()) {
    Goto2ndMenu(CategroySk::Wings);
    return;
  }
  Request(std::make_shared<QuvData::GetSkinShopItemEvent>(), CategroySk::Wings,
          [this](ZVSnsEvent& reply) {
            ShowGoods(CategroySk::Wings,
                      *static_cast<QuvData::GetSkinShopItemEvent&>(reply).Data());
          });
}

void ShopUI::OnHeroSoulClick() {
  // Shown at once, while the goods are still on their way. OpenHeroSoulShop asks for the same page
  // without touching this button.
  btnHeroSoulInfo->active(true);
  LoadHeroSoulShopData();
}

void ShopUI::OpenHeroSoulShop() { LoadHeroSoulShopData(); }

void ShopUI::LoadHeroSoulShopData() {
  Request(std::make_shared<QuvData::GetHeroSoulItemEvent>(), CategroySk::HeroSoul,
          [this](ZVSnsEvent& reply) {
            ShowGoods(CategroySk::HeroSoul,
                      *static_cast<QuvData::GetHeroSoulItemEvent&>(reply).Data());
          });
}

void ShopUI::OnHeroSoulInfoClick() {
  QuvUI::UIPopupDesc::OpenAbUi(SnsGlobal::instance()->dialogUI->node().parent(), "LegacyUis",
                               "UIHeroSoulPopupDesc", nullptr);
}

void ShopUI::OpenMoshenShop() { LoadMoshenShopData(); }

void ShopUI::OnMoshenShopClick() { LoadMoshenShopData(); }

void ShopUI::LoadMoshenShopData() {
  // Changes page before asking, unlike the defences or resources. Title and empty page appear at
  // once, and OnReturnClick already leads to UICultivatePandora while the reply is awaited. A
  // reply with an error code leaves the page empty.
  Set2ndMenu(CategroySk::MoshenShop);
  Entrance().SetMoshenShop();
  Request(std::make_shared<QelPet::GetPandoraShopDataEvent>(), CategroySk::MoshenShop,
          [this](ZVSnsEvent& reply) {
            const auto data = static_cast<QelPet::GetPandoraShopDataEvent&>(reply).Data();
            if (data->code != 0) {
              if (!data->msg.empty()) showTip(data->msg);
              return;
            }
            const ItemList items = onSale(data->item_list);
            Goto2ndMenu(CategroySk::MoshenShop, &items);
          });
}

// The buttons beside the changing shops.
QuvUI::UIVipShop& ShopUI::Entrance() {
  // Built on first use and kept for later visits. ShowVipItems and ShowRefreshPrice need
  // mBtnRefresh, so this has to run before a VIP reply is shown.
  if (!mVipShopUIRoot) {
    mVipShopUIRoot = QuvUI::UIVipShop::Open(m_ReplaceShopBackground->m_TopLeft);
    mBtnRefresh = mVipShopUIRoot->GetButtonEvent(0);
    mBtnMoshenShop = mVipShopUIRoot->GetButtonEvent(1);
    mBtnPetShop = mVipShopUIRoot->GetButtonEvent(2);
    mBtnRefresh->click = {this, [this](Node*) { OnRefreshClick(); }};
    mBtnMoshenShop->click = {this, [this](Node*) { OnMoshenShopClick(); }};
    mBtnPetShop->click = {this, [this](Node*) { OnPetShopClick(); }};
  }
  return *mVipShopUIRoot;
}

void ShopUI::OnPetShopClick() { OnVipShopClick(int(VipShopSk::Pet)); }

void ShopUI::OnVipShopClick(int sk) {
  // Set first, because Set2ndMenu takes the title from it and LoadVipItems the kind of request.
  // The code here compares with Pet only, so any number other than 1 acts like Normal.
  mVipSk = VipShopSk(sk);
  Set2ndMenu(CategroySk::VipShop);
  LoadVipItems();
  if (mVipSk == VipShopSk::Pet) {
    Entrance().SetPetShop();
  } else {
    Entrance().SetVipShop();
  }
}

void ShopUI::LoadVipItems() {
  const std::shared_ptr<GetVipShopItemsEvent> request =
      mVipSk == VipShopSk::Pet ? std::make_shared<GetVipShopPetsEvent>()
                               : std::make_shared<GetVipShopItemsEvent>();
  Request(request, CategroySk::VipShop, [this](ZVSnsEvent& reply) {
    // The pet request converts to the ordinary one, so this cast fits both shops.
    const auto& data = static_cast<GetVipShopItemsEvent&>(reply).Data();
    if (data->code == 0) ShowVipItems(*data);
  });
}

void ShopUI::ShowVipItems(const ServerVipItemData& data) {
  const int now = serverNow();
  ItemList items;
  // Ends the waits of the previous list before new ones start. Otherwise each reload would add its
  // own set, and one due time would fetch the page several times.
  stopRoutines();
  UiCamera::asks(mBtnRefresh->node());  // who clicks on pays for no others yet
  for (const auto& list : data.items) {
    items.insert(items.end(), list->item_list.begin(), list->item_list.end());
    // Each list has its own due time: one that is 600 seconds ahead reloads the whole page after
    // 600 seconds, and the new reply sets all waits afresh. A time that is now or past starts no
    // wait.
    if (list->next_refresh_time > now) run(RefreshLater(float(list->next_refresh_time - now)));
  }
  if (data.refresh_status) ShowRefreshPrice(data.refresh_status->refresh_price);
  // The other pages keep their hidden cards, but the VIP ones are destroyed, so Goto2ndMenu starts
  // here from an empty list.
  DestroyCards(mShopItemCards_VipItem);
  Goto2ndMenu(CategroySk::VipShop, &items);
}

// The first resource that is asked for; the last price holds when none is.
void ShopUI::ShowRefreshPrice(const ServerResData& price) {
  for (const auto& [resource, amount] : {std::pair(RESOURCE_Diamond, price.gem),
                                         {RESOURCE_Iron, price.iron},
                                         {RESOURCE_Gold, price.gold},
                                         {RESOURCE_Food, price.oil}}) {
    // With gem 0, iron 500 and gold 300 the price becomes 500 iron, and the gold is not looked at.
    // OnRefreshClick later checks the purse against the pair stored here.
    if (amount < 1) continue;
    mReqRes = resource;
    mReqNum = amount;
    break;
  }
  Node& button = mBtnRefresh->node();
  // Looked up once and kept, since the button stays the same after Entrance has made it.
  if (!sprIcon) sprIcon = button.find<Image>("icon");
  if (!txtPrice) txtPrice = button.find<Label>("price");
  sprIcon->picture(QuvUIUtility::ConvertResourceType2Constant(mReqRes));
  txtPrice->text(std::to_string(mReqNum));
}

void ShopUI::OnRefreshClick() {
  const Ref<BuildSceneManager> home = ownCity();
  // When the purse does not cover the price, no request goes out.
  if (!home->HasEnoughResource({mReqRes, mReqNum})) return;
  const std::shared_ptr<GetVipShopRefreshEvent> request =
      mVipSk == VipShopSk::Pet ? std::make_shared<GetVipShopPetRefreshEvent>()
                               : std::make_shared<GetVipShopRefreshEvent>();
  askBackendForAnyAnswer(this, request, [this](const auto& reply) {
    const auto& data = reply->Data();
    if (data->code != 0) return;
    // The purse is brought up to date first, because ReInitOtherCardsResource reads the amounts
    // from the player.
    player().SyncServerData(data->res);
    ReInitOtherCardsResource();
    // The payment is entered whether or not the player has left the page; only the new cards
    // depend on the VIP page still being shown.
    if (mLastCategroy == CategroySk::VipShop) ShowVipItems(*data);
  });
}

Routine ShopUI::RefreshLater(float delay) {
  co_await seconds(delay);
  // The player may have gone to another page during the wait, and a request would then set
  // mAwaited and could pull him back.
  if (mLastCategroy == CategroySk::VipShop) LoadVipItems();
}

// Refreshes the amounts at the top and the cards of three lists, those of hidden pages included.
// The treasure cards have their own call below.
void ShopUI::ReInitOtherCardsResource() {
  const PlayerData& player = ::player();
  ShowResources(player.GetGem(), player.GetGold(), player.GetFood(), player.GetIron());
  for (Cards* const cards :
       {&mShopItemCards_Other, &mShopItemCards_Building, &mShopItemCards_VipItem}) {
    for (const Ref<ShopItemCard>& card : *cards) card->ReInitResource();
  }
}

void ShopUI::ReInitTreasureCardsResource() {
  for (const Ref<ShopItemCard>& card : mShopItemCards_Treasure) card->ReInitResource();
}

Ref<ShopItemCard> ShopUI::GetCardPrefab(const ItemPtr& item) const {
  const ShopItemDatabase_ItemBase* const goods = item.get();
  // Tested first, since for such goods the category text decides and not the type: "Building" gets
  // the building card and any other text the ordinary one. Goods that match none of the types
  // below, and a null item, also end with pfbOtherCard.
  if (const auto* sale = dynamic_cast<const Conf::NewShopItemConfig*>(goods)) {
    return sale->category == "Building" ? pfbBuildingCard : pfbOtherCard;
  }
  if (dynamic_cast<const ShopItemDatabase_ItemTreasure*>(goods) ||
      dynamic_cast<const Conf::AppStoreConfig*>(goods)) {
    return pfbTreasureCard;
  }
  return dynamic_cast<const ShopItemDatabase_ItemBuilding*>(goods) ? pfbBuildingCard : pfbOtherCard;
}

DESCRIBE_ENUM(ShopUI::VipShopSk) { MEMBERS(Normal, Pet); }
