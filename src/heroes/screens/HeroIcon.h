// A hero in a list: portrait, level, recovery, and whom it follows. On the hero screen a press
// hires it; other lists are told of clicks through a callback.
#pragma once

#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"

class HeroUI;
class Image;
class Label;
class Node;
class UIButtonEx;
struct HeroState;
namespace QuvData {
struct FollowHeroData;
}

enum class HeroIcon_EmClickType : int {
  None = 0,
  Main = 1,
  Clear = 2,     // its follower is to leave
  Recovery = 3,  // it has recovered
  FollowInfo = 4,
  Drag = 5
};

struct HeroIcon_IFollowVerify {
  virtual ~HeroIcon_IFollowVerify() = default;
  virtual bool IsMax() = 0;  // there are as many followers as there can be
  DESCRIBED(HeroIcon_IFollowVerify)
};

class HeroIcon : public Component {
 public:
  using EmClickType = HeroIcon_EmClickType;
  using IFollowVerify = HeroIcon_IFollowVerify;
  using IconDlg = Delegate<void(HeroIcon* icon)>;
  using FollowPtr = std::shared_ptr<QuvData::FollowHeroData>;

  Ref<Node> bgLock, bgUnlock;
  Ref<Image> icon;
  Ref<Node> btnBag;
  Ref<Label> lblTime, lblLevel;
  Ref<Label> lblLevelRequire, lblRecoverNow, lblName;
  Ref<Node> level;
  Ref<Image> mask;        // fills as the hero recovers
  Ref<Image> sprIconBox;  // its scale is the room for the portrait
  Ref<Image> sprMasterIcon, sprFollowIcon;
  Ref<UIButtonEx> btnClearFollow;
  Ref<Node> goFollowInfo;
  bool checkFollowState = false;  // grey when it cannot follow anybody
  bool showFollow = false;        // the mark of those who lead
  bool showMaster = false;        // whom it follows

  void Init(HeroUI* heroUI, int objectID, bool unlocked);
  void Init(HeroUI* heroUI, int objectID, bool unlocked, bool isExist);
  void Init(HeroUI* heroUI, int objectID, bool unlocked, const std::shared_ptr<HeroState>& state);
  void SetRecoverCdUis();
  void SetFollowIcons();
  void SetMasterFlag();
  void SetFollowFlag();
  void SetClearFollow();
  void SetShowInfo();
  // Show the mark on any picture, and give the relation that it stands for.
  static FollowPtr SetCustomMasterFlag(Image* sprite, int hid);
  static FollowPtr SetCustomFollowFlag(Image* sprite, int hid);

  QELObjectID HeroId() const { return mObjectID; }
  EmClickType ClickType() const { return mClkType; }
  void SetIgnoreFollowHire(bool ignore) { mIgnoreFollowHire = ignore; }
  void SetIconEvent(const IconDlg& dlg) { mClickDlg = dlg; }
  void SetVerify(IFollowVerify* verify) { mIVerify = verify; }
  void HideBag();

  void Press();    // hires it
  void GoToSub();  // opens its page
  void OnClick();
  void OnClearFollowClick();
  void OnFollowInfoClick();
  void OnDrag();
  void OnRecoveryClick();

 private:
  void Report(EmClickType type);
  void ClearRecovery();
  void OnRecovered();
  void OnTreated();
  void Hire();

  Ref<HeroUI> mHeroUI;
  std::shared_ptr<HeroState> mState;
  QELObjectID mObjectID = ID_None;
  bool mUnlocked = false;
  int mShrineLevel = 0;            // that unlocks it
  bool mIgnoreFollowHire = false;  // a press does not hire
  EmClickType mClkType = EmClickType::None;
  IconDlg mClickDlg;
  Ref<IFollowVerify> mIVerify;
  DESCRIBED(HeroIcon)
};
