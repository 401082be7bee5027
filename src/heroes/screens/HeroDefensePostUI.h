// Chooses the hero who defends a defence post. One who has a place in the shrine or follows another
// gives that up, and the player is asked first.
#pragma once

#include "heroes/screens/HeroPostIcon.h"
#include "ui/windows/QuvUIBase.h"

class DefensePost;
class Grid;
class Hero;
class RallyPoint;
class Shrine;
struct DefensePostData;
struct PlayerData;
namespace Conf {
class HeroConfManager;
}
namespace QuvData {
struct ServerFollowData;
}

class HeroIconInDefensePost : public HeroPostIcon {
 public:
  Ref<Image> sprMasterIcon, sprFollowIcon;  // whom it follows, that it is followed

  using HeroPostIcon::Init;
  void Init(const OnClick& onClick, int objectID, bool unlocked) override;
  void SetMasterFollowFlags();
  DESCRIBED(HeroIconInDefensePost)
};

class HeroDefensePostUI : public QuvUIBase {
 public:
  Ref<Grid> heroRoot;
  Ref<HeroIconInDefensePost> pfbIcon;

  void Init(Shrine* shrine, DefensePost* ft);
  void OnCloseClick();
  void ClickHeroIcon(HeroPostIcon* heroIcon);
  void Fire(int hid);
  Ref<RallyPoint> GetRallyPointByHeroId(int heroId) const;
  void CheakHeroState() {}

 private:
  void initHeroList();
  void ClearHeroIcon();
  void Ask(const std::string& messageKey, const Action& yes);
  void ComfirmSetHeroId();
  void ComfirmFollowHero();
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
