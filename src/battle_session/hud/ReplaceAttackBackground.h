// Stretches a decorated frame over the whole screen, whatever its shape.
#pragma once

#include "engine/object/Component.h"

class Node;
class UiRoot;

class ReplaceAttackBackground : public Component {
 public:
  bool m_ReplaceNow = false;  // with the next frame
  Ref<Node> m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight;
  Ref<Node> m_Background, m_BtnClose;
  Ref<Node> m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight;
  Ref<UiRoot> mUIRoot;  // found above it when none is set

  void Replace();
  void onFrame() override;

 private:
  Vec2 mScreen;  // that it fits
  DESCRIBED(ReplaceAttackBackground)
};
