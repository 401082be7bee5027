#include "battle_session/hud/ReplaceAttackBackground.h"

#include "engine/object/Node.h"
#include "engine/widgets/UiRoot.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ReplaceAttackBackground, Component) {
  PARTS(m_ReplaceNow, m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight, m_Background,
        m_BtnClose, m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight, mUIRoot);
}

void ReplaceAttackBackground::onFrame() {
  const bool resized = mUIRoot && mUIRoot->size() != mScreen;
  if (std::exchange(m_ReplaceNow, false) || resized) Replace();
}

static void place(const Ref<Node>& part, float x, float y) {
  if (part) part->localPosition({x, y, 0});
}

// The sizes of the borders' pictures are in the numbers.
void ReplaceAttackBackground::Replace() {
  if (!mUIRoot) mUIRoot = QuvUIUtility::TopUIRoot(&node());
  if (!mUIRoot) return;
  const Vec2 screen = mScreen = mUIRoot->size();
  const float right = screen.x / 2, top = screen.y / 2;
  if (m_Background) m_Background->localScale({screen.x, screen.y, 1});
  place(m_BorderTop, 0, top);
  place(m_BorderBottom, 0, -top);
  place(m_BorderLeft, -right, 0);
  place(m_BorderRight, right, 0);
  place(m_TopLeft, -right, top);
  place(m_TopRight, right, top);
  place(m_BottomLeft, -right, -top);
  place(m_BottomRight, right, -top);
  const auto wide = [](const Ref<Node>& border, float length) {
    if (border) border->localScale({length, border->localScale().y, 1});
  };
  const auto high = [](const Ref<Node>& border, float length) {
    if (border) border->localScale({border->localScale().x, length, 1});
  };
  wide(m_BorderTop, (screen.x - 68) / 663.3f);
  wide(m_BorderBottom, (screen.x - 108) / 624.17f);
  high(m_BorderLeft, (screen.y - 63) / 500.37f);
  high(m_BorderRight, (screen.y - 63) / 500.77f);
  if (!m_BtnClose) return;
  const Vec3 button = m_BtnClose->localScale();
  place(m_BtnClose, right - 20 - button.x / 2, top - 20 - button.y / 2);
}
