/*
 * Runs the main page of the hero screen and the opening and closing of the whole screen. Init
 * takes the shrine and calls GoToMain, which throws away the old places and icons and builds new
 * ones from the shrine's lists and the player's heroes. Places and icons call back into Hire,
 * Fire, Defence and CancelDefence, which pass the change on to the shrine. Leaving a hero's page
 * goes through ClearHeroTrans first, so that his model is gone and moved items are sent.
 */
#include "heroes/screens/HeroUI.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroRecoverRangeAssets.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/screens/HeroIcon.h"
#include "heroes/screens/HeroSlot.h"
#include "heroes/screens/SkillExplainUI.h"
#include "heroes/screens/UIFollowHeroView.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "shop/window/ShopUI.h"
#include "ui/display/CustomUISettings.h"
#include "ui/grids/UIPageNavigator.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

// Adding, removing and comparing the event share this one string, so the three cannot drift apart.
static const std::string& upStar() {
  static const std::string name = enumText(QuvData::HeroSoulManager::cSoulEvtNames::UpStar);
  return name;
}

static std::string filled(const char* key, int value) {
  return text::format(LangMappingKeys::GetString(key), {std::to_string(value)});
}

DESCRIBE(HeroUI, QuvUIBase, ZVTools::IEventMessage) {
  PARTS(heroMain, heroAndBag, returnBtn, slotRoot, pfbSlot, heroRoot, pfbIcon, equipLabel,
        propLabel, unselectColor, equipRoot, propRoot, titleLbl, countLbl, explain2Lbl, explain3Lbl,
        hero3dRoot, infoUI, skillUI, bagRoot, pfbBag, levelLbl, expCurLbl, expNeedLbl, expProgress,
        skill1Icon, skill2Icon, txtTitle2, vipItemNumLbl, pageNavigator, cfxHeroUpgrade, btnGoShop,
        btnLook, ckAvatar, ckSkins, btnFollowHero, goStarRoot, txtPropStar);
  HANDLERS(OnTabAvatarClick, OnTabPropertyClick, OnTabSkinClick, OnReturnClick, OnHero1Click,
           OnHero2Click, OnHero3Click, OnClickSkill, OnGoShopClick, OnLookClick, OnOpenFollowView,
           OnCloseClick, OnCloseImmediately);
}

void HeroUI::onWake() {
  QuvUIBase::onWake();
  ZVTools::ZVEventManager::Instance()->AddEvent(upStar(), this);
}

void HeroUI::onDestroy() { ZVTools::ZVEventManager::Instance()->RemoveEvent(upStar(), this); }

void HeroUI::OnEventReceived(const std::string& evtName, const Value& /*args*/) {
  if (evtName == upStar()) ShowHeroStar();
}

std::shared_ptr<HeroData> HeroUI::HeroOf(int objectID) const {
  return player().heroDict.get(QELObjectID(objectID));
}

// A building that is not a shrine leaves the screen unopened. The shrine and mPreData have to be
// set before GoToMain, which reads both.
void HeroUI::Init(QELBuilding* building) {
  mShrine = dynamic_cast<Shrine*>(building);
  if (!mShrine) return;
  Open(true);
  mShrine->Reset();
  mPreData = Conf::HeroConfManager::Instance();
  GoToMain();
  mShrine->hireComplete = {this, [this](QELObjectID hero) { HireComplete(hero); }};
  pageNavigator->onPageChanged = {this, &HeroUI::onPageChanged};
  // Looked up once and kept, since Init runs again at each opening.
  if (!mUISkillSettings) {
    mUISkillSettings = skillUI->node().parent()->get<QuvUI::CustomUISettings>();
  }
  // The bag outlives a closing of the screen, so it may be there from an earlier visit.
  if (mBag) mBag->uiBagTabs.ShowTitles();
}

