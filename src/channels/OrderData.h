#pragma once

namespace QuvSP {

struct OrderData {
  DESCRIBED(OrderData)
};

}  // namespace QuvSP
