/*
 * Declares the account interface and the user record.
 */
#pragma once

namespace QuvSP {

struct ICustomAccount {
  // Allows an implementation to be destroyed through an ICustomAccount pointer.
  virtual ~ICustomAccount() = default;
  DESCRIBED(ICustomAccount)
};

struct LocalUserData {
  DESCRIBED(LocalUserData)
};

}  // namespace QuvSP
