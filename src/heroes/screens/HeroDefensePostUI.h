// Chooses the hero who defends a defence post. One who has a place in the shrine or follows another
// gives that up, and the player is asked first.
#pragma once

#include "game/QELObjectID.h"
#include "ui/QuvUIBase.h"

class DefensePost;
class Grid;
class Hero;
class HeroDefensePostUI;
class Image;
class Label;
class Node;
class RallyPoint;
class Shrine;
struct DefensePostData;
struct HeroState;
struct PlayerData;
namespace Conf {
class HeroConfManager;
}
namespace QuvData {
struct ServerFollowData;
}

class HeroIconInDefensePost : public Component {
 public:
  Ref<Image> icon;
  Ref<Node> bgLock, bgUnlock;
  Ref<Node> level;
  Ref<Label> lblLevel;
  Ref<Node> hasDefencedObj;
  Ref<Node> curRallyEffectObj;              // it defends this post
  Ref<Image> sprMasterIcon, sprFollowIcon;  // whom it follows, that it is followed

  void Init(HeroDefensePostUI* heroUI, int objectID, bool unlocked);
  void Init(HeroDefensePostUI* heroUI, int objectID, bool unlocked,
            const std::shared_ptr<HeroState>& state);
  void Init(HeroDefensePostUI* heroUI, int objectID, bool unlocked, bool isExist);
  void SetMasterFollowFlags();
  void Press();

  QELObjectID heroId() const { return mObjectID; }
  bool hasDefenced() const { return mHasDefenced; }
  void hasDefenced(bool defenced);
  bool isCurRally() const { return mIsCurRally; }
  void isCurRally(bool current);

 private:
  Ref<HeroDefensePostUI> mHeroUI;
  std::shared_ptr<HeroState> mState;
  QELObjectID mObjectID = ID_None;
  bool mUnlocked = false;
  int mShrineLevel = 0;  // that unlocks it
  bool mHasDefenced = false, mIsCurRally = false;
  DESCRIBED(HeroIconInDefensePost)
};

class HeroDefensePostUI : public QuvUIBase {
 public:
  Ref<Grid> heroRoot;
  Ref<HeroIconInDefensePost> pfbIcon;

  void Init(Shrine* shrine, DefensePost* ft);
  void OnCloseClick();
  void ClickHeroIcon(HeroIconInDefensePost* heroIcon);
  void Fire(int hid);
  Ref<RallyPoint> GetRallyPointByHeroId(int heroId) const;
  void CheakHeroState() {}

 private:
  void initHeroList();
  void ClearHeroIcon();
  void Ask(const std::string& messageKey,
           const Delegate<void(const std::optional<std::string>& caption)>& onAnswer);
  void ComfirmSetHeroId();
  void ComfirmSlotHero(const std::optional<std::string>& result);
  void ComfirmFollowHero(const std::optional<std::string>& result);
  void OnFollowDataReceived(const std::shared_ptr<QuvData::ServerFollowData>& svDt);

  std::vector<Ref<HeroIconInDefensePost>> heroIconList;
  Ref<DefensePost> mDefensePost;
  std::shared_ptr<DefensePostData> mData;
  Ref<Shrine> mShrine;
  std::shared_ptr<PlayerData> mPlayerData;
  Dictionary<int, Ref<Hero>> mHeroDict;  // that walk about the base
  Conf::HeroConfManager* mPreData = nullptr;
  QELObjectID mCurObjectID = ID_None;  // who defends it
  QELObjectID mClkHid = ID_None;       // the hero that was clicked last
  DESCRIBED(HeroDefensePostUI)
};
