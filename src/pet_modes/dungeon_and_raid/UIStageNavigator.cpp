/*
 * Shows one page of stages by switching two arrows and choosing the picture of its name.
 */
#include "pet_modes/dungeon_and_raid/UIStageNavigator.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

namespace QelPet {

DESCRIBE(UIStageNavigator, Component) {
  PARTS(curPage, pageSize, maxPage, stageNames, sprPageName, btnPre, btnNext);
}

// With pageSize 10 and maxPage 30, page 20 keeps the back arrow, hides the next one because 30 <
// 30 fails, and takes stageNames[2].
void UIStageNavigator::SetPage(int page) {
  curPage = page;
  if (btnPre) btnPre->active(curPage - pageSize >= 0);
  if (btnNext) btnNext->active(curPage + pageSize < maxPage);
  if (!sprPageName || pageSize == 0) return;
  const int index = curPage / pageSize;
  if (index >= 0 && index < std::ssize(stageNames)) sprPageName->picture(stageNames[index]);
}

}  // namespace QelPet
