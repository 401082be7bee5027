// The bar on top while the player visits another.
#pragma once

#include "engine/object/Component.h"

class Label;

class FriendUI : public Component {
 public:
  Ref<Label> NameTxt, LevelTxt, ReputePointTxt;

  void Init();
  void OnClickFriendReturn();
  void CloudFadeInEnd();
  DESCRIBED(FriendUI)
};
