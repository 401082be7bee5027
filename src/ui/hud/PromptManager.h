// Badges on menu buttons are refreshed when the player opens the level of the menu above them: a
// pressed one refreshes, from the next frame on, all deeper ones of its kind.
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

struct PromptData {
  int type = 0;    // the feature
  int depth = 0;   // in the menus; larger is deeper
  int number = 0;  // shown last
  Action evtRun;   // refreshes it

  virtual ~PromptData() = default;
  virtual void Run();
  DESCRIBED(PromptData)
};

class PromptManager : public Component {
 public:
  static PromptManager* Instance();  // made when it is missing

  void RegisterPromptData(const std::shared_ptr<PromptData>& tg);  // one for each type and depth
  void SetNextPromptData(const std::shared_ptr<PromptData>& curTg);

  void onFrame() override;

 private:
  std::vector<std::shared_ptr<PromptData>> mProcessQueue;              // as they were pressed
  Dictionary<int, std::vector<std::shared_ptr<PromptData>>> mPrompts;  // by type; deepest first
  DESCRIBED(PromptManager)
};

}  // namespace QuvUI
