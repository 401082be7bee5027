/*
 * Describes four effect components to the engine, each with Component as its parent.
 * EffectAutoReset is the one without parts; the others name the members that steer them, such as
 * stopTime and destoryAddTime for EffectAutoDestroy.
 */
#include "game/EffectAutoDestroy.h"

#include "engine/time/Routine.h"

DESCRIBE(EffectAnimDestory, Component) { PARTS(OnlyDeactivate); }

void EffectAnimDestory::onWake() { NOT_BUILT(); }

void EffectAnimDestory::onEnable() { NOT_BUILT(); }

Routine EffectAnimDestory::CheckIfAlive() { NOT_BUILT(); }

DESCRIBE(EffectAutoDestroy, Component) { PARTS(stopTime, destoryAddTime); }

void EffectAutoDestroy::onStart() { NOT_BUILT(); }

void EffectAutoDestroy::onFrame() { NOT_BUILT(); }

DESCRIBE(EffectAutoReset, Component) {}

void EffectAutoReset::onEnable() { NOT_BUILT(); }

void EffectAutoReset::onDisable() { NOT_BUILT(); }

DESCRIBE(CFX_AutoDestruct, Component) { PARTS(DestoryTime); }

void CFX_AutoDestruct::onEnable() { NOT_BUILT(); }

Routine CFX_AutoDestruct::CheckIfAlive() { NOT_BUILT(); }