void HeroUI::GoToMain() {
  mCurObjectID = ID_None;
  heroMain->active(true);
  heroAndBag->active(false);
  returnBtn->active(false);
  SetGoWingsShop(false);
  // CreateSlots appends to mHeroSlots, so the old places have to go first or they would stand
  // there twice.
  ClearMain();

  const std::vector<int>& requirements = mPreData->SlotUnlockReqs();
  mSlotCount = static_cast<int>(requirements.size());
  titleLbl->text(LangMappingKeys::HM_TITLE());
  countLbl->text(
      text::format(LangMappingKeys::HM_MAIN_COUNT(),
                   {std::to_string(mShrine->slotHeroList().size()), std::to_string(mSlotCount)}));
  // The texts explain the second and third place, hence indices 1 and 2. With two requirements
  // only the first text is set, and with one neither is.
  if (mSlotCount > 1) explain2Lbl->text(filled("HM_MAIN_EXPLAIN2", requirements[1]));
  if (mSlotCount > 2) explain3Lbl->text(filled("HM_MAIN_EXPLAIN3", requirements[2]));
  CreateSlots();
  CreateIcons();

  // GoToSub hooks OnAddHeroExp in here; on the main page there is no hero's experience to redraw.
  ItemDataManager::Instance()->onItemUsed = nullptr;
  RefreshVipAlchemyNum();
  skill2Icon->node().active(QelPet::PetManager::IsRelease());
  btnFollowHero->active(QuvData::ZVControlCenterAssets::Instance()->fnHasFollow > 0);
}

void HeroUI::CreateSlots() {
  const Shrine::HeroList& heroes = mShrine->slotHeroList();
  const std::vector<int>& requirements = mPreData->SlotUnlockReqs();
  for (int i = 0; i < mSlotCount; ++i) {
    const Ref<HeroSlot> slot =
        mHeroSlots.emplace_back(QuvUIUtility::CreateInstance(pfbSlot.get(), &slotRoot->node()));
    slot->node().name += std::to_string(i + 1);
    slot->node().active(true);
    // The shrine's list covers the open places in order, and its entries may be -1 for an empty
    // one. With three requirements and a list of two, places 0 and 1 are open and place 2 is
    // locked and shows requirements[2].
    if (i < std::ssize(heroes)) {
      slot->Init(this, heroes[i], mShrine->heroStateDict().get(heroes[i]));
    } else {
      slot->Init(requirements[i]);
    }
  }
  slotRoot->layout();
}

// Those with a place first.
void HeroUI::CreateIcons() {
  const auto add = [this](QELObjectID hero, bool showMaster) {
    const Ref<HeroIcon> icon = QuvUIUtility::CreateInstance(pfbIcon.get(), &heroRoot->node());
    icon->node().active(true);
    const auto state = mShrine->heroStateDict().get(hero);
    if (!state) return;
    if (showMaster) icon->showMaster = true;
    icon->Init(this, hero, true, state);
  };
  const Shrine::HeroList& hired = mShrine->slotHeroList();
  // Entries without hero data get no icon, so an empty place adds none.
  for (const QELObjectID hero : hired) {
    if (HeroOf(hero)) add(hero, false);
  }
  for (const auto& [hero, data] : player().heroDict) {
    // Heroes with a place already have their icon from the loop above; the search keeps them from
    // getting a second one.
    if (isHero(hero) && std::ranges::find(hired, hero) == hired.end()) add(hero, true);
  }
  heroRoot->layout();
}

void HeroUI::ClearMain() {
  // The member list is emptied before the nodes are destroyed, so HireComplete finds no places
  // while a hero's page is open.
  for (const Ref<HeroSlot>& slot : std::exchange(mHeroSlots, {})) {
    if (slot) slot->node().destroy();
  }
  for (HeroIcon* const icon : heroRoot->node().allBelow<HeroIcon>(true)) {
    // The template is spared in case it lies below the same root, as CreateIcons copies it again
    // next time.
    if (icon != pfbIcon) icon->node().destroy();
  }
}

void HeroUI::RefreshHeroCds() {
  for (HeroIcon* const icon : heroRoot->node().allBelow<HeroIcon>()) icon->SetRecoverCdUis();
}

void HeroUI::RefreshMasterCds() {
  for (HeroIcon* const icon : heroRoot->node().allBelow<HeroIcon>()) icon->SetFollowIcons();
}

