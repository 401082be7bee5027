#include "shop/window/ReplaceShopBackground.h"

DESCRIBE(ReplaceShopBackground, Component) {
  PARTS(m_ReplaceNow, m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight, m_Background,
        m_Seperator, m_BottomBG, m_BtnClose, m_BtnClose1, m_BtnReturn, m_BtnReturn1, m_ItemsGrid,
        m_Resource, m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight, m_SuspendBG,
        m_ItemsClipPanel);
}

void ReplaceShopBackground::onFrame() { NOT_BUILT(); }

void ReplaceShopBackground::Replace() { NOT_BUILT(); }
