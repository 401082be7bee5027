#include "boot/accounts/UIOptionEMailBinding.h"

#include "boot/accounts/EMailManager.h"
#include "boot/accounts/PlayerBindingManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(UIOptionEMailBinding, Component) {
  PARTS(txtEmail, txtBtn, btnBinding);
  HANDLERS(OnBindingClick);
}

void UIOptionEMailBinding::onWake() {
  auto* const settings = Conf::GameSettingsConfManager::Instance();
  useNewBinding = settings->NewBinding();
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  node().active(useNewBinding || settings->bindingEMail() ||
                (global && global->isYiJieNeedBindEmail));
}

void UIOptionEMailBinding::onStart() {
  refreshEmail();
  const Ref<EMailManager> accounts = EMailManager::instance();
  if (!useNewBinding && accounts) {
    accounts->evtBindingComplete += {this, &UIOptionEMailBinding::refreshEmail};
  }
}

void UIOptionEMailBinding::onDestroy() {
  if (const Ref<EMailManager> accounts = EMailManager::instance()) {
    accounts->evtBindingComplete -= {this, &UIOptionEMailBinding::refreshEmail};
  }
}

void UIOptionEMailBinding::refreshEmail() {
  if (useNewBinding) {
    const std::string& bound = player().B_Email;
    txtEmail->text(bound == "-1" ? "" : bound);
    if (bound == "-1") txtBtn->key("ITEM_BtnBinding");
  } else {
    txtEmail->text(BaseEmail::EnrollEmail());
    txtBtn->key(BaseEmail::IsEnroll() ? "ITEM_BtnChange" : "ITEM_BtnBinding");
  }
}

void UIOptionEMailBinding::OnBindingClick() {
  if (!useNewBinding) {
    if (const Ref<EMailManager> accounts = EMailManager::instance()) accounts->Open();
  } else if (const Ref<PlayerBindingManager> accounts = PlayerBindingManager::instance()) {
    accounts->OpenEmail();
    accounts->bindingOver = {this, &UIOptionEMailBinding::bindingOver};
  }
}

void UIOptionEMailBinding::bindingOver() {
  refreshEmail();
  btnBinding->enabled(false);
}
