/*
 * Describes the common base of EWarBattleMap and EWarSettlement, with one calendar handler and the
 * step names of EWarSK.
 */
#include "alliance/EWarBaseState.h"

namespace EWar {

DESCRIBE(EWarBaseState, Component) { HANDLERS(OnCalendarReceived); }

void EWarBaseState::onFrame() { NOT_BUILT(); }

void EWarBaseState::OnCalendarReceived() { NOT_BUILT(); }

DESCRIBE_ENUM(EWarBaseState::EWarSK) { MEMBERS(CoolDown, UpdateCalendar, Check, NextState, Done); }

}  // namespace EWar
