// A broadcast in the bar that all players see. There is a class for each kind of horn.
#pragma once

#include "engine/object/Component.h"

class Button;
class Image;
class Label;
class UIColorfulLabel;

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace protocol::s2c {
struct Scmd31001;
}  // namespace protocol::s2c

class MsgGlobal : public Component {
 public:
  using ClickDlg = Delegate<void(MsgGlobal* widget)>;

  Ref<Label> lblLv, lblVip, lblName, lblEmpire, lblMessage, lblTime;
  Ref<Image> sprEmpire;
  Ref<Node> headSplitLine;
  ClickDlg evtMsgGlobalSelected, evtMsgDragging;

  void onFrame() override;
  virtual float calculateHeight() = 0;
  virtual void setGlobalMessage(const std::shared_ptr<protocol::s2c::Scmd31001>& broadcast);
  void OnClick();
  void OnDrag(Vec2 delta);
  bool HasAlliance() const;  // the sender
  float ShownAt() const { return initTime; }
  float Height() const { return msgHeight; }
  const std::shared_ptr<protocol::s2c::Scmd31001>& Data() const { return msgData; }

 protected:
  float Fit(float extra);  // to its text, with so much more below it

  float msgHeight = 0;
  float initTime = 0;
  std::shared_ptr<protocol::s2c::Scmd31001> msgData;
  int mLastSeconds = -1;
  DESCRIBED(MsgGlobal)
};

class MsgColorful : public MsgGlobal {
 public:
  Ref<UIColorfulLabel> mColorful;

  void onStart() override;
  float calculateHeight() override;
  DESCRIBED(MsgColorful)
};

class MsgCommon : public MsgGlobal {
 public:
  float calculateHeight() override;
  DESCRIBED(MsgCommon)
};

class MsgDynamic : public MsgGlobal {
 public:
  float calculateHeight() override;
  DESCRIBED(MsgDynamic)
};

class MsgEmpire : public MsgGlobal {
 public:
  Ref<Button> btnJoin;
  float extraHigh = 10;
  ClickDlg evtOnJoinClick;

  float calculateHeight() override;
  void onJoinClick();
  DESCRIBED(MsgEmpire)
};
