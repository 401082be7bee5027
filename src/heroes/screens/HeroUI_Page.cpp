// The page of one hero.
#include "api/items/InvUseItemEvent.h"
#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/Hero.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "game/OwnCity.h"
#include "game/animation/AnimControl.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/screens/HeroFashionManager.h"
#include "heroes/screens/HeroInfoUI.h"
#include "heroes/screens/HeroModel.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/SkillExplainUI.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/ItemDataManager.h"
#include "pets/collection/PetManager.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/display/CustomUISettings.h"
#include "ui/grids/UIPageNavigator.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/texts_and_pictures/UIRotateObject.h"
#include "ui/windows/QuvUIUtility.h"

using QuvData::HeroFashionManager;

// The skins have no SubLabelType of their own: mSubLabelType is Equip for them too, so the check
// box of their head is what tells the two tabs apart.
static bool showsSkins(const HeroUI& screen) {
  const auto* const head = screen.ckSkins->get<UICheckboxEx>();
  return head && head->IsChecked();
}

// The new panel lays itself out in its first frames and would hide the tab again.
static Routine showEquipment(Ref<HeroUI> screen) {
  // Taken before the waits, so that a skins tab chosen by the player during them can be told from
  // one that was open all along.
  const bool hadSkins = showsSkins(*screen);
  co_await endOfFrame();
  co_await nextFrame();
  co_await endOfFrame();
  // The screen can be destroyed during the waits, so it is tested again before use.
  if (!screen) co_return;
  if (!hadSkins && showsSkins(*screen)) {  // chosen meanwhile
    screen->OnTabSkinClick();
    co_return;
  }
  screen->equipRoot->active(true);
  screen->ckAvatar->IsChecked(true);
  screen->OnTabAvatarClick();
}

// Builds the page of one hero, or of the mercenary if the player has not got that hero. The
// fallback happens at most once, because the mercenary himself fails its condition. If he has no
// data or the hero has no configuration, nothing on the screen is changed.
void HeroUI::GoToSub(int objectID) {
  const std::shared_ptr<HeroData> hero = HeroOf(objectID);
  if (!hero && objectID != HID_Mercenary) return GoToSub(HID_Mercenary);  // everybody has him
  const auto row = Conf::HeroConfManager::Instance()->GetData(QELObjectID(objectID));
  if (!hero || !row) return;
  mCurObjectID = QELObjectID(objectID);
  if (const auto& bag = ItemDataManager::Instance()->SelfData()) {
    for (int i = 0; i < std::ssize(bag->heros); ++i) {
      // A page number is the index in the bag's list, so the third hero is page 2. A hero who is
      // not in the list leaves mCurPage as it was.
      if (bag->heros[i]->objectID == objectID) mCurPage = i;
    }
    pageNavigator->initPage(mCurPage, static_cast<int>(bag->heros.size()));
  }
  mCurSkillID = row->skillID;

  heroAndBag->active(true);
  returnBtn->active(true);
  heroMain->active(false);
  SetGoWingsShop(true);
  // Hidden when the next look is the one already worn, that is when there is nothing to change to.
  btnLook->active(HeroFashionManager::Instance()->NextLook(*hero) != hero->fashion_index);
  ClearMain();
  titleLbl->text(QuvUIUtility::GetHeroName(objectID));
  if (mUISkillSettings) mUISkillSettings->SetUIIndex(hero->extra_slot > 0 ? 1 : 0);
  SetSkillIcon();
  // SelectEquipLabel returns early if its tab is already chosen. Without this reset, going from
  // one hero's equipment to another's would not build the new model.
  mSubLabelType = SubLabelType::None;
  SelectEquipLabel(true);
  InitExp(objectID);
  // Comes after SelectEquipLabel because OpenBag hands the new model to the rotate controls.
  if (Conf::GameSettingsConfManager::Instance()->hasItemSystem()) OpenBag();
  if (mBag) {
    mBag->SetDropCells(hero);
    const Vec3 place = skill2Icon->node().position();
    mBag->CopyPetItemPosition(place.x, place.y, place.z);
    mBag->AutoRefreshPets();
  }
  // From here on used items update this page, until GoToMain takes the hook away.
  ItemDataManager::Instance()->onItemUsed = {this, &HeroUI::OnAddHeroExp};
  ShowHeroStar();
}

