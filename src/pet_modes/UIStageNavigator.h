// Pages of the dungeon map: the name of the page and two arrows.
#pragma once

#include "engine/object/Component.h"

class Image;

namespace QelPet {

class UIStageNavigator : public Component {
 public:
  int curPage = 0, pageSize = 0, maxPage = 0;
  std::vector<std::string> stageNames;  // pictures
  Ref<Image> sprPageName;
  Ref<Node> btnPre, btnNext;

  void InitPages(int size, int count);
  void Refresh();
  DESCRIBED(UIStageNavigator)
};

}  // namespace QelPet
