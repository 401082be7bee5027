/*
 * Declares the invite dialog and the button configuration nested in it.
 */
#pragma once

#include "ui/ICustomDialog.h"

namespace QelTut {

struct QelJoinInviteDialogUI : QuvUI::ICustomDialog {
  struct cBtnConf {
    DESCRIBED(cBtnConf)
  };
  DESCRIBED(QelJoinInviteDialogUI)
};

}  // namespace QelTut
