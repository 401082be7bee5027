// A window over the map for the tools without a screen of their own: those that visit the bases of
// the computer one after the other, the talent points of what the map shows, the unit viewer, and
// the search of free places. It tells the visiting tools when a base stands.
#pragma once

#include "engine/object/Component.h"

class ToolsWindow : public Component {
 public:
  Ref<Node> editor;  // of maps: shown only with the home base

  void onFrame() override;

 private:
  void ShowMenu();
  void ShowConverter();
  void ShowPictures();
  void ShowTalents();
  static void TellOfBase();

  bool open = false;
  Rect place{440, 60, 420, 460};
  std::string firstTown = "3", lastTown = "9", wallGap = "0";
  bool heroes = false, castles = true;
  std::vector<std::string> talents;  // how they came about
  Vec2 scrolled;
  DESCRIBED(ToolsWindow)
};