void HeroUI::SetSkillIcon() {
  const auto skill = Conf::HeroSkillConfManager::Instance()->GetData(mCurSkillID);
  // A skill without a configured name uses its enum name, so Production gives "Skill-Production".
  skill1Icon->picture(skill && !skill->name.empty() ? skill->name
                                                    : "Skill-" + enumText(mCurSkillID));
}

// Creates the bag on the first hero's page and afterwards reuses it for the next hero. Only a new
// bag needs the delayed choice of the tab.
void HeroUI::OpenBag() {
  if (mBag) {
    mBag->reload(0);
    mBag->setHeroById(mCurObjectID);
  } else {
    mBag = QuvUIUtility::OpenUI<UIHerosAndBags>(&pfbBag->node(), bagRoot, "", "");
    if (!mBag) return;
    mBag->node().active(true);
    mBag->rootHeroUI = this;
    mBag->setHeroById(mCurObjectID);
    LaterSetAvatarUi();
  }
  // Repeated for each hero, since the model the controls turned before has been destroyed.
  for (const Ref<UIRotateObject>& control : mBag->rotateControls) control->target = mHeroTrans;
}

void HeroUI::LaterSetAvatarUi() {
  // Started on the bag and not on the screen, because the screen's own routines are stopped
  // whenever an experience effect starts.
  if (mBag && mBag->node().activeInScene()) mBag->run(showEquipment(this));
}

// For callers outside: keeps an existing model and puts out the skins' head as well.
void HeroUI::SelectEquipLabel() {
  SelectEquipLabel(false);
  LightSkinsTab(false);
}

void HeroUI::SelectEquipLabel(bool clear) {
  if (mSubLabelType == SubLabelType::Equip) return;
  equipLabel->color = Color::white();
  equipLabel->depth = 4;
  propLabel->color = unselectColor;
  propLabel->depth = 2;
  equipRoot->active(true);
  propRoot->active(false);
  hero3dRoot->localRotation({});
  // A new hero needs a new model; coming back from the properties shows the hidden one again.
  if (clear || !mHeroTrans) CreateModel();
  if (mHeroTrans) {
    mHeroTrans->active(true);
    if (auto* const anim = mHeroTrans->firstBelow<AnimControl>(true)) {
      // The model may have been switched off by the property tab or the skill panel, so its idle
      // animation is started afresh.
      anim->ActionChange(AnimationType::Idle, true);
    }
  }
  evtHeroTabClick(0);
  skill2Icon->node().active(QelPet::PetManager::IsRelease());
  mSubLabelType = SubLabelType::Equip;
}

void HeroUI::SelectPropLabel() {
  if (mSubLabelType == SubLabelType::Prop) return;
  skillUI->node().active(false);
  // Only hidden, so that SelectEquipLabel can bring it back without loading it again.
  if (mHeroTrans) mHeroTrans->active(false);
  equipLabel->color = unselectColor;
  equipLabel->depth = 2;
  propLabel->color = Color::white();
  propLabel->depth = 4;
  equipRoot->active(false);
  propRoot->active(true);
  infoUI->Init(mCurObjectID);
  evtHeroTabClick(1);
  mSubLabelType = SubLabelType::Prop;
  skill2Icon->node().active(false);
  txtTitle2->active(false);
}

void HeroUI::CreateModel() {
  if (mHeroTrans) mHeroTrans->destroy();
  mHeroTrans = showHeroModel(mCurObjectID, *hero3dRoot, HeroOf(mCurObjectID));
}

