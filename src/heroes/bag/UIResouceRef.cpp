/*
 * Makes resource icons from a shared template, without a parent, so the caller has to place them.
 * refresh turns the kind into one constant name that serves both the node and its picture.
 */
#include "heroes/bag/UIResouceRef.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UIResouceRef, Component) { PARTS(spriteIcon); }

Ref<UIResouceRef> UIResouceRef::Create(Resource resourceType) {
  const Ref<UIResouceRef> icon =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->PrefabUIResouceRef.get(), nullptr);
  icon->refresh(resourceType);
  return icon;
}

void UIResouceRef::refresh(Resource resourceType) {
  mResouceType = resourceType;
  const std::string name = QuvUIUtility::ConvertResourceType2Constant(resourceType);
  node().name = name;
  spriteIcon->picture(name);
}
