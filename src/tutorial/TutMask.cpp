#include "tutorial/TutMask.h"

DESCRIBE(TutMask, Component) { PARTS(m_Left, m_Right, m_Top, m_Bottom); }

void TutMask::ShowMask() { NOT_BUILT(); }

void TutMask::HideMask() { NOT_BUILT(); }

void TutMask::MaskAll() { NOT_BUILT(); }

void TutMask::UpdateMask(float /*centerX*/, float /*centerY*/, float /*sizeX*/, float /*sizeY*/) {
  NOT_BUILT();
}

void TutMask::ApplyOperateMask(BoxCollider* /*collider*/) { NOT_BUILT(); }

Vec3 TutMask::TransformScale(const Mat4& /*matrix*/, Vec3 /*size*/) { NOT_BUILT(); }
