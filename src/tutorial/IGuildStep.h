#pragma once

enum class ActionSk : int {
  ClickButton = 0,
  SelectBuilding = 1,
  ShowAvatar = 2,
  SelectResearchCard = 3
};

struct IGuildStep {
  virtual ~IGuildStep() = default;
  DESCRIBED(IGuildStep)
};

struct GuildStepClickButton : IGuildStep {
  DESCRIBED(GuildStepClickButton)
};

struct GuildStepSelectBuilding : IGuildStep {
  DESCRIBED(GuildStepSelectBuilding)
};

struct GuildStepSelectResearchCard : IGuildStep {
  DESCRIBED(GuildStepSelectResearchCard)
};

struct GuildStepShowAvatar : IGuildStep {
  DESCRIBED(GuildStepShowAvatar)
};
