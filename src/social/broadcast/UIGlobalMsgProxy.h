// The bar of broadcasts: shows what others tell everybody, sends the player's own for horns, and
// keeps out whom he has blocked.
#pragma once

#include "engine/object/Component.h"
#include "social/broadcast/UIMsgSelector.h"

// Declares the broadcast bar and the small records it works with. PlayerMsgData holds the horn
// counts, the colour and the chosen kind, and is shared with the settings popups by pointer.
// MsgTime and BlockedPlayer each keep a start time and tell from the clock whether they have run
// out; the bar clears out such entries when it next goes through its lists.
class MsgColorful;
class MsgCommon;
class MsgDynamic;
class MsgEmpire;
class MsgGlobal;
class ScrollView;
class TextInput;
class UIGlobalMsgGrid;
class UIMsgSelector;
class UIMsgTips;
struct ZVMessage;

namespace protocol::s2c {
struct Scmd30001;
struct Scmd31001;
}  // namespace protocol::s2c

struct BlockedPlayer {
  std::string playerUid;
  float startBlockedTime = 0;  // seconds since the program began

  bool IsBlocked() const;
  DESCRIBED(BlockedPlayer)
};

struct MsgTime {
  int type = 0;  // of horn
  float mStartSendTime = 0;
  // Seconds to wait, taken from getLimitedTime for the kind at the moment of sending.
  float mMaxTime = 0;

  // Strictly below zero, so a wait with exactly 0 left still counts as running.
  bool IsTimeOut() const { return LeftTime() < 0; }
  float LeftTime() const;
  DESCRIBED(MsgTime)
};

struct PlayerMsgData {
  int mPlayerVip = 0;
  // An index for NameColor that also goes out with each line as its colour.
  int mPlayerColor = 2;
  int mCommonBugles = 0, mEmpireBugles = 0, mColorfulBugles = 0, mDynamicBugles = 0;
  UIMsgSelector_GlobalMsgType mSelType = UIMsgSelector_GlobalMsgType::IBI_COMMON_MESSAGE;
  int* Horns(int kind);  // none for an unknown one
  DESCRIBED(PlayerMsgData)
};

// The originals that Create copies from, one for each kind of broadcast.
struct PredefinedMessage {
  Ref<MsgCommon> pfbCommon;
  Ref<MsgEmpire> pfbEmpire;
  Ref<MsgColorful> pfbColorful;
  Ref<MsgDynamic> pfbDynamic;
  DESCRIBED(PredefinedMessage)
};

class UIGlobalMsgProxy : public Component {
 public:
  // If left empty, onStart looks for one with get.
  Ref<ScrollView> rootView;
  // May be missing; sayMessage then acts as if nothing had been typed.
  Ref<TextInput> msgInput;
  PredefinedMessage preMessages;
  Ref<UIGlobalMsgGrid> msgGrid;
  Ref<UIMsgTips> rootMsgTips;  // how many have come while the bar was closed

  static Ref<UIGlobalMsgProxy> Instance();
  void onWake() override;
  void onStart() override;
  void onDestroy() override;
  void onMsgReceived(const std::shared_ptr<ZVMessage>& message);
  void sayMessage();
  void openMsgSetting();
  void closeMsgSetting();
  void onGlobalMsgTypeChanged(UIMsgSelector* selector);
  void onPlayerSettings();
  void onPlayerColorChanged(int index);
  void onMsgGlobalClick(MsgGlobal* widget);
  void onMsgDragging(MsgGlobal* widget);
  void onVisitPlayer();
  void onBlockPlayer();
  void onVisitEmpire();
  void onInvitePlayer();
  void onJoinGuild(MsgGlobal* widget);
  void enterShopUI();
  void onPurchaseBugles();

 private:
  float leftMsgTime(int kind);  // seconds until the next one; -1: none
  void TakeAnswer(const protocol::s2c::Scmd30001& answer);
  bool IsBlocked(const std::string& player);
  void Show(const std::shared_ptr<protocol::s2c::Scmd31001>& broadcast);
  Ref<MsgGlobal> Create(int kind);
  const protocol::s2c::Scmd31001& Selected(const char* action) const;
  void SlideAway();

  std::shared_ptr<PlayerMsgData> mPlayerData;
  // Set by onMsgGlobalClick before the menu opens, and read by the menu's handlers.
  Ref<MsgGlobal> mSelectedMsg;
  // One entry for each line sent whose wait has not been cleared yet; kinds wait independently of
  // one another.
  std::vector<MsgTime> mLimitedMsgs;
  // Oldest first, which is why Show removes from the front.
  std::vector<Ref<MsgGlobal>> mShowMsgs;
  // At most one entry for a uid, as onBlockPlayer renews the one it finds.
  std::vector<BlockedPlayer> mBlackList;
  DESCRIBED(UIGlobalMsgProxy)
};
