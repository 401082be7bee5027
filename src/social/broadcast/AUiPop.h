// Pop-ups of which one at a time is open.
#pragma once

#include "engine/object/Component.h"

class AUiPop : public Component {
 public:
  // What is shown and hidden; IsVisible reads its state, so no second flag has to be kept in step.
  Ref<Node> rootGo;
  Delegate<void(AUiPop* pop)> evtClosedMutexDialog;

  // An override should call closedMutexDialogs too, or the others stay open.
  virtual void open();
  virtual void close();
  void setVisible(bool visible);
  bool IsVisible() const;
  void closedMutexDialogs();
  DESCRIBED(AUiPop)
};

class UIPopManager : public Component {
 public:
  static Ref<UIPopManager> Instance();
  void onWake() override;
  void onStart() override;
  void closeAllDialogs();

 private:
  void closeOthers(AUiPop* opened);

  std::vector<Ref<AUiPop>> mUiPops;
  DESCRIBED(UIPopManager)
};
