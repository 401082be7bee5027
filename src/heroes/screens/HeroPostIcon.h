// A hero on the screens that choose who guards a place of the base.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class Image;
class Label;
struct HeroState;

class HeroPostIcon : public Component {
 public:
  using OnClick = Delegate<void(HeroPostIcon* icon)>;

  Ref<Image> icon;
  Ref<Node> bgLock, bgUnlock;
  Ref<Node> level;
  Ref<Label> lblLevel, lblName;
  Ref<Node> hasDefencedObj;     // it guards some place
  Ref<Node> curRallyEffectObj;  // it guards this one

  virtual void Init(const OnClick& onClick, int objectID, bool unlocked);
  void Init(const OnClick& onClick, int objectID, bool unlocked,
            const std::shared_ptr<HeroState>& state);
  void Init(const OnClick& onClick, int objectID, bool unlocked, bool isExist);
  void Press();

  QELObjectID heroId() const { return mObjectID; }
  bool hasDefenced() const { return mHasDefenced; }
  void hasDefenced(bool defenced);
  bool isCurRally() const { return mIsCurRally; }
  void isCurRally(bool current);

 protected:
  QELObjectID mObjectID = ID_None;

 private:
  OnClick mOnClick;
  std::shared_ptr<HeroState> mState;
  bool mUnlocked = false;
  int mShrineLevel = 0;  // that unlocks it
  bool mHasDefenced = false, mIsCurRally = false;
  DESCRIBED(HeroPostIcon)
};
