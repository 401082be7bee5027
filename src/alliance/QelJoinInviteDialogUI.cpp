#include "alliance/QelJoinInviteDialogUI.h"

namespace QelTut {

DESCRIBE(QelJoinInviteDialogUI, QuvUI::ICustomDialog) {}

DESCRIBE(QelJoinInviteDialogUI::cBtnConf) {}

}  // namespace QelTut
