/*
 * Declares the item-changing events and the payload types of three of them. Those payloads are
 * defined at file level under underscore names and aliased into their events, so either spelling
 * refers to the same type.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* The aliases in the events below use these names before the definitions appear, so the
   declarations have to stay on top. */
struct InvCompoundItemEvent_IntegrateData;
struct InvDecomposedItemsEvent_CodeInfo;
struct InvDecomposedItemsEvent_DecomposedData;
struct InvEnhanceItemEvent_EnhanceData;

struct InvClearDecomposedCDEvent : ZVSnsEvent {
  DESCRIBED(InvClearDecomposedCDEvent)
};

struct InvCompoundItemEvent : ZVSnsEvent {
  using IntegrateData = InvCompoundItemEvent_IntegrateData;
  DESCRIBED(InvCompoundItemEvent)
};

struct InvCompoundItemEvent_IntegrateData {
  DESCRIBED(InvCompoundItemEvent_IntegrateData)
};

/* The two aliases make CodeInfo and DecomposedData usable through the event. Both are still
   incomplete at this point, so a member here could hold them by pointer but not by value. */
struct InvDecomposedItemsEvent : ZVSnsEvent {
  using CodeInfo = InvDecomposedItemsEvent_CodeInfo;
  using DecomposedData = InvDecomposedItemsEvent_DecomposedData;
  DESCRIBED(InvDecomposedItemsEvent)
};

struct InvDecomposedItemsEvent_CodeInfo {
  DESCRIBED(InvDecomposedItemsEvent_CodeInfo)
};

struct InvDecomposedItemsEvent_DecomposedData {
  DESCRIBED(InvDecomposedItemsEvent_DecomposedData)
};

struct InvEnhanceItemEvent : ZVSnsEvent {
  using EnhanceData = InvEnhanceItemEvent_EnhanceData;
  DESCRIBED(InvEnhanceItemEvent)
};

/* Not related by inheritance to the compound or decompose payloads, although their members
   overlap; common fields are repeated in each. */
struct InvEnhanceItemEvent_EnhanceData {
  DESCRIBED(InvEnhanceItemEvent_EnhanceData)
};

struct InvRefineItemsEvent : ZVSnsEvent {
  DESCRIBED(InvRefineItemsEvent)
};

struct InvSacrificeItemsEvent : ZVSnsEvent {
  DESCRIBED(InvSacrificeItemsEvent)
};
