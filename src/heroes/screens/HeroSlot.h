// A place in the shrine: locked, free, or with a hero who can be sent away or to a rally point.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class HeroUI;
class Image;
class Label;
class Node;
struct HeroState;

class HeroSlot : public Component {
 public:
  Color color;  // of a locked place
  Ref<Image> bg, icon;
  Ref<Label> achievLbl;  // what unlocks it
  Ref<Image> achievIcon;
  Ref<Node> fireBtn;
  Ref<Node> defenceRoot, cancelDefenceRoot;

  void Init(int require);  // locked
  void Init(HeroUI* heroUI, int id, const std::shared_ptr<HeroState>& state);
  void Fire();
  void Defence();
  void CancelDefence();

 private:
  void ShowHero(bool shown);
  void ShowDefence(bool defends);
  void SendAway();

  Ref<HeroUI> mHeroUI;
  QELObjectID mObjectID = ID_None;
  DESCRIBED(HeroSlot)
};
