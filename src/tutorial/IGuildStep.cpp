#include "tutorial/IGuildStep.h"

DESCRIBE_ENUM(ActionSk) { MEMBERS(ClickButton, SelectBuilding, ShowAvatar, SelectResearchCard); }

void GuildStepClickButton::Execute() { NOT_BUILT(); }

void GuildStepClickButton::Reset() { NOT_BUILT(); }

void GuildStepSelectBuilding::Execute() { NOT_BUILT(); }

void GuildStepShowAvatar::Execute() { NOT_BUILT(); }

void GuildStepShowAvatar::OnTapClick() { NOT_BUILT(); }

void GuildStepSelectResearchCard::Execute() { NOT_BUILT(); }