// Joins the privilege's number and the healing items in stock: 2 and 3 give "x2+3", 2 and none
// give "x2". Without VIP data the first number is 0.
void HeroUI::RefreshVipAlchemyNum() {
  const auto& vip = player().vip;
  std::string number =
      fmt::format("x{}", vip ? vip->GetNumber(VipAssets_PrivilegeType::Alchemy) : 0);
  const auto healing = Conf::GameplayConfManager::Instance()->GetConfig<HeroRecoverConf>();
  const int items =
      healing ? ItemDataManager::Instance()->GetItemNumber(healing->hero_recovery_code) : 0;
  if (items > 0) number += fmt::format("+{}", items);
  vipItemNumLbl->text(number);
}

void HeroUI::SetSkinsUis() {
  const bool released = QuvData::SkinDataManager::Instance()->IsSkinsReleased();
  ckSkins->active(released);
  btnGoShop->active(released);
}

void HeroUI::SetGoWingsShop(bool show) {
  // Before the skins are released the button is left as it is; SetSkinsUis is what hides it then.
  if (QuvData::SkinDataManager::Instance()->IsSkinsReleased()) btnGoShop->active(show);
}

// He cannot follow another hero then.
void HeroUI::Hire(int objectID) {
  // The shrine hires only once the reply has come, so the removal of the follower precedes the
  // hiring. The id is captured by value because Hire has returned by then.
  player().FollowDataAdapter()->SendRemoveFollowByFollowHid(
      objectID, {this, [this, objectID](const auto& /*reply*/) {
                   mShrine->Hire(objectID);
                   player().CheckDefensePostHero();
                   // The icons still show who followed whom before the reply.
                   RefreshMasterCds();
                 }});
}

void HeroUI::HireComplete(int objectID) {
  // The answer may come after the player has closed the screen or opened a hero's page, where
  // there is no place to fill.
  if (!node().active() || !heroMain->active()) return;
  const Shrine::HeroList& heroes = mShrine->slotHeroList();
  const auto place = std::ranges::find(heroes, QELObjectID(objectID)) - heroes.begin();
  const auto state = mShrine->heroStateDict().get(QELObjectID(objectID));
  // A hero who is not in the list yields its size as his place, which fails this test: with two
  // entries that is 2 < 2. The number of places built is a second limit, since the list may be
  // longer than what is on the page.
  if (state && place < std::min(std::ssize(heroes), std::ssize(mHeroSlots))) {
    mHeroSlots[place]->Init(this, objectID, state);
  }
}

void HeroUI::Fire(int objectID) {
  const auto extra = player().FollowDataAdapter()->PlayerExtra();
  // The follow icons change only if the hero has data under the Master key, so in other cases the
  // shrine gets an empty action. This is looked up before the shrine sends him away.
  const bool leads = extra && extra->GetFollowData(QuvData::EmFollowKey::Master, objectID);
  mShrine->Fire(objectID, leads ? Action{this, &HeroUI::RefreshMasterCds} : Action{});
}

void HeroUI::Defence(int objectID) {
  mShrine->Defence(objectID);
  OnCloseClick();  // so that the player can place it
}

void HeroUI::CancelDefence(int objectID) { mShrine->CancelDefence(objectID); }

void HeroUI::OnOpenFollowView() {
  const int required =
      Conf::GameplayConfManager::Instance()->GetConfField("FollowHeroRequiredShrineLevel");
  // Without a shrine the player gets the same tip as with one of too low a level.
  const Ref<Shrine> shrine = ownCity()->shrine();
  if (shrine && shrine->level() >= required) {
    QuvUI::UIFollowHeroView::Open(this);
  } else {
    showTip(filled("HM_LEVELLIMIT", required));
  }
}

void HeroUI::OnGoShopClick() {
  const Ref<ShopUI> shop = QuvGameManager::instance()->ShopUI->get<ShopUI>();
  shop->Init();
  shop->OnWingClick();
}

void HeroUI::OnReturnClick() {
  // Goes before GoToMain, while the bag still holds the moves made on this hero's page.
  ClearHeroTrans();
  GoToMain();
}

// Also when a shop takes its place.
void HeroUI::OnClose() { TellMoves(); }

void HeroUI::OnCloseClick() {
  ClearHeroTrans();
  ClearMain();
  Close(false);
  stopRoutines();
  // stopRoutines has cut off the timers that would have ended the experience and upgrade effects,
  // so they are ended here; otherwise they would still be showing at the next opening.
  ResetEffects();
}

void HeroUI::OnCloseImmediately() {
  ClearHeroTrans();
  ClearMain();
  Close(true);
}
