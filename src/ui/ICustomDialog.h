/*
 * Declares the dialog interface, with a virtual destructor for its implementations.
 */
#pragma once

namespace QuvUI {

struct ICustomDialog {
  virtual ~ICustomDialog() = default;
  DESCRIBED(ICustomDialog)
};

}  // namespace QuvUI
