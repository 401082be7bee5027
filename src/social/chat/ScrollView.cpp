/*
 * Toggles the chat between shown and hidden by playing a clip, and tells the chat in use about it.
 * OnClickMove does the work, and onFrame copies the state of the animation into isMoving.
 */
#include "social/chat/ScrollView.h"

#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/player/SaveDataManager.h"
#include "social/chat/Chat.h"

DESCRIBE(ScrollView, Component) {
  PARTS(MoveButton, LeftArrow, RightArrow, isDisplay, isMoving, moveAnim, clipMoveShow,
        clipMoveHide);
  HANDLERS(OnClickMove);
}

void ScrollView::onStart() {
  // Without an assigned player the one on the same object is used.
  if (!moveAnim) moveAnim = get<ClipPlayer>();
  LeftArrow->active(false);
  RightArrow->active(true);
}

void ScrollView::onFrame() { isMoving = moveAnim->playing(); }

void ScrollView::OnClickMove() {
  // Sent before the toggle, so listeners get the state that is ending.
  evtScrollChanged(isDisplay);
  // A click during the slide leaves the chat as it is.
  if (moveAnim->playing()) return;
  isDisplay = !isDisplay;
  moveAnim->play(isDisplay ? clipMoveShow : clipMoveHide);
  LeftArrow->active(isDisplay);
  RightArrow->active(!isDisplay);
  if (newChat()) {
    const auto chat = NewChatManagerV2::instance();
    if (isDisplay) {
      chat->Open();
    } else {
      chat->Close();
    }
    return chat->UpdateMessageTips();
  }
  const auto chat = ChatManager::instance();
  if (!isDisplay) {
    chat->CloseChat();
    // Hiding the older chat stores the server time as its TotalChat stamp.
    SaveDataManager::instance()->SaveTimeStamp(SaveDataManager::SAVETIMESTAMP::TotalChat,
                                               serverNow());
  }
  chat->UpdateMessageTips();
}
