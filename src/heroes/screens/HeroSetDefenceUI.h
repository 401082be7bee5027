// Chooses the hero who stands guard at the selected rally point. The hero walks there at once; its
// record goes to the server with the next upload.
#pragma once

#include "game/QELObjectID.h"
#include "ui/QuvUIBase.h"

class Grid;
class Hero;
class HeroSetDefenceUI;
class Image;
class Label;
class Node;
class QELBuilding;
class RallyPoint;
class Shrine;
struct HeroState;
struct PlayerData;
namespace Conf {
class HeroConfManager;
}

class HeroIconInDefence : public Component {
 public:
  Ref<Image> icon;
  Ref<Node> bgLock, bgUnlock;
  Ref<Node> level;
  Ref<Label> lblLevel;
  Ref<Node> hasDefencedObj;     // it stands guard somewhere
  Ref<Node> curRallyEffectObj;  // it stands guard here

  void Init(HeroSetDefenceUI* heroUI, int objectID, bool unlocked);
  void Init(HeroSetDefenceUI* heroUI, int objectID, bool unlocked,
            const std::shared_ptr<HeroState>& state);
  void Init(HeroSetDefenceUI* heroUI, int objectID, bool unlocked, bool isExist);
  void Press();

  QELObjectID heroId() const { return mObjectID; }
  bool hasDefenced() const { return mHasDefenced; }
  void hasDefenced(bool defenced);
  bool isCurRally() const { return mIsCurRally; }
  void isCurRally(bool current);

 private:
  Ref<HeroSetDefenceUI> mHeroUI;
  std::shared_ptr<HeroState> mState;
  QELObjectID mObjectID = ID_None;
  bool mUnlocked = false;
  int mShrineLevel = 0;  // that unlocks it
  bool mHasDefenced = false, mIsCurRally = false;
  DESCRIBED(HeroIconInDefence)
};

class HeroSetDefenceUI : public QuvUIBase {
 public:
  Ref<Grid> heroRoot;
  Ref<HeroIconInDefence> pfbIcon;

  void Init(Shrine* shrine, RallyPoint* rallyPoint);
  void OnCloseClick();
  void ClickHeroIcon(HeroIconInDefence* heroIcon);
  void SetDefence(int heroId);
  void CancelDefence(int heroId);
  void SwitchDefence(int heroId);  // from another rally point
  Ref<RallyPoint> GetRallyPointByHeroId(int heroId) const;
  void CheakHeroState() {}

 private:
  void initHeroList();
  void ClearHeroIcon();
  Ref<RallyPoint> SelectedRallyPoint() const;
  void Assign(int heroId, RallyPoint* post);  // none takes its post away
  void SendToPost(int heroId, QELBuilding* post);

  std::vector<Ref<HeroIconInDefence>> heroIconList;
  Ref<Shrine> mShrine;
  std::shared_ptr<PlayerData> mPlayerData;
  Dictionary<int, Ref<Hero>> mHeroDict;  // that walk about the base
  Conf::HeroConfManager* mPreData = nullptr;
  QELObjectID mCurObjectID = ID_None;
  DESCRIBED(HeroSetDefenceUI)
};
