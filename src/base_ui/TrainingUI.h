#pragma once

#include "net/ZVSnsEvent.h"
#include "ui/QuvUIBase.h"

struct TrainingUI_TrainingCardConf;
struct TrainingUI_UseAccTrainingEvent;
struct TrainingUI_UseAccTrainingEvent_ServerData;

class TrainingUI : public QuvUIBase {
 public:
  enum class ContinuesTapMode : int {};
  struct ContinuesTap {
    DESCRIBED(ContinuesTap)
  };
  using TrainingCardConf = TrainingUI_TrainingCardConf;
  using UseAccTrainingEvent = TrainingUI_UseAccTrainingEvent;
  DESCRIBED(TrainingUI)
};

struct TrainingUI_TrainingCardConf {
  DESCRIBED(TrainingUI_TrainingCardConf)
};

struct TrainingUI_UseAccTrainingEvent : ZVSnsEvent {
  using ServerData = TrainingUI_UseAccTrainingEvent_ServerData;
  DESCRIBED(TrainingUI_UseAccTrainingEvent)
};

struct TrainingUI_UseAccTrainingEvent_ServerData {
  DESCRIBED(TrainingUI_UseAccTrainingEvent_ServerData)
};
