/*
 * Declares the EWarStatistics component and the two int-based enums that go with it.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

// The fixed int type lets the enum be named before its definition.
enum class EWarStatistics_TabPage : int;

// Kept at namespace scope so that EWarTeamView::Init can take it without going through
// EWarStatistics.
enum class EWarStatistics_TabPage : int {};

class EWarStatistics : public Component {
 public:
  using TabPage = EWarStatistics_TabPage;
  enum class TabRecord : int {};
  DESCRIBED(EWarStatistics)
};

}  // namespace EWar
