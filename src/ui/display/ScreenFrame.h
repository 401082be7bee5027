// The decorated frame around full-screen windows. Its parts have the same names in each of them.
#pragma once

#include "engine/object/Node.h"

namespace screenFrame {

inline void place(const Ref<Node>& part, float x, float y, float z = 0) {
  if (part) part->localPosition({x, y, z});
}

inline void stretch(const Ref<Node>& part, std::optional<float> width,
                    std::optional<float> height) {
  if (!part) return;
  const Vec3 scale = part->localScale();
  part->localScale({width.value_or(scale.x), height.value_or(scale.y), 1});
}

// Gives the place of the button in the upper right corner. The numbers hold the sizes of the
// borders' pictures.
template <class Window>
Vec2 fit(const Window& window, Vec2 screen) {
  const float right = screen.x / 2, top = screen.y / 2;
  stretch(window.m_Background, screen.x, screen.y);
  place(window.m_BorderTop, 0, top);
  place(window.m_BorderBottom, 0, -top);
  place(window.m_BorderLeft, -right, 0);
  place(window.m_BorderRight, right, 0);
  place(window.m_TopLeft, -right, top);
  place(window.m_TopRight, right, top);
  place(window.m_BottomLeft, -right, -top);
  place(window.m_BottomRight, right, -top);
  stretch(window.m_BorderTop, (screen.x - 68) / 663.3f, {});
  stretch(window.m_BorderBottom, (screen.x - 108) / 624.17f, {});
  stretch(window.m_BorderLeft, {}, (screen.y - 63) / 500.37f);
  stretch(window.m_BorderRight, {}, (screen.y - 63) / 500.77f);
  const Vec3 button = window.m_BtnClose ? window.m_BtnClose->localScale() : Vec3();
  const Vec2 corner(right - 20 - button.x / 2, top - 20 - button.y / 2);
  place(window.m_BtnClose, corner.x, corner.y);
  return corner;
}

}  // namespace screenFrame
