// Report taps on the widget to which a guide's arrow points. While the player cannot leave the
// guide, a box over the whole screen passes every tap on to that widget.
#pragma once

#include "engine/object/Component.h"

struct IRecAchMessageHandler {
  virtual ~IRecAchMessageHandler() = default;
  virtual void OnTargetTapped() = 0;
  virtual void OnTargetPressed(bool pressed) = 0;
  DESCRIBED(IRecAchMessageHandler)
};

class RecAchMessagerSender : public Component {
 public:
  Ref<IRecAchMessageHandler> mMessageReceiver;

  void OnPress(bool press);
  void OnClick();
  DESCRIBED(RecAchMessagerSender)
};

class RecAchGlobalSender : public Component {
 public:
  Ref<IRecAchMessageHandler> mMessageReceiver;
  Ref<RecAchMessagerSender> tgtGo;  // of the present target

  void OnPress(bool press);
  void OnClick();
  DESCRIBED(RecAchGlobalSender)
};
