// Lets a developer type the account id with which the next login runs.
#pragma once

#include "engine/object/Component.h"

class TextInput;

class UserIDEditor : public Component {
 public:
  static Ref<UserIDEditor> Instance();  // none until one has woken
  const std::string& UserID() const { return mUser; }
  void onWake() override;
  void onFrame() override;

 private:
  std::string mUser;
  Rect txtRc{0, 0, 200, 40}, btnRc{0, 42, 200, 40};
  DESCRIBED(UserIDEditor)
};

class EditPlus : public Component {
 public:
  std::string dtID;
  Ref<TextInput> txtHardID;
  bool showList = false;
  std::vector<std::string> users;
  Vec2 scrV2;
  DESCRIBED(EditPlus)
};
