/*
 * Declares plain EWarEvent structs for war, empire, member and settings data, unrelated by
 * inheritance.
 */
#pragma once

namespace EWarEvent {

struct Data {
  // The fixed int underlying type lets State hold any int value, even with no enumerators listed
  // here.
  enum class State : int {};
  DESCRIBED(Data)
};

struct EmpireInfo {
  DESCRIBED(EmpireInfo)
};

struct MemberInfo {
  DESCRIBED(MemberInfo)
};

struct MemberStatusInfo {
  DESCRIBED(MemberStatusInfo)
};

struct Settings {
  DESCRIBED(Settings)
};

}  // namespace EWarEvent
