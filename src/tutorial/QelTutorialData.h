#pragma once

namespace QelTut {

struct IMissionDataObserver {
  virtual ~IMissionDataObserver() = default;
  DESCRIBED(IMissionDataObserver)
};

struct QelMissionData {
  DESCRIBED(QelMissionData)
};

struct QelTutorialData {
  DESCRIBED(QelTutorialData)
};

}  // namespace QelTut
