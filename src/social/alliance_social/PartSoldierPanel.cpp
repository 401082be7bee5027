/*
 * Shows a troop request in a chat row with its progress, and reports a press as a Click event.
 */
#include "social/alliance_social/PartSoldierPanel.h"

#include "engine/object/Node.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "ui/events/NewChatSelectEvent.h"

DESCRIBE(PartSoldierPanel, NewEventDispatcher) {
  PARTS(Btn_Donate, lblThanks, barStorage);
  HANDLERS(OnClick);
}

void PartSoldierPanel::SetData(const std::string& playerId, const std::string& messageId,
                               int current, int max) {
  constexpr int mostTroops = 5;  // of one player for one request
  const bool own = playerId == ::player().GUID;
  const bool done = SaveDataManager::instance()->GetSendSoldierNumber(messageId) == mostTroops;
  // The player's own request shows neither button nor thanks; another's shows the button until
  // five troops are sent, then the thanks.
  Btn_Donate->active(!own && !done);
  lblThanks->active(!own && done);
  // Divided as floats: 12 of 20 gives 0.6, not 0.
  barStorage->value(static_cast<float>(current) / static_cast<float>(max));
}

void PartSoldierPanel::OnClick() {
  DispatchEvent(std::make_shared<NewChatOperateEvent>(NewChatOperateEvent::Click));
}
