/*
 * Sends the typed code to the backend and answers the player with a tip. onStart shows the node
 * only if the game settings allow reward codes; sendCode passes each answer, refusals included, to
 * onCodeEvent.
 */
#include "shop/rewards/UIRewardCode.h"

#include "api/player/DailyLoginRewardEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/BaseServerData.h"
#include "net/session/SnsGameManager.h"

DESCRIBE(UIRewardCode, Component) {
  PARTS(inputSystem, btnBinding);
  HANDLERS(sendCode, onCodeSubmit);
}

void UIRewardCode::onStart() {
  node().active(Conf::GameSettingsConfManager::Instance()->RewardCode());
}

void UIRewardCode::sendCode() {
  const auto request = std::make_shared<RewardCodeEvent>();
  request->setData(inputSystem->text());
  askBackendForAnyAnswer(this, request,
                         [this](const auto& answered) { onCodeEvent(*answered->Data()); });
}

void UIRewardCode::onCodeEvent(const QuvData::BaseServerData& reply) {
  if (reply.code == -2) showRedTip(Conf::LangMappingKeys::IST_REWARD_CODE_ERROR());
  if (reply.code == -1) showRedTip(Conf::LangMappingKeys::IST_REWARD_CODE_REPEAT());
  if (reply.code == 0) {
    showGreenTip(Conf::LangMappingKeys::IST_REWARD_CODE_SUCCESS());
    SnsGameManager::instance()->UpdateAllMails();  // the reward is in one
  }
  // Codes -1 and -2 already have a tip, so the server's message is added only if it has text. A
  // code of -3 is shown even with an empty message, while a positive one without text shows
  // nothing.
  if (reply.code != 0 && (reply.code < -2 || !reply.msg.empty())) reply.ShowMessage();
}
