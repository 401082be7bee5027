// A card that shows one record and follows its changes. Held down, it is clicked again and again.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Node;

namespace QuvUI {

// Whom cards tell that they were touched.
struct ITouchListener {
  virtual ~ITouchListener() = default;
  virtual void OnCardBeginPress(Node* card) = 0;
  virtual void OnCardEndPress(Node* card) = 0;
  virtual void OnCardClick(Node* card) = 0;
  DESCRIBED(ITouchListener)
};

class ACustomCard : public Component, public Gof::IQelObserver {
 public:
  enum class TouchSK : int {
    None = 0,
    Pressed = 1,
    Continues = 2,
    Dragging = 3,
    Click = 4,
    Done = 5
  };

  float multiThreshold = 0.3f;  // seconds until a press counts as holding
  float multiPressTime = 1;     // seconds between two clicks from then on

  void SetObserver(const std::shared_ptr<Gof::QelObserverProxy>& proxy);
  void ClearObserver();
  void ClearTouch() { mState = TouchSK::Done; }

  void onDestroy() override;
  void onFrame() override;
  virtual void OnCardClick() {}
  void OnDataChanged() override {}

  void OnPress(bool isDown);
  void OnDrag(Vec2 pixels);
  void OnClick();

 private:
  std::shared_ptr<Gof::QelObserverProxy> mProxy;
  float mElapseTime = 0;
  TouchSK mState = TouchSK::None;
  DESCRIBED(ACustomCard)
};

}  // namespace QuvUI
