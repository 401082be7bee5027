/*
 * Lays out the frame of a full-screen window again when the size of the UI root changes or
 * m_ReplaceNow asks for it. onFrame compares the root's size with mScreen, the size last fitted,
 * and Replace does the placing, measured from the middle of the screen.
 */
#include "shop/window/ReplaceShopBackground.h"

#include "engine/widgets/Panel.h"
#include "engine/widgets/UiRoot.h"
#include "ui/display/ScreenFrame.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ReplaceShopBackground, Component) {
  PARTS(m_ReplaceNow, m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight, m_Background,
        m_Seperator, m_BottomBG, m_BtnClose, m_BtnClose1, m_BtnReturn, m_BtnReturn1, m_ItemsGrid,
        m_Resource, m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight, m_SuspendBG,
        m_ItemsClipPanel);
}

void ReplaceShopBackground::onFrame() {
  // False until a Replace has found the root, so the first fit has to come from m_ReplaceNow or
  // from a direct call.
  const bool reshaped = mUIRoot && mUIRoot->size() != mScreen;
  if (std::exchange(m_ReplaceNow, false) || reshaped) Replace();
  // Sent after Replace, so listeners find the parts in their new places. A fit asked for by the
  // flag alone does not send it.
  if (reshaped) resized();
}

void ReplaceShopBackground::Replace() {
  using screenFrame::place, screenFrame::stretch;
  if (!mUIRoot) mUIRoot = QuvUIUtility::TopUIRoot(&node());
  if (!mUIRoot) return;
  const Vec2 screen = mScreen = mUIRoot->size();
  const float right = screen.x / 2, top = screen.y / 2;
  const Vec2 corner = screenFrame::fit(*this, screen);
  place(m_SuspendBG, 0, top);
  if (m_Seperator) {
    // The line lies 100 above the lower edge, so strip is 100 at each size. A height of 640 gives
    // top 320 and line -220.
    const float line = 100 - top, strip = line + top;
    place(m_Seperator, 0, line);
    stretch(m_Seperator, screen.x - 20, {});
    stretch(m_BottomBG, (screen.x - 20) / 964, (strip - 10) / 118.75f);
    place(m_BottomBG, 0, line - strip / 2 + 4);
  }
  place(m_Resource, 0, 55 - top);
  place(m_BtnClose1, corner.x, corner.y, -20);
  place(m_BtnReturn, -corner.x, corner.y);
  place(m_BtnReturn1, -corner.x, corner.y, -20);
  if (m_ItemsGrid) {
    Vec3 start = m_ItemsGrid->localPosition();
    start.x = 45 - right;
    m_ItemsGrid->localPosition(start);
  }
  // Other kinds of panel have no clipSize and are left alone.
  if (auto* const clip = dynamic_cast<ClipPanel*>(m_ItemsClipPanel.get())) {
    clip->clipSize.x = screen.x - 50;
  }
}
