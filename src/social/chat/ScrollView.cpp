#include "social/chat/ScrollView.h"

DESCRIBE(ExtraChatDraggablePanel, Component) { PARTS(GuildPanel, WorldPanel, RecruitPanel); }

DESCRIBE(ScrollView, Component) {
  PARTS(MoveButton, LeftArrow, RightArrow, isDisplay, isMoving, moveAnim, clipMoveShow,
        clipMoveHide);
  HANDLERS(OnClickMove);
}

void ScrollView::onStart() { NOT_BUILT(); }

void ScrollView::onFrame() { NOT_BUILT(); }

void ScrollView::OnClickMove() { NOT_BUILT(); }
