/*
 * Describes the event for the top unions' award details, whose results are held in static members.
 */
#include "api/GetTopUnionsAwardsDetailEvent.h"

DESCRIBE(GetTopUnionsAwardsDetailEvent, ZVSnsEvent) {
  // Statics belong to the type, so what one event object leaves in them is what the next one sees.
  STATICS(mTopEmpiresAwardsDetail, mTotalCount);
  CONSTANTS(api_name, kApiName);
}

void GetTopUnionsAwardsDetailEvent::Request() { NOT_BUILT(); }

void GetTopUnionsAwardsDetailEvent::OnGameReset() { NOT_BUILT(); }

void GetTopUnionsAwardsDetailEvent::decode() { NOT_BUILT(); }
