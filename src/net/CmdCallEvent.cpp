/*
 * Describes two command events, each with an api_name constant of its own, and defines how they
 * set their data.
 */
#include "net/CmdCallEvent.h"

DESCRIBE(CmdCallEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool CmdCallEvent::setData() { NOT_BUILT(); }

bool CmdCallEvent::setDataDurTutorial() { NOT_BUILT(); }

bool CmdCallEvent::AddMissionFields() { NOT_BUILT(); }

bool CmdCallEvent::getData() { NOT_BUILT(); }

std::shared_ptr<QuvData::ServerHeroSoulData> CmdCallEvent::HeroSoulData() { NOT_BUILT(); }

// It derives from ZVSnsEvent directly, so a cast to CmdCallEvent does not match it.
DESCRIBE(NpcCmdCallEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool NpcCmdCallEvent::setData() { NOT_BUILT(); }
