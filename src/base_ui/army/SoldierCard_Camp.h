// A troop, spell, pet or spell-casting hero with its count, as lists of armies and battle screens
// show it. At a count of 0 it is grey.
#pragma once

#include "engine/object/Component.h"

class BuildingInfoAttriBar;
class Grid;
class Hero;
class Image;
class Label;
class Node;
class SoldierCard_Camp;

struct SoldierCard_Camp_ISoldierCardSelect {
  virtual ~SoldierCard_Camp_ISoldierCardSelect() = default;
  virtual void OnSoldierCardSelected(SoldierCard_Camp* card, Vec3 position) = 0;
  DESCRIBED(SoldierCard_Camp_ISoldierCardSelect)
};

struct SoldierCard_Camp_ISoldierCardChange {
  virtual ~SoldierCard_Camp_ISoldierCardChange() = default;
  virtual void OnSoldierCardChanged(SoldierCard_Camp* card, int count) = 0;
  DESCRIBED(SoldierCard_Camp_ISoldierCardChange)
};

class SoldierCard_Camp : public Component {
 public:
  using ISoldierCardSelect = SoldierCard_Camp_ISoldierCardSelect;
  using ISoldierCardChange = SoldierCard_Camp_ISoldierCardChange;
  using DeleteDlg = Delegate<void(int id, int level)>;

  Ref<Label> m_Count;
  Ref<Image> m_Icon, m_Background, m_MagicBG;
  // Some cards lack these.
  Ref<Node> mBtnDel;
  Ref<Node> pfbStar;
  Ref<Image> mClipBox;  // the frame into which the icon fits
  float armyGrayScale = 1;
  Ref<Label> txtLv;        // of pets
  Ref<Label> txtCd;        // of spell-casting heroes
  Ref<Node> goFollowIcon;  // the hero leads another one

  void Init(ISoldierCardSelect* receiver, int id, int count, int level, const std::string& name);
  void UpdateData(int count, int level, const std::string& name);
  void UpdateCount(int count);
  void SetCardGray(float grey);
  void ForceSetGray();
  void SetCustomLevel(int level);
  void SetLayer(const std::string& layerName);
  void SetLayer(int layer);
  int GetItemId() const { return mId; }
  int ArmyLevel() const { return mLevel; }
  bool IsPet() const;
  void SetCardChangedEvent(ISoldierCardChange* receiver);
  void OnClick();

  // Taking troops away, from the castle or from the camps.
  void InitSpaceBar(BuildingInfoAttriBar* bar, int num);
  void InitGrid(Grid* grid);
  void InitDeleteArmy(const DeleteDlg& callback);  // instead of what the card does itself
  void SetRemovedDlg(const Action& callback) { mRemovedDlg = callback; }
  void OnRemovedArmyClick();
  void OnRemovedCampArmy();

  // Spell-casting heroes.
  void SetMagicHero(Hero* hero);
  Ref<Hero> MagicHero() const { return mMagHero; }
  void RefreshMagicCard();
  void SetCooldown(int endTime);  // server time
  void ClearCooldown();

 private:
  void SetFollowIcon();
  void Leave();
  void ShowCastleSpace();
  void RemoveArmy(bool ret);
  void RemoveCampArmy(bool ret);
  void OnCooldownComplete();

  int mId = 0, mLevel = 0, mCnt = 0;
  Ref<ISoldierCardSelect> mMessageReceiver;
  std::vector<Ref<Node>> mLvStars;
  Ref<Grid> mCardGd;
  Ref<BuildingInfoAttriBar> mSpaceBar;
  DeleteDlg mDelDlg;
  Action mRemovedDlg;
  Ref<Hero> mMagHero;
  Ref<ISoldierCardChange> mChangeReceiver;
  DESCRIBED(SoldierCard_Camp)
};
