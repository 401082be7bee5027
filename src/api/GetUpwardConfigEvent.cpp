/*
 * Describes three events for the ladder: its configuration, its data and its state, each with a
 * result type of its own.
 */
#include "api/GetUpwardConfigEvent.h"

DESCRIBE(GetUpwardConfigEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<LadderConfgData> GetUpwardConfigEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetUpwardDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Called GetData here, while the configuration and state events name their accessor Data.
std::shared_ptr<LadderData> GetUpwardDataEvent::GetData() { NOT_BUILT(); }

void GetUpwardDataEvent::encode() { NOT_BUILT(); }

DESCRIBE(GetUpwardStateEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<UpwardsStateData> GetUpwardStateEvent::Data() { NOT_BUILT(); }
