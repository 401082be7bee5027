#include "net/requests/BaseServerData.h"

#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"

namespace QuvData {

DESCRIBE(BaseServerData) { FIELDS(code, msg); }

// A refusal without a text is told in our words.
void BaseServerData::ShowMessage() const {
  if (code != 0) return tellRefusal(msg, code);
  if (!msg.empty()) showGreenTip(Conf::LangMappingKeys::GetStringEx(msg));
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
