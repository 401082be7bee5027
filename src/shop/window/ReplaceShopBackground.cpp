#include "shop/window/ReplaceShopBackground.h"

#include "engine/object/Node.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/UiRoot.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ReplaceShopBackground, Component) {
  PARTS(m_ReplaceNow, m_BorderTop, m_BorderBottom, m_BorderLeft, m_BorderRight, m_Background,
        m_Seperator, m_BottomBG, m_BtnClose, m_BtnClose1, m_BtnReturn, m_BtnReturn1, m_ItemsGrid,
        m_Resource, m_TopLeft, m_TopRight, m_BottomLeft, m_BottomRight, m_SuspendBG,
        m_ItemsClipPanel);
}

void ReplaceShopBackground::onFrame() {
  const bool reshaped = mUIRoot && mUIRoot->size() != mScreen;
  if (std::exchange(m_ReplaceNow, false) || reshaped) Replace();
  if (reshaped) resized();
}

static void Place(const Ref<Node>& part, float x, float y, float z = 0) {
  if (part) part->localPosition({x, y, z});
}

static void Stretch(const Ref<Node>& part, std::optional<float> width,
                    std::optional<float> height) {
  if (!part) return;
  const Vec3 scale = part->localScale();
  part->localScale({width.value_or(scale.x), height.value_or(scale.y), 1});
}

// The sizes of the borders' pictures are in the numbers.
void ReplaceShopBackground::Replace() {
  if (!mUIRoot) mUIRoot = QuvUIUtility::TopUIRoot(&node());
  if (!mUIRoot) return;
  const Vec2 screen = mScreen = mUIRoot->size();
  const float right = screen.x / 2, top = screen.y / 2;
  Stretch(m_Background, screen.x, screen.y);
  Place(m_BorderTop, 0, top);
  Place(m_BorderBottom, 0, -top);
  Place(m_BorderLeft, -right, 0);
  Place(m_BorderRight, right, 0);
  Place(m_TopLeft, -right, top);
  Place(m_TopRight, right, top);
  Place(m_BottomLeft, -right, -top);
  Place(m_BottomRight, right, -top);
  Place(m_SuspendBG, 0, top);
  Stretch(m_BorderTop, (screen.x - 68) / 663.3f, {});
  Stretch(m_BorderBottom, (screen.x - 108) / 624.17f, {});
  Stretch(m_BorderLeft, {}, (screen.y - 63) / 500.37f);
  Stretch(m_BorderRight, {}, (screen.y - 63) / 500.77f);
  if (m_Seperator) {
    const float line = 100 - top, strip = line + top;
    Place(m_Seperator, 0, line);
    Stretch(m_Seperator, screen.x - 20, {});
    Stretch(m_BottomBG, (screen.x - 20) / 964, (strip - 10) / 118.75f);
    Place(m_BottomBG, 0, line - strip / 2 + 4);
  }
  Place(m_Resource, 0, 55 - top);
  const Vec3 button = m_BtnClose ? m_BtnClose->localScale() : Vec3();
  const float x = right - 20 - button.x / 2, y = top - 20 - button.y / 2;
  Place(m_BtnClose, x, y);
  Place(m_BtnClose1, x, y, -20);
  Place(m_BtnReturn, -x, y);
  Place(m_BtnReturn1, -x, y, -20);
  if (m_ItemsGrid) {
    Vec3 place = m_ItemsGrid->localPosition();
    place.x = 45 - right;
    m_ItemsGrid->localPosition(place);
  }
  if (auto* const clip = dynamic_cast<ClipPanel*>(m_ItemsClipPanel.get())) {
    clip->clipSize.x = screen.x - 50;
  }
}
