/*
 * Describes the invitation events: entering a code, requesting invitation data and claiming a
 * reward. Entering and claiming both offer getResult and getGem, so callers can treat the two
 * outcomes alike.
 */
#include "api/InvitationRequestEvent.h"

DESCRIBE(InvitationInputEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvitationInputEvent::setData(const std::string& /*code*/) { NOT_BUILT(); }

void InvitationInputEvent::getData() { NOT_BUILT(); }

int InvitationInputEvent::getResult() { NOT_BUILT(); }

int InvitationInputEvent::getGem() { NOT_BUILT(); }

DESCRIBE(InvitationRequestEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvitationRequestEvent::getData() { NOT_BUILT(); }

DESCRIBE(InvitationRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The reward is addressed by two values together, an id and a stage number.
void InvitationRewardEvent::setData(const std::string& /*id*/, int /*stage*/) { NOT_BUILT(); }

int InvitationRewardEvent::getResult() { NOT_BUILT(); }

int InvitationRewardEvent::getGem() { NOT_BUILT(); }