// The next look is put on first; then the model on this page, if there is one, and the hero in the
// city are brought up to date.
void HeroUI::OnLookClick() {
  const std::shared_ptr<HeroData> hero = HeroOf(mCurObjectID);
  if (!hero) return;
  auto* const fashions = HeroFashionManager::Instance();
  fashions->Wear(*hero, fashions->NextLook(*hero));
  if (auto* const model = mHeroTrans ? mHeroTrans->get<Hero>() : nullptr) model->SetHeroTextures();
  ownCity()->UpdateHeroFashion(hero);
}

void HeroUI::ClearHeroTrans() {
  skillUI->node().active(false);  // it tells about this hero
  if (mHeroTrans) mHeroTrans->destroy();
  // SelectEquipLabel takes an empty mHeroTrans as the sign to create a model.
  mHeroTrans = nullptr;
  TellMoves();
}

// The server puts what the player gets into cells that are free as far as it knows.
void HeroUI::TellMoves() {
  if (!mBag) return;
  mBag->uploadMovedItems();
  QuvData::SkinDataManager::Instance()->SendMoveSkinsEvent();
}

// The skins lie on the equipment's page, under a head of their own.
void HeroUI::LightSkinsTab(bool lit) {
  // On the property tab the equipment's head is already dimmed by SelectPropLabel; putting out the
  // skins there must not turn it white again.
  if (mSubLabelType == SubLabelType::Equip)
    equipLabel->color = lit ? unselectColor : Color::white();
  auto* const head = ckSkins->get<UICheckboxEx>();
  if (head && head->IsChecked() != lit) head->IsChecked(lit);
}

void HeroUI::OnTabAvatarClick() {
  SelectEquipLabel(false);
  LightSkinsTab(false);
  if (mBag) mBag->GoTabItems();
}

void HeroUI::OnTabPropertyClick() {
  SelectPropLabel();
  LightSkinsTab(false);
  if (mBag) mBag->GoTabProperties();
}

void HeroUI::OnTabSkinClick() {
  // Has to come before LightSkinsTab, which dims the equipment's head only while mSubLabelType is
  // Equip.
  SelectEquipLabel(false);
  LightSkinsTab(true);
  if (mBag) mBag->GoTabSkins(mCurObjectID);
}

void HeroUI::onPageChanged(int page) {
  ClearHeroTrans();
  mCurPage = page;
  const auto& bag = ItemDataManager::Instance()->SelfData();
  // A page past the end of the list shows no new hero, though the old model is already gone.
  if (!bag || page >= std::ssize(bag->heros)) return;
  // Both tab states are read before GoToSub, which always starts on the equipment.
  const SubLabelType tab = mSubLabelType;
  const bool hadSkins = showsSkins(*this);
  GoToSub(bag->heros[page]->objectID);
  if (tab == SubLabelType::Prop) return OnTabPropertyClick();
  if (hadSkins) OnTabAvatarClick();  // else the bag beside the hero keeps its tab
}

// The three shortcuts open fixed heroes; if the player has not got one, GoToSub shows the
// mercenary instead.
void HeroUI::OnHero1Click() {
  ClearHeroTrans();
  GoToSub(HID_Centurion);
}

void HeroUI::OnHero2Click() {
  ClearHeroTrans();
  GoToSub(HID_Athena);
}

void HeroUI::OnHero3Click() {
  ClearHeroTrans();
  GoToSub(HID_Anthony);
}

void HeroUI::InitExp(int objectID) {
  const std::shared_ptr<HeroData> hero = HeroOf(objectID);
  if (!hero) return;
  const int needed = hero->UpgradeExp();
  levelLbl->text(std::to_string(hero->level));
  expCurLbl->text(std::to_string(hero->exp));
  expNeedLbl->text(std::to_string(needed));
  // With 150 of 600 points the bar is a quarter full. A need of 0 gives an empty bar and avoids
  // the division.
  expProgress->fill(needed > 0 ? static_cast<float>(hero->exp) / static_cast<float>(needed) : 0);
}

void HeroUI::ShowHeroStar() {
  // Star events reach the screen from onWake on, whatever page is open, so the label is hidden
  // first and shown only for a current hero with at least one star.
  if (!goStarRoot) return;
  goStarRoot->active(false);
  const std::shared_ptr<HeroData> hero = HeroOf(mCurObjectID);
  const bool shown = QuvData::ZVControlCenterAssets::Instance()->fnHeroStar >= 1;
  if (!shown || !hero || hero->star < 1) return;
  goStarRoot->active(true);
  txtPropStar->text(std::to_string(hero->star));
}

