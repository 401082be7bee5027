// An award of the lottery that is a resource, with its number.
#pragma once

#include "config/core/EConfig.h"
#include "engine/object/Component.h"

class Image;
class Label;
enum class LotteryAssets_ResType : int;

class UIResRef : public Component {
 public:
  Ref<Image> resQuality, resIcon;
  Ref<Label> txtNumber;
  LotteryAssets_ResType res{};
  int stack = 0;
  EConfig::QType quality = EConfig::QType::gray;

  static Ref<UIResRef> Create(LotteryAssets_ResType res, int num, EConfig::QType quality);
  void refresh();
  DESCRIBED(UIResRef)
};
