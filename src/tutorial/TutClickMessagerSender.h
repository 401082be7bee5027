// Reports taps on a widget to whoever waits for them. It is added to the widget's node beside the
// widget's own components, which hear the tap too.
#pragma once

#include "engine/object/Component.h"

struct ITutMessageHandler {
  virtual ~ITutMessageHandler() = default;
  virtual void OnTargetTapped() = 0;
  DESCRIBED(ITutMessageHandler)
};

class TutClickMessagerSender : public Component {
 public:
  Ref<ITutMessageHandler> mMessageReceiver;

  void OnClick();
  void Select() { OnClick(); }
  DESCRIBED(TutClickMessagerSender)
};
