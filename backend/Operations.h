// What the backend does when the game asks, by the name of the operation. Each subject has a file
// in operations/: small functions, and the table that names them.
//
//   json getItems(Call& call) { return {{"items", call.player()["items"]}}; }
//   const Operations shop{{"shop.getItems", getItems}};
//
// They keep what the game uploads, and work out what a game cannot know or must not decide: prices,
// energy, ranks, prizes, and how whatever players do together ends. The numbers are those of data/.
#pragma once

#include "backend/Server.h"

// Thrown instead of an answer. Nothing that the operation has changed is kept then. The game ends a
// session on codes above 0; those below belong to the operation.
struct Refusal {
  int code;
  std::string why;
};
constexpr int fullyGrown = -30017;  // whatever it is: the game has words for that

class Call {
 public:
  // With a player it is his, whoever has logged in.
  Call(Server& server, const json& asked, std::string player = {})
      : server(server), asked(asked), playerId_(std::move(player)) {}

  Server& server;
  const json& asked;  // the parameters

  // Who calls; refuses when that is nobody.
  const std::string& playerId();
  json& player();
  // The one whose id stands under "uid", or the caller when none does.
  json& named();

  void needDeveloper();  // refuses on servers that are for players only

  // The reply of another operation to the same caller and parameters.
  json also(const std::string& operation);

  // A parameter; numbers also come as texts. Lists and records are none.
  std::string text(const char* name) const;
  int number(const char* name, int absent = 0) const;

 private:
  std::string playerId_;
};

using Operation = json (*)(Call& call);

class Operations {
 public:
  Operations(std::initializer_list<std::pair<const char*, Operation>> operations);
};

// Carries out one request and gives its reply, with a code in any case.
json answer(Server& server, const json& asked);
