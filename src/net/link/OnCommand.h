// What the program does when the game server says something. The function stands beside what it
// concerns, and needs no other line anywhere:
//
//   static const OnCommand<Scmd31006> Scmd31006Handler([](const auto& told) { ... });
//
// A component that asks the link for a command, with RegisterScmd, gets it in place of this.
#pragma once

#include "net/link/ZVMessage.h"

struct PlayerData;

// The link stands before the game scene: none until then.
std::shared_ptr<PlayerData> knownPlayer();

struct CommandHandler {
  const Type& (*type)();
  std::function<void(const std::shared_ptr<ZVMessage>& told)> act;

  static std::map<int, CommandHandler>& all();  // by the command's id
};

template <class Command>
struct OnCommand {
  explicit OnCommand(void (*act)(const std::shared_ptr<Command>& told)) {
    CommandHandler::all()[Command().protocol] = {
        []() -> const Type& { return typeOf<Command>(); },
        [act](const auto& told) { act(std::static_pointer_cast<Command>(told)); }};
  }
};
