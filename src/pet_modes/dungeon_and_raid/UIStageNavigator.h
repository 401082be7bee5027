// Nothing makes one here.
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

  void SetPage(int page);  // by the number of its first stage
  DESCRIBED(UIStageNavigator)
};

}  // namespace QelPet
