// The hero screen. Its main page shows the shrine's places and all heroes, who are hired, sent away
// and set to rally points there; a further page shows one hero with level, skill, model and bag.
// The shrine keeps who is hired, and UIHerosAndBags is the lower part of a hero's page.
#pragma once

#include "core/patterns/ZVEventManager.h"
#include "game/objects/QELObjectID.h"
#include "ui/windows/QuvUIBase.h"

class Grid;
class HeroIcon;
class HeroInfoUI;
class HeroSlot;
class Image;
class InvUseItemEvent;
class Label;
class Node;
class Particles;
class QELBuilding;
class Routine;
class Shrine;
class SkillExplainUI;
class TweenColor;
class UICheckboxEx;
class UIHerosAndBags;
class UILabelEx;
class UIPageNavigator;
enum class QELSkillID : int;
struct HeroData;
namespace Conf {
class HeroConfManager;
}
namespace QuvUI {
class CustomUISettings;
}

class HeroUI : public QuvUIBase, public ZVTools::IEventMessage {
 public:
  enum class SubLabelType : int { None = 0, Equip = 1, Prop = 2 };

  Ref<Node> heroMain, heroAndBag;  // the two pages
  Ref<Node> returnBtn;
  Ref<Grid> slotRoot;
  Ref<HeroSlot> pfbSlot;
  Ref<Grid> heroRoot;
  Ref<HeroIcon> pfbIcon;
  Ref<Image> equipLabel, propLabel;  // the heads of the tabs
  Color unselectColor;               // of the tab that is not chosen; the other one is white
  Ref<Node> equipRoot, propRoot;
  Ref<UILabelEx> titleLbl, countLbl, explain2Lbl, explain3Lbl;
  Ref<Node> hero3dRoot;
  Ref<HeroInfoUI> infoUI;
  Ref<SkillExplainUI> skillUI;
  Ref<Node> bagRoot;
  Ref<UIHerosAndBags> pfbBag;
  Ref<Label> levelLbl, expCurLbl, expNeedLbl;
  Ref<Image> expProgress;
  Ref<Image> skill1Icon, skill2Icon;  // of the hero, of its pet
  Ref<Node> txtTitle2;
  Ref<Label> vipItemNumLbl;
  Ref<UIPageNavigator> pageNavigator;  // from hero to hero
  Ref<Particles> cfxHeroUpgrade;
  Ref<Node> btnGoShop;
  Ref<Node> btnLook;
  Ref<UICheckboxEx> ckAvatar;
  Ref<Node> ckSkins;
  Ref<Node> btnFollowHero;
  Ref<Node> goStarRoot;
  Ref<Label> txtPropStar;
  Delegate<void(int tab)> evtHeroTabClick;  // 0 for equipment, 1 for properties

  void onWake() override;
  void onDestroy() override;
  void OnEventReceived(const std::string& evtName, const Value& args) override;

  void Init(QELBuilding* building);  // the shrine
  void GoToSub(int objectID);
  void LaterSetAvatarUi();  // the equipment's tab, two frames later
  void ShowPetItems();      // likewise a moment later
  void ShowPetSouls();
  Ref<UIHerosAndBags> HeroBag() const { return mBag; }
  void RefreshHeroCds();
  void RefreshMasterCds();
  void RefreshVipAlchemyNum();
  void SetSkinsUis();
  void SetGoWingsShop(bool show);
  void SelectEquipLabel();

  void OnTabAvatarClick();
  void OnTabPropertyClick();
  void OnTabSkinClick();
  void OnReturnClick();
  void OnHero1Click();
  void OnHero2Click();
  void OnHero3Click();
  void OnClickSkill();
  void OnGoShopClick();
  void OnLookClick();
  void OnOpenFollowView();
  void OnCloseClick();
  void OnCloseImmediately();

  // The icons and places on the main page.
  void Hire(int objectID);
  void Fire(int objectID);
  void Defence(int objectID);
  void CancelDefence(int objectID);

 private:
  void OnClose() override;
  std::shared_ptr<HeroData> HeroOf(int objectID) const;  // none when the player has not got it
  void GoToMain();
  void CreateSlots();
  void CreateIcons();
  void ClearMain();
  void SetSkillIcon();
  void OpenBag();
  void SelectEquipLabel(bool clear);  // clear: with a new model
  void SelectPropLabel();
  void LightSkinsTab(bool lit);
  void CreateModel();
  void ClearHeroTrans();
  void TellMoves();  // within the bag
  void InitExp(int objectID);
  void ShowHeroStar();
  void onPageChanged(int page);
  void HireComplete(int objectID);
  void OnAddHeroExp(const std::shared_ptr<InvUseItemEvent>& evt);
  void OnCloseSkill();
  void ResetEffects();
  Routine HideUpgradeCfx();
  Routine ResetExpTween();
  Routine ClickLater(Ref<Node> tab);

  int mCurPage = 0;  // of the bag's list of heroes
  Ref<Shrine> mShrine;
  Conf::HeroConfManager* mPreData = nullptr;
  QELObjectID mCurObjectID = ID_None;  // none on the main page
  QELSkillID mCurSkillID{};
  std::vector<Ref<HeroSlot>> mHeroSlots;
  int mSlotCount = 0;
  Ref<Node> mHeroTrans;  // the model
  SubLabelType mSubLabelType = SubLabelType::None;
  Ref<UIHerosAndBags> mBag;  // from the first hero's page on
  Ref<QuvUI::CustomUISettings> mUISkillSettings;
  Ref<TweenColor> mTwClr;  // of the experience
  DESCRIBED(HeroUI)
};
