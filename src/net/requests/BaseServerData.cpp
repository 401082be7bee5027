#include "net/requests/BaseServerData.h"

#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

namespace QuvData {

DESCRIBE(BaseServerData) { FIELDS(code, msg); }

// A refusal without a text is told in our words.
void BaseServerData::ShowMessage() const {
  if (code != 0) return tellRefusal(msg, code);
  const SnsGlobal* global = SnsGlobal::instance();
  if (msg.empty() || !global || !global->popupTips) return;
  showGreenTip(Conf::LangMappingKeys::GetStringEx(msg));
}

}  // namespace QuvData

namespace Sns {

DESCRIBE(BaseServerData) {
  FIELDS(code, msg);
  STATICS(sMessageDlg);
}

void BaseServerData::ShowMessage() const {
  if (!msg.empty()) (*sMessageDlg)(code, msg);
}

}  // namespace Sns
