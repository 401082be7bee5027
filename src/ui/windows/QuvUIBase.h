// The base of the main screens. It opens them with a short animation, closes the others of their
// layer if asked to, and tells the screen through the hooks below. What the screen shows is its own
// business.
#pragma once

#include "engine/object/Component.h"

class QuvUIBase : public Component {
 public:
  enum class State : int { Unknown = 0, Opening = 1, Closing = 2, Opened = 3, Closed = 4 };

  void Open(bool closePre);  // closes the other screens of its layer first
  virtual void Close(bool immediately);
  State UIState() const { return mState; }
  static bool IsAnyOpen();
  static void CloseAll();  // at once: whoever calls it begins something else

  void onFrame() override;

 protected:
  // Its buttons pay, lose or decide something: who clicks fast has to see it first.
  virtual bool IsQuestion() const { return false; }
  virtual void OnOpen() {}
  virtual void OnClose() {}  // the closing animation begins; not called when it closes at once
  virtual void OnOpenComplete() {}
  virtual void OnCloseComplete() {}

  static constexpr float cScale = 1.1f;  // from which it shrinks, and to which it grows
  static constexpr float cStep = 10;     // of mTweenParam, per second

 private:
  void Hide();

  // Open screens by layer; some may be destroyed.
  static std::array<std::vector<Ref<QuvUIBase>>, 32>& sOpendUIs();

  State mState = State::Unknown;
  Vec3 mBeginScale, mFinalScale;
  float mTweenParam = 0;
  DESCRIBED(QuvUIBase)
};
