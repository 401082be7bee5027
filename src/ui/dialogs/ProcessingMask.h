// Keeps the player from touching anything while an answer is awaited. What can be seen of it comes
// a little later, so that quick answers do not flicker.
#pragma once

#include "engine/object/Component.h"

class Node;

class ProcessingMask : public Component {
 public:
  float m_Delay = 1.5f;  // seconds
  std::vector<Ref<Node>> m_Graphics;

  static void Show();
  static void Hide();  // however often it was shown
  static bool IsActive();

  void onWake() override;

 private:
  Routine ShowGraphics();
  DESCRIBED(ProcessingMask)
};
