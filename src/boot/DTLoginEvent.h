/*
 * Declares DTLoginEvent on top of ZVSnsEvent, with its result enum and notice record at namespace
 * scope behind aliases.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* The fixed underlying type allows the enum to be named before its definition. */
enum class DTLoginEvent_DT_RET : int;
struct DTLoginEvent_ServerNoticeData;

enum class DTLoginEvent_DT_RET : int {};

struct DTLoginEvent : ZVSnsEvent {
  using DT_RET = DTLoginEvent_DT_RET;
  using ServerNoticeData = DTLoginEvent_ServerNoticeData;
  DESCRIBED(DTLoginEvent)
};

struct DTLoginEvent_ServerNoticeData {
  DESCRIBED(DTLoginEvent_ServerNoticeData)
};
