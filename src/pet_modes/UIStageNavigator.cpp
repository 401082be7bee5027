/*
 * Describes the page navigator with its page counters, name pictures and arrow buttons.
 */
#include "pet_modes/UIStageNavigator.h"

namespace QelPet {

DESCRIBE(UIStageNavigator, Component) {
  PARTS(curPage, pageSize, maxPage, stageNames, sprPageName, btnPre, btnNext);
}

void UIStageNavigator::InitPages(int /*size*/, int /*count*/) { NOT_BUILT(); }

void UIStageNavigator::Refresh() { NOT_BUILT(); }

}  // namespace QelPet
