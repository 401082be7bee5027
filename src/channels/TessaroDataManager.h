/*
 * Declares the ad records, the two backend events and the component that manages them.
 */
#pragma once

#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

namespace Tessaro {

struct AdData {
  DESCRIBED(AdData)
};

// Derives from ZVSnsEvent, as GetTessaroSetting does, so either can be passed to code that takes
// the base event.
struct FinishedTessaroVideo : ZVSnsEvent {
  DESCRIBED(FinishedTessaroVideo)
};

struct GetTessaroSetting : ZVSnsEvent {
  DESCRIBED(GetTessaroSetting)
};

struct ResData {
  DESCRIBED(ResData)
};

struct TessaroData {
  DESCRIBED(TessaroData)
};

class TessaroDataManager : public Component {
 public:
  DESCRIBED(TessaroDataManager)
};

struct TessaroRecievedData {
  DESCRIBED(TessaroRecievedData)
};

struct TessaroReward {
  DESCRIBED(TessaroReward)
};

}  // namespace Tessaro
