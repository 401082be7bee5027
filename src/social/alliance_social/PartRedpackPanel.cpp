/*
 * Shows a red packet's text in a chat row and passes a press on as a Click event for listeners to
 * handle.
 */
#include "social/alliance_social/PartRedpackPanel.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "ui/events/NewChatSelectEvent.h"

DESCRIBE(PartRedpackPanel, NewEventDispatcher) {
  PARTS(Btn_Donate, lblMessage);
  HANDLERS(OnClick);
}

// Neither id matters here: the button appears for any packet.
void PartRedpackPanel::SetData(const std::string& /*playerId*/, const std::string& /*messageId*/,
                               const std::string& text) {
  lblMessage->text(text);
  Btn_Donate->active(true);
}

void PartRedpackPanel::OnClick() {
  DispatchEvent(std::make_shared<NewChatOperateEvent>(NewChatOperateEvent::Click));
}
