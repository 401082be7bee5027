// Screens as the game has them, from a short notice to a long list of everything.
#pragma once

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"

namespace screens {

struct Notice : Component {
  Ref<Label> txtMessage;
  // Collects the calls in their order: a close and then a confirm by a node named "btnOk" give
  // "close btnOk ".
  std::string heard;
  void OnCloseClick() { heard += "close "; }
  // Unlike the other handlers it takes the node, whose name tells several buttons on one handler
  // apart.
  void onClickConfirm(Node* button) { heard += button->name + " "; }
  void OnDataReceived() {}
  DESCRIBED(Notice)
};

// SkillCard and HeroPanel refer to each other, so one of them has to be declared ahead.
class HeroPanel;

struct SkillCard : Component {
  Ref<Image> sprIcon;
  Ref<Label> txtName, txtLevel;
  Ref<HeroPanel> panel;
  void OnClick();
  DESCRIBED(SkillCard)
};

class HeroPanel : public Component {
 public:
  Ref<Label> txtTitle;
  Ref<Image> sprPortrait;
  Ref<Label> txtName, txtLevel, txtAttack, txtLeftTime;
  Ref<Slider> sldExperience;
  Ref<CheckBox> ckAuto;
  Ref<TextInput> inputName;
  Ref<Node> btnUpgrade, goNewHint, grpShown;
  Ref<Label> lblUpgrade;
  Ref<Grid> gdSkills;
  Ref<SkillCard> pfbSkill;
  std::vector<Ref<Label>> txtStars;
  // Counted up by OnUpgradeClick and also by SkillCard::OnClick of a card whose panel is this one.
  int clicks = 0;
  void OnUpgradeClick() { ++clicks; }
  void OnCloseClick() {}
  DESCRIBED(HeroPanel)
};

struct ShopItem : Component {
  Ref<Image> sprIcon;
  Ref<Label> txtName, txtPrice;
  void OnBuyClick() {}
  DESCRIBED(ShopItem)
};

// A widget of the game's own, with a template that every part of this class copies.
struct Tab : Component {
  Ref<Image> mark;
  void OnClick() {}
  DESCRIBED(Tab)
};

// A plain group of references without a node of its own; Shop holds a list of them by value.
struct Price {
  Ref<Label> txtAmount;
  Ref<Image> sprKind;
  DESCRIBED(Price)
};

struct Shop : Component {
  Ref<Image> sprGold, sprFood, sprDiamond;
  Ref<Label> txtGold, txtFood, txtDiamond;
  Ref<Grid> grid;
  Ref<ShopItem> pfbItem;
  // A list of references to components, while prices below is a list of structs that hold
  // references: two different shapes of list in one screen.
  std::vector<Ref<Tab>> ckTabs;
  std::vector<Price> prices;
  void OnCloseClick() {}
  void OnRefreshClick() {}
  void OnGoShopClick() {}
  DESCRIBED(Shop)
};

// Its handlers are empty because only their names and the number of members matter: what is
// declared here has to match the lists in its DESCRIBE block.
struct Everything : Component {
  Ref<Image> sprFlag, sprAvatar, sprMedal, sprEmpireIcon;
  Ref<Label> txtName, txtLevel, txtRank, txtScore, txtMembers, txtLeader, txtGold, txtFood, txtIron,
      txtWins, txtLosses, txtDefense, txtAttack, txtHp, txtSpeed, txtRange, txtLeftTime,
      txtNextTime, txtIntro, txtRuleDesc;
  Ref<Slider> sldProgress, sldExp;
  Ref<CheckBox> ckAccept, ckMusic, ckSound;
  Ref<PopupList> listLanguage;
  Ref<Node> goLock, goArrow, goSelected, rootHero;
  std::vector<Ref<ShopItem>> cards;
  Ref<Grid> gdMembers, gdGifts;
  void OnCloseClick() {}
  void OnJoinClick() {}
  void OnLeaveClick() {}
  void OnRankClick() {}
  void OnBattleLogClick() {}
  void OnInviteClick() {}
  void OnChatClick() {}
  DESCRIBED(Everything)
};

// Its parts are plain nodes and a renderer, with no widgets among them.
struct Building : Component {
  Ref<Node> buildingRoot, movePlane;
  Ref<Renderer> ruin;
  DESCRIBED(Building)
};
// Adds no member, so its parts are those inherited from Building.
struct Tower : Building {
  DESCRIBED(Tower)
};

}  // namespace screens
