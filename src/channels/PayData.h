/*
 * Declares the payment enums and records, with PayData as the polymorphic base.
 */
#pragma once

namespace QuvSP {

enum class IAPMode : int {};

enum class OpenMode : int {};

struct PayData {
  virtual ~PayData() = default;
  DESCRIBED(PayData)
};

}  // namespace QuvSP

namespace Conf {

// A base class must be complete at this point, so PayData comes first and QuvSP is reopened below.
struct CustomIAPData : QuvSP::PayData {
  DESCRIBED(CustomIAPData)
};

}  // namespace Conf

namespace QuvSP {

struct PayDescInfo {
  DESCRIBED(PayDescInfo)
};

struct WebResponeData {
  DESCRIBED(WebResponeData)
};

}  // namespace QuvSP
