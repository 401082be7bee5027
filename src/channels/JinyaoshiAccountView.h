/*
 * Declares the account window and its nested view records.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvSP {

class JinyaoshiAccountView : public Component {
 public:
  struct CustomUserView {
    // Lets a CustomRegisterView be destroyed through a CustomUserView pointer.
    virtual ~CustomUserView() = default;
    DESCRIBED(CustomUserView)
  };
  struct CustomRegisterView : JinyaoshiAccountView::CustomUserView {
    DESCRIBED(CustomRegisterView)
  };
  DESCRIBED(JinyaoshiAccountView)
};

}  // namespace QuvSP
