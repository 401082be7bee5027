// Chooses the hero who stands guard at the selected rally point. The hero walks there at once; its
// record goes to the server with the next upload.
#pragma once

#include "heroes/screens/HeroPostIcon.h"
#include "ui/windows/QuvUIBase.h"

class Grid;
class Hero;
class QELBuilding;
class RallyPoint;
class Shrine;
struct PlayerData;
namespace Conf {
class HeroConfManager;
}

class HeroIconInDefence : public HeroPostIcon {
  DESCRIBED(HeroIconInDefence)
};

class HeroSetDefenceUI : public QuvUIBase {
 public:
  Ref<Grid> heroRoot;
  Ref<HeroIconInDefence> pfbIcon;

  void Init(Shrine* shrine, RallyPoint* rallyPoint);
  void OnCloseClick();
  void ClickHeroIcon(HeroPostIcon* heroIcon);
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
