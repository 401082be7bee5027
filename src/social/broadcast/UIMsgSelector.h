// One of the kinds of broadcasts.
#pragma once

#include "engine/object/Component.h"

// Names the kinds of broadcasts and declares the widget with which one of them is chosen.
class UILabelEx;

// These numbers travel to and from the server as a_type, so they cannot be renumbered on this side
// alone.
enum UIMsgSelector_GlobalMsgType : int {
  IBI_COMMON_MESSAGE = 1000,
  IBI_EMPIRE_MESSAGE = 1001,
  IBI_COLORFUL_MESSAGE = 1002,
  IBI_DYNAMIC_MESSAGE = 1003
};

class UIMsgSelector : public Component {
 public:
  using GlobalMsgType = UIMsgSelector_GlobalMsgType;

  GlobalMsgType msgType = IBI_COMMON_MESSAGE;
  Ref<UILabelEx> txtType;
  Ref<Node> goMark;
  Delegate<void(UIMsgSelector* selector)> evtOnMsgTypeChanged;

  void onStart() override;
  void OnClick();
  void refresh();
  void setMark(bool show);
  std::string TextKey() const;  // of its name
  DESCRIBED(UIMsgSelector)
};
