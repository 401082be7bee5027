// The base of every command of the TCP link. Classes Ccmd and five digits go to the server, Scmd
// and five digits come from it; the digits are the command's id. All public fields of a command are
// on the wire, in the order of their names.
#pragma once

struct ZVMessage {
  std::int16_t protocol = -1;  // the id
  std::string buffer;          // the received bytes in which the command was found

  explicit ZVMessage(std::int16_t id = -1) : protocol(id) {}
  virtual ~ZVMessage() = default;
  DESCRIBED(ZVMessage)
};
