/*
 * Creates the object UI on the first Init, puts the banner's picture into its first image and
 * places it relative to this node.
 */
#include "alliance/window/EmpireBadge.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "ui/above_objects/ObjectUI.h"

DESCRIBE(EmpireBadge, QELObjectUI) {}

void EmpireBadge::Init(float yOffset, const std::string& spriteName) {
  if (!mObjectUI) InitObjectUI(ObjectUIType::EmpireBadge);
  if (!mObjectUI) return;
  mActiveNextFrame = true;
  mYOffset = yOffset + 1;
  if (!mEmpireBadge) mEmpireBadge = mObjectUI->ui->firstBelow<Image>(true);
  if (mEmpireBadge) mEmpireBadge->picture(spriteName);
}

// Init has added 1 to the offset: 5 becomes 6, and the badge stands 2.2 above the node.
void EmpireBadge::UpdateWorldPos() { mPos = node().position() + Vec3{0, mYOffset - 3.8f, 0}; }

void EmpireBadge::Clear() {
  QELObjectUI::Clear();
  mEmpireBadge = nullptr;
}
