// The splash screen with the version, from the first scene until the home base stands.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;

namespace QuvUI {

class UISplashAndTitle : public Component {
 public:
  static constexpr const char* cResName = "UISplashAndTitle";

  Ref<Node> goTitle, goCopyrights;
  Ref<Label> txtVersion;

  static void Open();
  static void Close();
  static void SetCopyrights();  // for the channels that the server names
  static bool HasVersion();

  void onWake() override;
  void onStart() override;
  DESCRIBED(UISplashAndTitle)
};

}  // namespace QuvUI
