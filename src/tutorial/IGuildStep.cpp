#include "tutorial/IGuildStep.h"

DESCRIBE_ENUM(ActionSk) { MEMBERS(ClickButton, SelectBuilding, ShowAvatar, SelectResearchCard); }

DESCRIBE(IGuildStep) {}

DESCRIBE(GuildStepClickButton, IGuildStep) {}

DESCRIBE(GuildStepSelectBuilding, IGuildStep) {}

DESCRIBE(GuildStepSelectResearchCard, IGuildStep) {}

DESCRIBE(GuildStepShowAvatar, IGuildStep) {}
