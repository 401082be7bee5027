#include "net/requests/BaseServerData.h"

#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

namespace QuvData {

DESCRIBE(BaseServerData) { FIELDS(code, msg); }

void BaseServerData::ShowMessage() const {
  const SnsGlobal* global = SnsGlobal::instance();
  if (msg.empty() || !global || !global->popupTips) return;
  global->popupTips->PushTip(Conf::LangMappingKeys::GetStringEx(msg),
                             code == 0 ? Color{0, 1, 0} : Color{1, 0, 0});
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
