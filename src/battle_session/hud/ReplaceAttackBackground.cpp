/*
 * Fits a decorated frame to its UI root, on request or when the root's size differs from the one
 * last fitted.
 */
#include "battle_session/hud/ReplaceAttackBackground.h"

#include "engine/widgets/UiRoot.h"
#include "ui/display/ScreenFrame.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ReplaceAttackBackground, Component) {
  PARTS(m_ReplaceNow, m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight, m_Background,
        m_BtnClose, m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight, mUIRoot);
}

void ReplaceAttackBackground::onFrame() {
  const bool resized = mUIRoot && mUIRoot->size() != mScreen;
  // The request is tested first so that it is cleared even when a resize would cause the same fit.
  if (std::exchange(m_ReplaceNow, false) || resized) Replace();
}

void ReplaceAttackBackground::Replace() {
  if (!mUIRoot) mUIRoot = QuvUIUtility::TopUIRoot(&node());
  if (!mUIRoot) return;
  mScreen = mUIRoot->size();
  screenFrame::fit(*this, mScreen);
}
