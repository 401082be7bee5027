/*
 * Declares a polymorphic base and four property types derived directly from it, for bool, byte,
 * int and string.
 */
#pragma once

namespace ZVFramework {

struct ZVBindableProperty {
  // Lets code that holds just a base pointer delete a typed property correctly.
  virtual ~ZVBindableProperty() = default;
  DESCRIBED(ZVBindableProperty)
};

struct ZVBoolProperty : ZVBindableProperty {
  DESCRIBED(ZVBoolProperty)
};

struct ZVByteProperty : ZVBindableProperty {
  DESCRIBED(ZVByteProperty)
};

struct ZVIntProperty : ZVBindableProperty {
  DESCRIBED(ZVIntProperty)
};

struct ZVStringProperty : ZVBindableProperty {
  DESCRIBED(ZVStringProperty)
};

}  // namespace ZVFramework
