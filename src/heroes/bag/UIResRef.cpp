/*
 * Makes award icons from the shared template: Create stores kind, number and quality, and refresh
 * draws them. Nothing watches these fields, so a later change needs another refresh.
 */
#include "heroes/bag/UIResRef.h"

#include "core/json/EnumExAttribute.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "heroes/bag/UIItemRef.h"
#include "shop/window/LotteryAssets.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(UIResRef, Component) {
  PARTS(resQuality, resIcon, txtNumber);
  FIELDS(res, stack, quality);
}

Ref<UIResRef> UIResRef::Create(LotteryAssets_ResType res, int num, EConfig::QType quality) {
  const Ref<UIResRef> icon =
      QuvUIUtility::CreateInstance(PrefabAssets::Instance()->prefabUIResRef.get(), nullptr);
  icon->res = res;
  icon->stack = num;
  icon->quality = quality;
  icon->refresh();
  return icon;
}

void UIResRef::refresh() {
  // The frame is named as in UIItemRef, by the same prefix and the quality.
  resQuality->picture(UIItemRef::PreItemStr + enumText(quality));
  resIcon->picture(EnumExAttribute::GetName(res));
  txtNumber->text(std::to_string(stack));
}
