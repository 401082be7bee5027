#include "shop/rewards/UIRewardCode.h"

#include "api/player/DailyLoginRewardEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/TextInput.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/BaseServerData.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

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
  const auto tip = [](const char* key, Color color) {
    SnsGlobal::instance()->popupTips->PushTip(Conf::LangMappingKeys::GetString(key), color);
  };
  if (reply.code == -2) tip("IST_REWARD_CODE_ERROR", {1, 0, 0});
  if (reply.code == -1) tip("IST_REWARD_CODE_REPEAT", {1, 0, 0});
  if (reply.code == 0) {
    tip("IST_REWARD_CODE_SUCCESS", {0, 1, 0});
    SnsGameManager::instance()->UpdateAllMails();  // the reward is in one
  }
  if (reply.code != 0 && (reply.code < -2 || !reply.msg.empty())) reply.ShowMessage();
}