// Takes over the level and experience from the reply to a used item, then redraws what depends on
// them. Uses on anything but a hero are ignored.
void HeroUI::OnAddHeroExp(const std::shared_ptr<InvUseItemEvent>& evt) {
  const auto reply = evt->Data();
  if (evt->UseType != InvUseItemEvent::ToWhat::Hero || !reply || !reply->hero) return;
  const auto& gained = *reply->hero;
  const std::shared_ptr<HeroData> hero = HeroOf(gained.hero_id);
  const auto state = mShrine ? mShrine->heroStateDict().get(QELObjectID(gained.hero_id)) : nullptr;
  if (!hero || !state) return;
  // Kept before the reply overwrites it, as the comparison below chooses between the upgrade
  // effect and the colour tween.
  const int oldLevel = hero->level;
  hero->level = gained.level;
  hero->exp = gained.left_exp;
  // The properties are worked out again after the level is set and before TotalHp is read for the
  // shrine's state.
  hero->ReInitProperties();
  state->totalHp = hero->TotalHp();
  InitExp(gained.hero_id);
  if (mSubLabelType == SubLabelType::Prop) infoUI->Init(gained.hero_id);
  if (!mTwClr) mTwClr = expProgress->get<TweenColor>();
  if (hero->level != oldLevel) {
    cfxHeroUpgrade->node().active(true);
    cfxHeroUpgrade->play();
    // Stops the timer of an earlier use, which would otherwise end the new effect too soon. If
    // items are used one second apart, the effect lasts two seconds from the second use.
    stopRoutines();
    run(HideUpgradeCfx());
  } else if (mTwClr) {
    mTwClr->enabled(true);
    mTwClr->forward();
    stopRoutines();
    // ResetEffects at the end of this routine also hides an upgrade effect whose own timer was
    // just stopped.
    run(ResetExpTween());
  }
}

Routine HeroUI::HideUpgradeCfx() {
  co_await seconds(2);
  cfxHeroUpgrade->node().active(false);
}

Routine HeroUI::ResetExpTween() {
  co_await seconds(2);
  ResetEffects();
}

void HeroUI::ResetEffects() {
  if (mTwClr) {
    mTwClr->reset();
    mTwClr->enabled(false);
    // A tween stopped halfway would leave the bar in a mixed colour, so the starting colour is put
    // back.
    expProgress->color = mTwClr->from;
  }
  if (cfxHeroUpgrade) cfxHeroUpgrade->node().active(false);
}

void HeroUI::OnClickSkill() {
  // The model makes way for the panel; OnCloseSkill, passed along as the callback, brings it back.
  if (mHeroTrans) mHeroTrans->active(false);
  const std::shared_ptr<HeroData> hero = HeroOf(mCurObjectID);
  skillUI->node().active(true);
  skillUI->Init(mCurSkillID, hero ? hero->SkillLevel() : 0, {this, &HeroUI::OnCloseSkill});
}

void HeroUI::OnCloseSkill() {
  if (mHeroTrans) {
    mHeroTrans->active(true);
    if (auto* const anim = mHeroTrans->firstBelow<AnimControl>(true)) {
      anim->ActionChange(AnimationType::Idle, true);
    }
  }
  skillUI->node().active(false);
}

Routine HeroUI::ClickLater(Ref<Node> tab) {
  co_await seconds(0.2f);
  // The tab may have been destroyed during the wait. The message takes the same path as a tap on
  // the tab's title.
  if (tab) tab->send("OnClick");
}

void HeroUI::ShowPetItems() {
  if (mBag) run(ClickLater(mBag->uiBagTabs.tabPet.title));
}

void HeroUI::ShowPetSouls() {
  if (mBag) run(ClickLater(mBag->uiBagTabs.tabSoul.title));
}
