/*
 * Declares two global records and, inside QuvData, the camp manager.
 */
#pragma once

struct IntegratedCampData {
  DESCRIBED(IntegratedCampData)
};

struct IntegratedServerManager {
  DESCRIBED(IntegratedServerManager)
};

namespace QuvData {

struct IntegratedCampManager {
  DESCRIBED(IntegratedCampManager)
};

}  // namespace QuvData
