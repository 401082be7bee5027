// Fits the frame of a full-screen window to the screen.
#pragma once

#include "engine/object/Component.h"

class Panel;
class UiRoot;

class ReplaceShopBackground : public Component {
 public:
  bool m_ReplaceNow = false;
  Ref<Node> m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight;
  Ref<Node> m_Background;
  Ref<Node> m_Seperator, m_BottomBG;
  Ref<Node> m_BtnClose, m_BtnClose1, m_BtnReturn, m_BtnReturn1;
  Ref<Node> m_ItemsGrid, m_Resource;
  Ref<Node> m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight;
  Ref<Node> m_SuspendBG;
  Ref<Panel> m_ItemsClipPanel;
  Event<> resized;  // the screen has another shape, and the frame fits it

  void onFrame() override;
  void Replace();

 private:
  Ref<UiRoot> mUIRoot;
  Vec2 mScreen;  // that it fits
  DESCRIBED(ReplaceShopBackground)
};
